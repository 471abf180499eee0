"""Plays the scores of the music; art/sounds/README.md tells how to write one."""
import re
import subprocess
import tempfile

import numpy as np
from scipy.io import wavfile
from scipy.ndimage import minimum_filter1d, uniform_filter1d

import kit
import synth
from synth import RATE, Sound

ORCHESTRA = '/usr/share/sounds/sf3/MuseScore_General.sf3'
DYNAMICS = {'pp': 34, 'p': 48, 'mp': 62, 'mf': 76, 'f': 92}
STEPS = {'c': 0, 'd': 2, 'e': 4, 'f': 5, 'g': 7, 'a': 9, 'b': 11}


def pitch(name):
    match = re.fullmatch(r'([a-g])([#b]?)(\d)', name)
    if not match:
        raise ValueError(f'{name} is no note')
    return 12 * int(match[3]) + 12 + STEPS[match[1]] + {'#': 1, 'b': -1, '': 0}[match[2]]


def notes(tokens, start, shift):
    """Yields (beat, beats, pitch, force); a chord is joined by +, a rest is -."""
    force, beat = DYNAMICS['p'], start
    for token in tokens:
        if token in DYNAMICS:
            force = DYNAMICS[token]
        elif token != '|':
            names, beats = token.split('/')
            if names != '-':
                for name in names.split('+'):
                    yield beat, float(beats), pitch(name) + shift, force
            beat += float(beats)


def read(text):
    """Returns the settings, the voices with their notes, and the sounds with their beats."""
    settings, voices, sections, section, form = {}, {}, {}, None, []
    for line in text.splitlines():
        line = line.split('# ')[0].strip()
        if not line:
            continue
        word, *rest = line.split()
        if match := re.fullmatch(r'\[(\w+) ([\d.]+)\]', line):
            section = sections[match[1]] = (float(match[2]), [])
        elif word == 'play':
            form = rest
        elif section:
            section[1].append((word, rest))
        elif word == 'voice':
            voices[rest[0]] = (dict(zip(rest[1::2], rest[2::2])), [])
        else:
            settings[word] = float(rest[0])
    beat, sounds = 0, []
    for part in form:               # A, or A-2 for two half-tones lower, or A(piano) for that voice alone
        name, shift, only = re.fullmatch(r'(\w+?)([+-]\d+)?(?:\(([\w,]+)\))?', part).groups()
        length, lines = sections[name]
        for voice, tokens in lines:
            if voice == 'sound':
                sounds.append((beat + float(tokens[0]), ' '.join(tokens[1:])))
            elif not only or voice in only.split(','):
                voices[voice][1].extend(notes(tokens, beat, int(shift or 0)))
        beat += length
    return settings, voices, sounds


def midi(played, program, second, hold, swell):
    """One voice as a MIDI file that counts in milliseconds."""
    events = [(0, bytes([0xC0, program]))]
    for beat, beats, key, force in played:
        start = 1000 * beat * second + abs(synth.rng.normal(0, 14))
        end = start + 1000 * (beats + hold) * second - 15
        loud = int(np.clip(force + synth.rng.normal(0, 4), 1, 127))
        events += [(start, bytes([0x90, key, loud])), (end, bytes([0x80, key, 0]))]
        if swell:                   # a bow grows into its note and lets go of it
            for k in range(24):
                shape = np.sin(np.pi * (0.12 + 0.8 * k / 24)) ** 0.8
                events.append((start + (end - start) * k / 24, bytes([0xB0, 11, int(127 * (1 - swell + swell * shape))])))
    track, now = b'', 0
    for time, message in sorted(events, key=lambda event: (int(event[0]), event[1][0] & 0xF0)):
        wait, now = int(time) - now, int(time)
        digits = [wait & 127]
        while wait := wait >> 7:
            digits.insert(0, wait & 127 | 128)
        track += bytes(digits) + message
    track += b'\x00\xff\x2f\x00'
    return b'MThd\x00\x00\x00\x06\x00\x00\x00\x01\x01\xf4MTrk' + len(track).to_bytes(4, 'big') + track


def play_voice(played, setting, second):
    """Lets the orchestra play one voice, then puts it in its place in the room."""
    number = {key: float(value) for key, value in setting.items() if key != 'room'}
    with tempfile.TemporaryDirectory() as folder:
        with open(f'{folder}/voice.mid', 'wb') as file:
            file.write(midi(played, int(number['program']), second, number.get('hold', 0), number.get('swell', 0)))
        subprocess.run(['fluidsynth', '-ni', '-q', '-R', '0', '-C', '0', '-g', '0.7', '-r', str(RATE), '-F', f'{folder}/voice.wav',
                        ORCHESTRA, f'{folder}/voice.mid'], check=True, stdout=subprocess.DEVNULL, stderr=subprocess.DEVNULL)
        samples = wavfile.read(f'{folder}/voice.wav')[1].T / 32768
    sound = Sound(samples).low(number.get('low', 9000)).pan(number.get('pan', 0)) * number.get('gain', 1)
    return sound.room(setting.get('room', 'hall'), number.get('wet', 0.5))


def even(samples, much):
    """Lifts what is soft nearer to what is loud, slowly, as a mixing desk does: a dying note stays above the place it is heard in."""
    size = RATE // 100
    energy = np.mean(synth.band(samples, 250, 0, 1) ** 2, axis=0)
    level = 10 * np.log10(np.maximum(uniform_filter1d(energy, 30 * size)[::size], 0) + 1e-9)
    lift = much * np.clip(np.percentile(level, 90) - level, -12, 24)
    lift = uniform_filter1d(minimum_filter1d(lift, 70), 70)
    return samples * 10 ** (np.interp(np.arange(samples.shape[1]) / size, np.arange(len(lift)), lift) / 20)


def perform(text, path):
    settings, voices, sounds = read(text)
    second = 60 / settings['tempo']
    mix = Sound(np.zeros(1))
    for setting, played in voices.values():
        if played:
            mix += play_voice(played, setting, second)
    for beat, recipe in sounds:
        mix += eval(recipe, vars(kit)) @ (beat * second * 1000)
    samples = synth.band(mix.samples, 28, 0)
    if 'bright' in settings:
        samples = samples + settings['bright'] * synth.band(samples, 3500, 0, 1)
    if 'even' in settings:
        samples = even(samples, settings['even'])
    samples = synth.limit(samples * 10 ** ((settings['loud'] - synth.loudness(samples)) / 20), 0.8)
    if 'length' in settings:
        size = round(settings['length'] * RATE)
        samples = np.pad(samples, ((0, 0), (0, max(0, size - samples.shape[1]))))[:, :size]
    else:
        samples = samples[:, :np.nonzero(np.max(np.abs(samples), axis=0) > 0.001)[0][-1]]
    return synth.save(Sound(samples).fade(30, 1200), path, 'music')
