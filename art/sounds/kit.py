"""The instruments of Corvale. Sizes are in hands, lengths in milliseconds, `hard` runs from 0 to 1.

Solid things are a body (see BODIES) and something that moves it: a blow, rubbing, slipping, ticking.
Everything else (water, fire, air, electricity, motors, speakers) has an instrument of its own.
"""
import numpy as np

import synth
from synth import RATE, Sound, at_times, band, bed, between, blow, drift, glide, sounding


# Solid things

def hit(material, size=1, hard=0.6):
    """One blow, with the dry click of the touch itself; a hand never strikes quite once."""
    again = synth.rng.uniform(0.006, 0.016)
    touch = bang(0.0015 + 0.002 * size ** 0.5, 350 / size ** 0.5, 1500 + 7000 * hard) * 0.12
    return sounding(material, size, at_times([(0, blow(hard)), (again, blow(hard) * 0.25)], 0.05)) + Sound(touch)


def clatter(material, size=1, count=5, ms=350, hard=0.7):
    """Small things that touch, or one that bounces to rest."""
    sound = hit(material, size, hard)
    for k in range(1, count):
        time = ms * (1 - (1 - k / count) ** 1.7) * synth.rng.uniform(0.92, 1.08)
        sound += hit(material, size * synth.rng.uniform(0.8, 1.2), hard) @ time * (0.85 ** k * synth.rng.uniform(0.4, 1))
    return sound


def ticks(material, size=0.3, count=8, ms=600, hard=0.9, ease=1.0):
    """Teeth of a ratchet or a dial; `ease` above 1 starts fast and slows down."""
    times = np.linspace(0, 1, count) ** ease * ms / 1000 + synth.rng.normal(0, 0.0015, count).clip(-0.004, 0.004)
    times = np.maximum(times, 0)
    return sounding(material, size, at_times([(t, blow(hard) * synth.rng.uniform(0.6, 1)) for t in times], ms / 1000 + 0.02))


def scrape(material, size=1, ms=400, rough=0.5, hard=0.5):
    """One thing drawn over another: many tiny blows, faster in the middle."""
    seconds = ms / 1000
    speed = np.sin(np.linspace(0, np.pi, int(seconds * RATE))) ** 0.7 * drift(seconds, 9, 0.5 + rough)
    grains = synth.rng.random(len(speed)) < speed * (0.30 - 0.27 * rough)
    rubbing = grains * synth.rng.normal(size=len(speed)) * speed
    rubbing = band(rubbing, 120, 1200 + 9000 * hard)
    return sounding(material, size, rubbing * 0.05 / (np.std(rubbing) + 1e-9))


def creak(material, size=2, ms=700, low=70, high=160, wild=0.15):
    """A hinge that sticks and slips, quicker as the door gains way."""
    seconds = ms / 1000
    rate = glide([low, high, (low + high) / 2, high * 0.9, low * 0.8], seconds) * drift(seconds, 6, wild)
    phase = np.cumsum(rate) / RATE + np.cumsum(synth.rng.normal(0, 0.0006, len(rate)))
    slips = np.diff(np.floor(phase), prepend=0) > 0
    force = np.sin(np.linspace(0, np.pi, len(rate))) ** 0.5 * drift(seconds, 8, 0.6)
    movement = band(slips * force * synth.rng.uniform(0.6, 1, len(rate)), 150, 5000)
    return sounding(material, size, movement * 0.05 / (np.std(movement) + 1e-9))


def thud(hz=60, ms=220, gain=1.0):
    """The weight behind a heavy thing: felt more than heard."""
    t = np.arange(int(ms * 3 * RATE / 1000)) / RATE
    tau = ms / 2500
    fall = hz * (t + 0.9 * 0.03 * (1 - np.exp(-t / 0.03)))
    body = np.sin(2 * np.pi * fall) * np.exp(-t / tau) * np.clip(t / 0.002, 0, 1)
    dust = band(synth.rng.normal(size=len(t)), 60, 500) * np.exp(-t / tau * 1.5)
    return Sound(gain * (body * 0.16 + dust * 0.10))


def latch(material='steel', size=0.6, gap=70, hard=0.75):
    """Press and snap: the two clicks of locks, switches and buttons."""
    return hit(material, size, hard) * 0.6 + hit(material, size * 0.85, hard) @ gap


def rustle(kind='cloth', ms=350, strokes=2):
    """Cloth moves softly; paper and foil crackle."""
    low, high, grain, rate = {'cloth': (250, 3200, 0.25, 300), 'paper': (900, 9000, 0.75, 420),
                              'card': (500, 5000, 0.5, 200), 'bag': (700, 11000, 0.9, 700)}[kind]
    seconds = ms / 1000
    size = int(seconds * RATE)
    stroke = np.abs(np.sin(np.linspace(0, np.pi * strokes, size))) ** 0.8 * drift(seconds, 14, 0.8)
    soft = band(synth.rng.normal(size=size), low, high) * drift(seconds, 45, 0.6)
    folds = (synth.rng.random(size) < stroke * rate / RATE) * synth.rng.uniform(-1.6, 1.6, size)
    crackle = band(folds, low * 1.5, high) * 9
    return Sound((soft * 0.06 * (1 - grain * 0.6) + crackle * 0.12 * grain) * stroke)


def step(ground='stone'):
    """Heel and sole."""
    heel = hit(ground, 1.6, 0.35) + thud(85, 60, 0.5)
    return heel + (scrape(ground, 0.8, 90, 0.4) * 0.5 + hit(ground, 1.2, 0.3) * 0.4) @ 85


def shatter(count=60, ms=900, size=1.0):
    """A pane breaks, then its pieces fall."""
    sound = hit('glass', size * 3, 1) * 1.3 + Sound(bang(0.05, 1500, 14000) * 0.25)
    for k in range(count):
        time = ms * synth.rng.beta(1.1, 2.6)
        sound += hit('glass', size * between(0.25, 1.3), 0.95) @ time * synth.rng.uniform(0.05, 0.5)
    return sound


def rubble(count=25, ms=900, size=1.5):
    """Stones that come down."""
    sound = thud(50, 250, 1.2)
    for k in range(count):
        sound += hit('stone', size * between(0.3, 2), 0.6) @ (ms * synth.rng.beta(1.1, 2)) * synth.rng.uniform(0.15, 0.9)
    return sound


# Air, fire and water

def bang(tau, low, high):
    t = np.arange(int(tau * 7 * RATE)) / RATE
    return band(synth.rng.normal(size=len(t)), low, high) * np.exp(-t / tau)


def air(ms, low=300, high=2500, gain=1.0, gusts=2.0):
    """Breath of a vent, wind, steam: noise that lives a little."""
    seconds = ms / 1000
    left, right = (bed(seconds, low, high) * drift(seconds, gusts, 0.35) for _ in range(2))
    middle = bed(seconds, low, high) * drift(seconds, gusts, 0.35)
    return Sound(np.stack([middle + left * 0.6, middle + right * 0.6]) * 0.05 * gain)


def wind(ms, gain=1.0):
    """Gusts come and go in several heights; one of them sings."""
    sound = air(ms, 60, 260, 1.2 * gain, 0.3)
    for pitch in (330, 520, 900):
        sound += air(ms, pitch * 0.8, pitch * 1.25, 0.4 * gain * (330 / pitch), 0.45)
    return sound


def boom(ms=2500, gain=1.0):
    """Thunder and explosions: a crack, then the hills answer."""
    seconds = ms / 1000
    fall = np.exp(-np.linspace(0, 5, int(seconds * RATE)))
    return (Sound(bang(0.06, 80, 5000) * 0.3) + Sound(bed(seconds, 25, 130) * fall * drift(seconds, 5, 0.8) * 0.3)
            + Sound(bed(seconds, 100, 700) * fall ** 2 * drift(seconds, 8, 0.9) * 0.12)) * gain


def flame(ms, low=70, high=900, crackle=6):
    """A fire breathes quickly and spits now and then."""
    seconds = ms / 1000
    breath = bed(seconds, low, high, 1) * drift(seconds, 11, 0.6) * 0.05
    pops = [(t, bang(between(0.0008, 0.004), 900, between(3000, 9000)) * between(0.04, 0.35))
            for t in synth.rng.uniform(0, seconds, int(crackle * seconds))]
    return Sound(breath) + Sound(at_times(pops, seconds))


def bubbles(ms, rate=40, low=350, high=1800, gain=1.0):
    """Water sings through its bubbles: each a short tone that rises as it closes."""
    seconds = ms / 1000
    pieces = []
    for time in synth.rng.uniform(0, seconds, int(rate * seconds)):
        hz = between(low, high)
        tau = 9 / hz
        t = np.arange(int(tau * 6 * RATE)) / RATE
        tone = np.sin(2 * np.pi * hz * (t + synth.rng.uniform(0, 0.5) * t ** 2 / tau / 6)) * np.exp(-t / tau) * np.clip(t / 0.0007, 0, 1)
        pieces.append((time, tone * synth.rng.exponential(0.07) * (600 / hz) ** 0.3))
    half = len(pieces) // 2
    return (Sound(at_times(pieces[:half], seconds)).pan(-0.35) + Sound(at_times(pieces[half:], seconds)).pan(0.35)) * gain


def water(ms, strength=0.5):
    """Running water, from a trickle (0) to a river (1)."""
    return bubbles(ms, 60 + 260 * strength, 300 - 120 * strength, 2600) + air(ms, 350, 3500, 0.15 + 0.9 * strength ** 2, 6)


def splash(size=1.0):
    """Something enters the water, then drops fall back."""
    into = Sound(bang(0.07 * size, 300 / size, 5000) * 0.16).fade(8, 1)
    return into + thud(90 / size, 90, 0.5) + bubbles(420 * size, 70, 250 / size, 1800) @ 30 + bubbles(500 * size, 25, 900, 3000, 0.6) @ 180


def drops(ms, every=3.0, room='cave'):
    """Single drops in a large space."""
    seconds = ms / 1000
    sound = Sound(np.zeros(int(seconds * RATE)))
    for time in synth.rng.uniform(0, ms, max(1, int(seconds / every))):
        drop = bubbles(60, 34, 700, 2400) + Sound(bang(0.002, 2000, 9000) * 0.05)
        sound += drop.pan(synth.rng.uniform(-0.8, 0.8)) @ time * between(0.25, 1)
    return sound.room(room, 0.9)


def far_off(ms, every, event, room='cave'):
    """Now and then something stirs far away, never twice the same: `event` makes a new one each time."""
    sound = Sound(np.zeros(int(ms * RATE / 1000)))
    for time in (np.arange(0, ms, every * 1000) + synth.rng.uniform(0, every * 700, int(np.ceil(ms / every / 1000)))):
        sound += event().low(between(700, 3000)).pan(synth.rng.uniform(-0.8, 0.8)) @ time * between(0.3, 1)
    return sound.room(room, 1.5)


def around(seconds, sound):
    """What a whole place sounds like: it never ends and comes from everywhere, so only its long waves reach both ears alike."""
    left, right = sound.loop(seconds).samples
    middle, side = np.fft.rfft((left + right) / 2), (left - right) / 2
    away = np.clip(np.fft.rfftfreq(len(left), 1 / RATE) / 1000, 0, 1) * np.pi / 5
    walls = np.exp(1j * np.angle(np.fft.rfft(synth.rng.normal(size=RATE // 50), len(left))))
    middle, side = np.fft.irfft(middle * np.cos(away), len(left)), side + np.fft.irfft(middle * np.sin(away) * walls, len(left))
    return Sound(np.stack([middle + side, middle - side]))


# Electricity and machines

def spark(ms=450, fierce=0.7):
    """An arc: a crack, then current that tears at the air and dies."""
    seconds = ms / 1000
    size = int(seconds * RATE)
    life = np.exp(-np.linspace(0, 4.5, size)) * (drift(seconds, 22, 1.6) > 0.8)
    life = band(life, 0, 400)
    tears = (synth.rng.random(size) < life * 0.05 * fierce) * synth.rng.normal(0, 1, size)
    arc = band(tears, 900, 13000) * 1.1
    hum = np.sign(np.sin(2 * np.pi * 100 * np.arange(size) / RATE)) * band(synth.rng.normal(size=size), 600, 6000) * life * 0.16
    return Sound(bang(0.004, 700, 14000) * 0.7 * fierce) + Sound(arc + hum) + sounding('sheet', 1.5, band(tears, 0, 3000)) * 0.5


def hum(ms, hz=50, bright=0.4, gain=1.0, alive=0.1):
    """Mains in a transformer or a lamp; its end meets its start."""
    seconds = ms / 1000
    t = np.arange(int(seconds * RATE)) / RATE
    samples = np.zeros(len(t))
    for k in range(1, 15):
        whole = round(hz * k * seconds) / seconds
        loud = (bright ** (k - 1)) * (1.6 if k % 2 == 0 else 0.8)
        samples += loud * np.sin(2 * np.pi * (whole * t + synth.rng.random())) * drift(seconds, 0.8, alive)
    return Sound(samples * 0.05 * gain)


def motor(ms, speeds=(0, 45, 45, 0), whine=17, load=0.5, gain=1.0):
    """Runs through the given turns a second; gears whine above, bearings rumble below."""
    seconds = ms / 1000
    speed = glide(speeds, seconds) * drift(seconds, 5, 0.015)
    turn = np.cumsum(speed) / RATE
    force = (np.clip(speed / max(speeds), 0, 1)) ** 0.8
    samples = np.zeros(len(turn))
    for k in range(1, 13):
        samples += np.sin(2 * np.pi * (turn * k + synth.rng.random())) * synth.rng.uniform(0.3, 1) / k ** 0.8
    for tooth, loud in ((whine, 0.35), (whine * 2, 0.14), (whine + 1, 0.12)):
        samples += np.sin(2 * np.pi * turn * tooth + np.sin(2 * np.pi * turn) * 0.6) * loud * drift(seconds, 12, 0.5)
    rumble = bed(seconds, 90, 1400) * (1 + 0.7 * np.sin(2 * np.pi * turn)) * load
    mixed = (samples * 0.5 + rumble) * force * 0.07 * gain
    return Sound(mixed) + sounding('sheet', 1.5, mixed * 0.25)


def gears(ms, teeth=14, size=1.5, material='iron'):
    """Heavy teeth that take hold of each other."""
    return (ticks(material, size, int(teeth * ms / 1000), ms, 0.45) + scrape(material, size * 2, ms, 0.3, 0.2) * 0.7
            + Sound(bed(ms / 1000, 40, 220) * 0.03).fade(60, 120))


def beep(hz=880, ms=90, speaker=0.5):
    """A cheap little speaker in a panel, not a pure tone."""
    t = np.arange(int(ms * RATE / 1000)) / RATE
    tone = np.sin(2 * np.pi * hz * t) + 0.35 * speaker * np.sin(4 * np.pi * hz * t + 0.5) + 0.22 * speaker * np.sin(6 * np.pi * hz * t)
    tone += 0.05 * synth.rng.normal(size=len(t))
    shaped = Sound(band(np.tanh(tone * 1.4), 350, 5200) * 0.12).fade(3, 14)
    return shaped + hit('plastic', 0.7, 0.8) * 0.12


def clicks(ms, rate=20):
    """A Geiger counter: each click stands alone, none keeps time."""
    seconds = ms / 1000
    pieces = [(t, bang(0.0006, 1200, 9000) * synth.rng.uniform(0.5, 0.9)) for t in synth.rng.uniform(0, seconds, int(rate * seconds))]
    return Sound(at_times(pieces, seconds)) + sounding('plastic', 0.8, at_times([(t, p * 0.5) for t, p in pieces], seconds))


def lamp(ms=300, gain=1.0):
    """A tube that tries to light: starter ticks and a burst of hum."""
    return (hit('glass', 0.5, 0.9) * 0.25 + ticks('tin', 0.5, 3, ms * 0.5) * 0.4 + hum(ms, 100, 0.75, 2).high(200).fade(4, ms * 0.5)) * gain


def ghost(ms=3200, hz=110):
    """A voice without a mouth, heard backwards before it is heard."""
    seconds = ms / 1000
    t = np.arange(int(seconds * RATE)) / RATE
    pitch = hz * drift(seconds, 0.9, 0.06)
    throat = np.zeros(len(t))
    for k in range(1, 30):
        throat += np.sin(2 * np.pi * np.cumsum(pitch * k) / RATE + synth.rng.random() * 6) / k ** 0.6
    throat = throat * 0.25 + synth.rng.normal(size=len(t)) * 1.2
    voice = sum(band(throat, f * 0.93, f * 1.07) * drift(seconds, 2.2, 0.9) * g for f, g in ((430, 1), (860, 0.6), (2300, 0.35)))
    breath = Sound(voice * 0.1).fade(ms * 0.12, ms * 0.8)
    return breath.backwards().room('stone', 1.2).backwards().fade(300, 1) + breath.slower(1.5) * 0.4 @ 900


# What hands do, made of the above

def pick(material='steel', size=0.8, ms=160):
    """Fingers close on a thing and lift it."""
    return rustle('cloth', ms + 120, 1) * 0.5 + scrape(material, size, ms * 0.6, 0.5) * 0.5 + hit(material, size, 0.55) @ (ms * 0.45) * 0.8


def put(material='steel', size=1, on='wood'):
    """A thing is set down and settles."""
    return hit(on, 2.2, 0.35) + hit(material, size, 0.6) * 0.7 + (hit(material, size, 0.5) * 0.3 + hit(on, 2, 0.3) * 0.3) @ synth.rng.uniform(60, 95)


def door(material='wood', size=6, ms=700, squeak=0.5, handle=True):
    """Handle, hinge, and the leaf that stops."""
    metal = material != 'wood'
    swing = creak('steel' if metal else 'wood', 1.4, ms, 60, 190) * squeak + air(ms, 120, 900, 0.5).fade(ms * 0.5, ms * 0.4)
    sound = swing @ 120 + (hit(material, size, 0.3) * 0.6 + thud(70, 120, 0.6)) @ (ms + 60)
    return latch('steel', 0.9, 85) * 0.7 + sound if handle else sound


def drawer(material='wood', ms=520):
    """Runs out on its rails and stops with what lies in it."""
    return (hit(material, 2, 0.4) * 0.4 + scrape(material, 2.6, ms, 0.35, 0.35) * 1.2 + Sound(bed(ms / 1000, 80, 500) * 0.03).fade(80, 60)
            + (hit(material, 3, 0.4) + thud(95, 70, 0.5) + clatter('steel', 0.4, 3, 120) * 0.15) @ ms)


def slide(material='steel', size=2, ms=300):
    """A panel or a piece of a puzzle runs in its groove to the next stop."""
    return scrape(material, size, ms, 0.35, 0.4) + hit(material, size * 0.8, 0.6) @ (ms * 0.93) * 0.8


def keys(count=5, ms=320):
    return clatter('brass', 0.45, count, ms, 0.85) + clatter('steel', 0.35, count, ms, 0.9) @ 25 * 0.6


def screw(turns=2, ms=260):
    """Dry threads under a tool."""
    sound = creak('steel', 0.5, ms, 140, 420, 0.3)
    for k in range(1, turns):
        sound += creak('steel', 0.5, ms, 140, 420, 0.3) @ (k * (ms + 90)) * 0.8
    return sound + ticks('steel', 0.5, turns, turns * ms * 0.9) * 0.5
