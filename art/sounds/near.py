"""What the player's own hands and eyes are near to. While a sound of recipes.txt is played, these definitions take the
place of those of the same name in synth.py and kit.py; the scores of the films keep the simpler ones."""
import subprocess

import numpy as np
from scipy.signal import fftconvolve, resample, sosfilt

import kit
import synth
from synth import RATE, Sound, at_times, band, between, drift

# A body rings in modes. `lowest` is that of a thing as long as a hand and `apart` how far its modes lie from each other, in
# Hz; `loss` is what the material swallows at each swing, `held` what its fixing takes from all of them alike, each second.
BODIES = {
    #           lowest apart loss   held
    'steel':   (520,   150,  .0035, 16),
    'sheet':   (190,   60,   .0070, 14),
    'iron':    (380,   140,  .0060, 22),
    'brass':   (900,   380,  .0026, 16),
    'tin':     (560,   170,  .0130, 30),
    'wood':    (210,   120,  .0400, 45),
    'plastic': (480,   260,  .0550, 80),
    'glass':   (2200,  480,  .0030, 18),
    'stone':   (420,   240,  .0450, 90),
    'cloth':   (110,   90,   .1500, 90),
}


def ringing(material, size):
    """The sound of a body after one infinitely short blow: of its many modes none stands out for long."""
    lowest, apart, loss, held = BODIES[material]
    scale = synth.rng.uniform(0.92, 1.08) / size
    count = min(220, int((13000 - lowest * scale) / (apart * scale)) + 3)
    f = lowest * scale + np.sort(synth.rng.uniform(0, 13000 - lowest * scale, count))
    f[0] = lowest * scale
    fall = np.pi * f * loss + held / size ** 0.5
    gain = synth.rng.uniform(0.4, 1.4, count) * synth.rng.choice((-1, 1), count) * (f / 1000) ** 0.4
    t = np.arange(int(min(2.5, 7 / fall.min()) * RATE)) / RATE
    samples = np.zeros(len(t))
    for hz, rate, loud in zip(f, fall, gain):
        rings = t[:int(7 / rate * RATE)]
        samples[:len(rings)] += loud * np.exp(-rings * rate) * np.sin(2 * np.pi * hz * rings)
    return samples / np.sqrt(np.sum(samples ** 2))


def blow(hard):
    """How a thing is struck: what is soft (0) touches longer, and so wakes only the low modes."""
    length = 0.00007 * 40 ** (1 - hard)
    t = np.arange(int(length * RATE) + 2) / (length * RATE + 1)
    touch = np.sin(np.pi * t) * (1 + 0.4 * synth.rng.normal(size=len(t)))
    return touch * 3 / np.sqrt(np.sum(touch ** 2))


def hit(material, size=1, hard=0.6):
    """One blow, with the dry click of the touch itself. Nothing lands all at once: a small thing touches twice, a door all along its frame."""
    body = ringing(material, size)
    seconds = 0.012 * size ** 0.8
    after = [(seconds * k ** 1.3 * synth.rng.uniform(0.5, 1), blow(hard * 0.85) * 0.4 * 0.75 ** k) for k in range(1, 2 + int(size))]
    struck = fftconvolve(at_times([(0, blow(hard)), *after], seconds), body)
    touch = kit.bang(0.0012 + 0.0025 * size ** 0.5, 300 / size ** 0.5, 2500 + 9500 * hard)
    return Sound(struck) + Sound(touch) * 0.22


def clatter(material, size=1, count=5, ms=350, hard=0.7):
    """A thing that bounces to rest, or a few that touch: each blow is sooner and softer than the last."""
    parts = [ringing(material, size * synth.rng.uniform(0.85, 1.15)) for _ in range(min(count, 4))]
    sound = np.zeros(int(ms * RATE / 1000) + max(map(len, parts)) + RATE // 10)
    for k in range(count):
        start = int(ms * (1 - (1 - k / count) ** 1.7) * synth.rng.uniform(0.9, 1.1) * RATE / 1000)
        struck = fftconvolve(blow(hard * 0.97 ** k), parts[synth.rng.integers(len(parts))]) * 0.82 ** k * synth.rng.uniform(0.4, 1)
        sound[start:start + len(struck)] += struck[:len(sound) - start]
    return Sound(sound)


def creak(material, size=2, ms=700, low=70, high=160, wild=0.15):
    """A hinge that sticks and slips. It groans where it is dry and is nearly silent between, each time at another pitch."""
    seconds = ms / 1000
    t = np.linspace(0, 1, int(seconds * RATE))
    force, pitch = np.zeros(len(t)), np.zeros(len(t))
    count = 2 + int(ms / 420)
    for k in range(count):
        middle = (k + synth.rng.uniform(0.2, 0.8)) / count
        groan = synth.rng.uniform(0.3, 1) * np.exp(-((t - middle) * count / synth.rng.uniform(0.25, 0.6)) ** 2)
        force += groan
        pitch += groan * (low + (high - low) * synth.rng.random()) * (1 + (t - middle) * count * synth.rng.uniform(-0.3, 0.5))
    force *= np.clip(t * seconds / 0.04, 0, 1) * np.clip((1 - t) * seconds / 0.04, 0, 1)
    rate = pitch / (force + 1e-6) * drift(seconds, 9, wild + 0.1)
    slips = np.diff(np.floor(np.cumsum(np.clip(rate, low * 0.5, high * 1.6)) / RATE), prepend=0) > 0
    rubbing = synth.rng.normal(size=len(t)) * 0.012
    movement = band((slips * synth.rng.uniform(0.4, 1, len(t)) + rubbing) * force * drift(seconds, 20, 0.7), 150, 7000)
    return synth.sounding(material, size, movement * 0.03 / (np.std(movement) + 1e-9))


def thud(hz=60, ms=220, gain=1.0):
    """The weight behind a heavy thing: floor and frame give way in several places, and dust is moved."""
    t = np.arange(int(ms * 2.4 * RATE / 1000)) / RATE
    tau = ms / 3000
    body = sum(synth.rng.uniform(0.5, 1) / k ** 0.6 * np.exp(-t / tau * k ** 0.5) * np.sin(2 * np.pi * hz * k * synth.rng.uniform(0.9, 1.1) * t)
               for k in (1, 1.5, 2.1, 2.8, 3.7, 4.9))
    dust = band(synth.rng.normal(size=len(t)), 70, 900) * np.exp(-t / tau * 2)
    return Sound(gain * (body * 0.2 + dust * 0.3) * np.clip(t / 0.002, 0, 1))


def bubbles(ms, rate=40, low=350, high=1800, gain=1.0):
    """Water sings through its bubbles: each bursts in and is a short tone that rises as it closes. The small ones are the many."""
    seconds = ms / 1000
    sides = [], []
    for k, time in enumerate(synth.rng.uniform(0, seconds, int(1.6 * rate * seconds))):
        hz = between(low, 2.2 * high)
        t = np.arange(int(54 / hz * RATE)) / RATE
        tone = np.sin(2 * np.pi * hz * (t + synth.rng.uniform(0, 0.009) * t ** 2 * hz)) * np.exp(-t * hz / 9) * np.clip(t / 0.0007, 0, 1)
        loud = synth.rng.exponential(0.06) * (hz / 600) ** 0.15
        sides[k % 2].append((time, tone * loud))
        sides[k % 2].append((time, kit.bang(0.003, 1.2 * high, 4.5 * high) * loud * 0.5))
    left, right = (Sound(at_times(side, seconds)) for side in sides)
    return (left.pan(-0.35) + right.pan(0.35)) * gain


def bed(seconds, low, high, slope=2):
    """Steady noise whose end meets its start. Every room and every pipe has tones of its own that it lets pass."""
    size = int(seconds * RATE)
    f = np.fft.rfftfreq(size, 1 / RATE) + 1e-3
    tint = np.interp(np.log2(f), np.arange(4, 15, 1 / 3), synth.rng.normal(0, 0.45, 33))
    gain = np.exp(tint) / np.sqrt((1 + (low / f) ** (2 * slope)) * (1 + (f / high) ** (2 * slope)))
    samples = np.fft.irfft(gain * np.exp(2j * np.pi * synth.rng.random(len(f))), size)
    return samples / np.std(samples)


def heard(samples):
    """The loudness of each fifth of a second in LUFS: the ear hears little bass, and more presence."""
    shelf = [1.53512485958697, -2.69169618940638, 1.19839281085285, 1, -1.69065929318241, 0.73248077421585]
    floor = [1, -2, 1, 1, -1.99004745483398, 0.99007225036621]
    energy = np.sum(sosfilt([shelf, floor], samples) ** 2, axis=0)
    size = RATE // 5
    return 10 * np.log10(np.convolve(energy, np.ones(size) / size)[::size // 4] + 1e-12) - 0.691


NEAR = 0.4      # so much less of the room is heard when the hand is at the thing


def finish(sound, level, room='none'):
    """Puts a sound in its room and at the loudness of its family, and cuts the silence around it. A loop has no room and no end."""
    if room == 'none':
        whole = 10 * np.log10(np.mean(10 ** (heard(sound.samples) / 10)))
        return Sound(synth.limit(sound.samples * 10 ** ((level - whole) / 20)))
    samples = band(sound.room(room, NEAR * synth.room_response(room)[1]).samples, 35, 0)
    samples = synth.limit(samples * 10 ** ((level - np.max(heard(samples))) / 20), 0.7)
    loud = np.max(np.abs(samples), axis=0)
    audible = np.nonzero(loud > 0.001)[0]
    # A finger is answered at once: what swells loses its first breath, but no more than that.
    start = max(0, min(np.argmax(loud > 0.15 * loud.max()), audible[0] + RATE // 16) - RATE // 500)
    return Sound(samples[:, start:audible[-1] + 1]).fade(2 if start else 0, 25)


# Opus is small, but rough at the first and last sample; in a loop that would click. What sounds all the time is dark.
CODING = {
    'effect': (RATE, 'libopus', '-b:a', '44k'),
    'loop': (RATE // 2, 'libvorbis', '-q:a', '1'),
}


def save(sound, path, use):
    """Encodes a sound; returns its length in milliseconds. A loop is a circle: it may begin where its seam is heard least."""
    rate, *codec = CODING[use]
    samples = sound.samples if rate == RATE else resample(sound.samples, round(sound.seconds * rate), axis=1)
    form = ['-f', 'f32le', '-ar', str(rate), '-ac', '2']

    def encode(start):
        command = ['ffmpeg', '-v', 'error', '-y', *form, '-i', '-', '-c:a', *codec,
                   '-fflags', '+bitexact', '-flags:a', '+bitexact', '-map_metadata', '-1', str(path)]
        subprocess.run(command, input=np.roll(samples, -start, axis=1).T.astype('<f4').tobytes(), check=True)

    def seam(start):
        encode(start)
        heard = subprocess.run(['ffmpeg', '-v', 'error', '-i', str(path), *form, '-'], capture_output=True, check=True).stdout
        joint = np.roll(np.frombuffer(heard, '<f4').reshape(-1, 2), 8, axis=0)[:16]
        return np.max(np.abs(np.diff(joint, 3, axis=0)))

    encode(min(range(0, samples.shape[1], samples.shape[1] // 8), key=seam) if use == 'loop' else 0)
    return round(sound.seconds * 1000)
