"""What every instrument stands on: sounds that can be mixed, noise, filters, ringing bodies, rooms."""
import subprocess
import zlib

import numpy as np
from scipy.signal import butter, fftconvolve, resample_poly, sosfilt

RATE = 48000
rng = np.random.default_rng(0)


def seed(name):
    """Each sound draws its own chances, the same at every bake: one recipe gives many variants."""
    global rng
    rng = np.random.default_rng(zlib.crc32(name.encode()))


class Sound:
    """Two channels of samples. `a + b` mixes, `a * 0.5` is quieter, `a @ 120` starts 120 ms later."""

    def __init__(self, samples):
        samples = np.atleast_2d(samples)
        self.samples = np.repeat(samples, 2, axis=0) if len(samples) == 1 else samples

    def __add__(self, other):
        size = max(self.samples.shape[1], other.samples.shape[1])
        mixed = np.zeros((2, size))
        for part in (self.samples, other.samples):
            mixed[:, :part.shape[1]] += part
        return Sound(mixed)

    def __mul__(self, gain):
        return Sound(self.samples * gain)

    def __matmul__(self, ms):
        return Sound(np.pad(self.samples, ((0, 0), (int(ms * RATE / 1000), 0))))

    @property
    def seconds(self):
        return self.samples.shape[1] / RATE

    def low(self, hz):
        return Sound(band(self.samples, 0, hz))

    def high(self, hz):
        return Sound(band(self.samples, hz, 0))

    def pan(self, side):
        """From -1, left, to 1, right."""
        angle = (side + 1) * np.pi / 4
        return Sound(self.samples * np.array([[np.cos(angle)], [np.sin(angle)]]) * 2 ** 0.5)

    def fade(self, rise, fall):
        """Swells over the first and dies over the last milliseconds."""
        size = self.samples.shape[1]
        t = np.arange(size) * 1000 / RATE
        shape = np.clip(t / max(rise, 1e-3), 0, 1) * np.clip((size * 1000 / RATE - t) / max(fall, 1e-3), 0, 1)
        return Sound(self.samples * np.sin(shape * np.pi / 2) ** 2)

    def backwards(self):
        return Sound(self.samples[:, ::-1])

    def slower(self, factor):
        """As a tape that runs slower: longer and deeper."""
        return Sound(resample_poly(self.samples, int(factor * 20), 20, axis=1))

    def room(self, name, wet=None):
        """Played in one of ROOMS; `wet` changes how much of the room is heard."""
        response, usual = room_response(name)
        tail = np.stack([fftconvolve(s, r) for s, r in zip(self.samples, response)])
        return self + Sound(tail) * (usual if wet is None else wet)

    def loop(self, seconds):
        """What rings on past the end is heard at the start, so that the loop has no seam."""
        size = int(seconds * RATE)
        folded = np.zeros((2, size))
        for start in range(0, self.samples.shape[1], size):
            part = self.samples[:, start:start + size]
            folded[:, :part.shape[1]] += part
        return Sound(folded)


def band(samples, low, high, order=2):
    """Keeps what lies between two frequencies; 0 leaves that side open."""
    if low:
        samples = sosfilt(butter(order, low, 'high', fs=RATE, output='sos'), samples)
    if high and high < RATE / 2:
        samples = sosfilt(butter(order, high, 'low', fs=RATE, output='sos'), samples)
    return samples


def between(low, high, size=None):
    """A chance value, spread evenly by ear."""
    return np.exp(rng.uniform(np.log(low), np.log(high), size))


def bed(seconds, low, high, slope=2):
    """Steady noise whose end meets its start."""
    size = int(seconds * RATE)
    f = np.fft.rfftfreq(size, 1 / RATE) + 1e-3
    gain = 1 / np.sqrt((1 + (low / f) ** (2 * slope)) * (1 + (f / high) ** (2 * slope)))
    spectrum = gain * np.exp(2j * np.pi * rng.random(len(f)))
    samples = np.fft.irfft(spectrum, size)
    return samples / np.std(samples)


def drift(seconds, hz, depth):
    """A slow curve around 1 that wanders up to `hz` times a second; its end meets its start."""
    size = int(seconds * RATE)
    count = max(2, int(hz * seconds))
    f = np.arange(count + 1)
    spectrum = np.zeros(size // 2 + 1, complex)
    spectrum[1:count + 1] = np.exp(2j * np.pi * rng.random(count)) / np.sqrt(f[1:])
    samples = np.fft.irfft(spectrum, size)
    return np.clip(1 + depth * samples / np.std(samples) / 2, 0, None)


def glide(points, seconds):
    """A curve through evenly spaced points."""
    size = int(seconds * RATE)
    return np.interp(np.linspace(0, len(points) - 1, size), range(len(points)), points)


def at_times(pieces, seconds):
    """Puts (time, samples) pieces on one track."""
    track = np.zeros(int(seconds * RATE) + max((len(p) for _, p in pieces), default=0))
    for time, piece in pieces:
        start = int(time * RATE)
        track[start:start + len(piece)] += piece[:len(track) - start]
    return track


# A body rings in modes. Pitch is that of a thing as long as a hand; `spread` is how far apart
# its modes lie, `ring` how long the lowest sounds, `damp` how much sooner the high ones die.
BODIES = {
    #           pitch modes spread ring  damp
    'steel':   (640,  44,  0.78,  0.095, 0.55),
    'sheet':   (330,  60,  0.66,  0.090, 0.45),
    'iron':    (420,  36,  0.78,  0.060, 0.60),
    'brass':   (950,  26,  0.95,  0.130, 0.50),
    'tin':     (760,  40,  0.72,  0.045, 0.40),
    'wood':    (300,  24,  0.85,  0.038, 0.70),
    'plastic': (640,  18,  0.85,  0.018, 0.60),
    'glass':   (1700, 16,  1.15,  0.120, 0.50),
    'stone':   (460,  36,  0.72,  0.018, 0.45),
    'cloth':   (150,  10,  0.90,  0.012, 0.90),
}


def ringing(material, size):
    """The sound of a body after one infinitely short blow."""
    pitch, count, spread, ring, damp = BODIES[material]
    pitch = pitch / size * rng.uniform(0.93, 1.07)
    ring = ring * size ** 0.55
    order = np.arange(1, count + 1)
    f = pitch * order ** spread * rng.uniform(0.85, 1.18, count)
    f = f[f < RATE * 0.42]
    decay = ring * (pitch / f) ** damp
    gain = rng.normal(1, 0.45, len(f)) / np.sqrt(np.arange(1, len(f) + 1))
    t = np.arange(int(min(3.0, ring * 7 + 0.02) * RATE)) / RATE
    samples = np.zeros(len(t))
    for hz, tau, loud in zip(f, decay, gain):
        samples += loud * np.exp(-t / tau) * np.sin(2 * np.pi * hz * t)
    return samples / np.sqrt(np.sum(samples ** 2))


def blow(hard):
    """How a thing is struck: from soft and dull (0) to hard and bright (1)."""
    length = 0.0004 + 0.006 * (1 - hard) ** 2
    t = np.arange(int(length * RATE) + 2) / (length * RATE + 2)
    return np.sin(np.pi * t) * (1 + 1.2 * rng.normal(size=len(t))) * 3 / np.sqrt(len(t))


def sounding(material, size, movement):
    """A body moved by anything: blows, rubbing, slipping."""
    return Sound(fftconvolve(movement, ringing(material, size)))


# Seconds until silence, how dark the walls are, time of the first echo, how much is heard.
ROOMS = {
    'close':   (0.25, 6000, 0.003, 0.10),
    'cabin':   (0.45, 4500, 0.006, 0.16),
    'stone':   (1.1, 3800, 0.011, 0.20),
    'hall':    (2.4, 3000, 0.022, 0.26),
    'cave':    (4.5, 2200, 0.045, 0.38),
    'outside': (0.5, 1800, 0.060, 0.06),
}
responses = {}


def room_response(name):
    if name not in responses:
        length, dark, first, wet = ROOMS[name]
        chance = np.random.default_rng(zlib.crc32(name.encode()))
        t = np.arange(int(length * RATE)) / RATE
        walls = []
        for _ in range(2):
            noise = chance.normal(size=len(t))
            bright = band(noise, 250, 0) * np.exp(-t * 11 / length)
            tail = band(noise, 120, dark) * np.exp(-t * 6.9 / length) + 0.4 * bright
            tail *= np.clip(t / first, 0, 1) ** 2
            for _ in range(9):
                tail[int(first * chance.uniform(1, 5) * RATE)] += chance.normal() * 3
            tail = band(tail, 90, dark * 2)
            walls.append(tail / np.sqrt(np.sum(tail ** 2)))
        responses[name] = (np.stack(walls), wet * 3)
    return responses[name]


def loudness(samples):
    """Loudness of the loudest tenth of a second, in dB, as the ear hears it: little bass, more presence."""
    heard = band(samples, 250, 0, 1) + 0.6 * band(samples, 1800, 0, 1)
    size = RATE // 10
    energy = np.mean(heard ** 2, axis=0)
    windows = np.convolve(energy, np.ones(size) / size, 'full')[::size // 4]
    return 10 * np.log10(np.max(windows) + 1e-12)


def limit(samples, ceiling=0.89):
    """Rounds off what would be too loud, and nothing else."""
    knee = ceiling * 0.7
    over = np.abs(samples) > knee
    soft = knee + (ceiling - knee) * np.tanh((np.abs(samples) - knee) / (ceiling - knee))
    return np.where(over, np.sign(samples) * soft, samples)


def finish(sound, level, room='none'):
    """Puts a sound in its room and at the loudness of its family, and cuts the silence around it."""
    if room != 'none':
        sound = sound.room(room)
    samples = band(sound.samples, 28, 0) if room != 'none' else sound.samples
    samples = limit(samples * 10 ** ((level - loudness(samples)) / 20))
    if room == 'none':          # a loop: every sample counts
        return Sound(samples)
    audible = np.nonzero(np.max(np.abs(samples), axis=0) > 0.002)[0]
    return Sound(samples[:, audible[0]:audible[-1] + 1]).fade(0, 25)


# Opus is small, but rough at the first and last sample; in a loop that would click.
CODING = {
    'effect': ['libopus', '-b:a', '56k'],
    'loop': ['libvorbis', '-q:a', '0'],
    'music': ['libopus', '-b:a', '72k'],
}


def save(sound, path, use):
    """Encodes a sound; returns its length in milliseconds."""
    command = ['ffmpeg', '-v', 'error', '-y', '-f', 'f32le', '-ar', str(RATE), '-ac', '2', '-i', '-', '-c:a', *CODING[use],
               '-fflags', '+bitexact', '-flags:a', '+bitexact', '-map_metadata', '-1', str(path)]
    subprocess.run(command, input=sound.samples.T.astype('<f4').tobytes(), check=True)
    return round(sound.seconds * 1000)
