"""Fire: a few numbers (NAME.fire) become flames for POV-Ray, as heat from 0 to 1 over width, height and time.

Air flows as it does over burning ground. Then each point of a flame is followed back to where it left the ground: the longer ago
that is, the colder it is. After two and a half seconds all begins anew, without a jump.

A line is a word and a number:
  burns S     after so many seconds a flame has burnt out
  draught V   how fast all air rises
  rises A     how much more hot air does
  curls C     how much it curls on its way
  seed N
"""
import hashlib, os, struct, threading
import numpy as np
from .sources import ROOT, Mistake, read

CACHE = os.path.join(ROOT, 'art', '.work', 'fire')
SIZE = 2.4, 3.0              # of the flames, in metres
POINTS = 320, 400, 36        # in width, height and time
ROOM, CELL = (144, 192), .021  # the air around them: cells, and how large they are
STEPS, STEP = 108, 2.5 / 108   # until all begins anew, and how many seconds each takes
GROUND = .15                 # up to here it burns
making = threading.Lock()


def heat_file(path):
    """The flames of a .fire file, made when its text is new."""
    with open(__file__, 'rb') as recipe:
        key = hashlib.sha256(read(path).encode() + recipe.read()).hexdigest()[:16]
    out = os.path.join(CACHE, f'{os.path.basename(path)}-{key}.df3')
    with making:
        if not os.path.exists(out):
            os.makedirs(CACHE, exist_ok=True)
            with open(f'{out}.{os.getpid()}', 'wb') as f:
                f.write(struct.pack('>3H', *POINTS) + (flames(**_read(path)) * 255 + .5).astype(np.uint8).tobytes())
            os.replace(f'{out}.{os.getpid()}', out)
    return out


def _read(path):
    lines = [line.split('#')[0].split() for line in read(path).splitlines()]
    try:
        return {word: float(number) for word, number in filter(None, lines)}
    except ValueError:
        raise Mistake(f'{os.path.relpath(path, ROOT)}: each line is a word and a number') from None


def flames(burns, draught, rises, curls, seed):
    ground = Ground(int(seed))
    winds = _round(_blow(ground, burns, draught, rises, curls))
    wide, high, pictures = POINTS
    x, y = np.meshgrid((np.arange(wide, dtype=np.float32) + .5) / wide - .5, (np.arange(high, dtype=np.float32) + .5) / high)
    return np.stack([_heat(ground, winds, burns, x * SIZE[0], y * SIZE[1], i * STEPS // pictures) for i in range(pictures)])


class Ground:
    """Spots along it flare up, sway and die down."""
    def __init__(self, seed):
        chance, n = np.random.default_rng(seed), 14
        self.spots = list(zip(chance.uniform(-.95, .95, n), chance.uniform(.10, .28, n), chance.integers(1, 4, n), chance.random(n)))

    def heat(self, x, step):
        turn = 2 * np.pi * step / STEPS
        hot = [np.exp(-((x - at - .1 * np.sin(turn + 44 * phase)) / wide) ** 2) * (.58 + .42 * np.sin(often * turn + 2 * np.pi * phase))
               for at, wide, often, phase in self.spots]
        return np.max(hot, axis=0) * np.clip((1.04 - np.abs(x)) * 3, 0, 1)


def _blow(ground, burns, draught, rises, curls):
    """Two rounds of wind, after one in which it began."""
    x, y = np.meshgrid(*((np.arange(n, dtype=np.float32) - .5 * at * n + .5) * CELL for n, at in zip(ROOM, (1, 0))))
    heat, whirl, winds = np.zeros_like(x), np.zeros((2, *x.shape), np.float32), []
    calm = 1 - .15 * np.clip(y / .8 - 4, 0, 1)  # above, so that nothing comes round from below
    for i in range(3 * STEPS):
        wind = whirl + np.float32([0, draught])[:, None, None]
        half = _at(wind, x - wind[0] * STEP / 2, y - wind[1] * STEP / 2)
        *whirl, heat = _at(np.stack([*whirl, heat]), x - half[0] * STEP, y - half[1] * STEP) * calm
        heat = np.maximum(heat - STEP / burns, ground.heat(x, i) * (y < GROUND))
        spin = np.gradient(whirl[1], axis=1) - np.gradient(whirl[0], axis=0)
        up, aside = np.gradient(np.abs(spin))
        curl = STEP * curls * spin / (np.hypot(up, aside) + 1e-4)
        whirl = _unpressed(np.stack([whirl[0] + curl * up, whirl[1] - curl * aside + STEP * rises * np.minimum(heat, .8)]))
        winds.append(whirl + np.float32([0, draught])[:, None, None])
    return np.stack(winds[STEPS:])


def _round(winds):
    """Of two rounds one that has no end: the second goes over into the first, as lively as either."""
    mean, share = winds.mean(0), (np.arange(STEPS, dtype=np.float32) / STEPS)[:, None, None, None]
    return mean + ((winds[:STEPS] - mean) * share + (winds[STEPS:] - mean) * (1 - share)) / np.hypot(share, 1 - share)


def _heat(ground, winds, burns, x, y, now):
    hottest = ground.heat(x, now) * (y < GROUND)
    for past in range(int(burns / STEP) + 1):
        wind = _at(winds[(now - past) % STEPS], x, y)
        x, y, above = x - wind[0] * STEP, y - wind[1] * STEP, y
        left = np.clip((above - GROUND) / np.maximum(above - y, 1e-6), 0, 1)  # the part of this step since it left the ground
        hottest = np.maximum(hottest, (ground.heat(x, now - past - 1) - (past + left) * STEP / burns) * (y < GROUND))
    return hottest


def _at(field, x, y):
    """Between cells; what leaves at a side comes in at the other."""
    wide, high = ROOM
    x, y = x / CELL + wide / 2 - .5, np.clip(y / CELL - .5, 0, high - 1.001)
    left, low = np.floor(x), np.floor(y)
    a, b = x - left, y - low
    left, low = left.astype(np.int32), low.astype(np.int32) * wide
    here, there, flat = low + left % wide, low + (left + 1) % wide, field.reshape(*field.shape[:-2], -1)
    return (flat[..., here] * (1 - a) + flat[..., there] * a) * (1 - b) + (flat[..., here + wide] * (1 - a) + flat[..., there + wide] * a) * b


def _unpressed(wind):
    """What flows in somewhere flows out again."""
    x, y = np.meshgrid(np.fft.rfftfreq(ROOM[0]), np.fft.fftfreq(ROOM[1]))
    u, v = np.fft.rfft2(wind)
    pressed = (x * u + y * v) / np.maximum(x * x + y * y, 1e-9)
    return np.fft.irfft2(np.stack([u - x * pressed, v - y * pressed]), wind.shape[1:]).astype(np.float32)
