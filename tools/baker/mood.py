"""What is laid over a rendering, found from how far things are: age always, and what the screen asks for in art/kit/eye.inc.
The renderer would need many times as long for any of it."""
import numpy as np
from . import crevices, light
from .cave import _noise

TINT, VEIL, BLUR = np.s_[..., :3], np.s_[..., 3:6], np.s_[..., 6:]  # the planes of a mood
SOFTEST = 1 / 330                                                    # of the picture's width


def of(far, asked, here=np.s_[:, :]):
    """For each pixel of a picture, or of a part: what its light is multiplied with, what is added, how blurred it is.
    `asked` holds the numbers of the lines that the model wrote, such as "@eye"."""
    eye, whole, far = asked['@eye'], far, far[here]
    rays = _rays(whole.shape, eye) if len(asked) > 1 else None
    mood = np.zeros((*far.shape, 7), np.float32)
    mood[TINT] = crevices.aged(whole, eye, here)
    if '@neglect' in asked:
        mood[TINT] *= _neglect(whole, rays, eye[1:4], here, *asked['@neglect'])
    if '@pool' in asked:
        middle, inside, outside, (radius,) = np.split(asked['@pool'], [3, 6, 9])
        away = np.linalg.norm(rays[here] * far[..., None] + eye[1:4] - middle, axis=2)
        mood[TINT] *= outside + (inside - outside) * _smooth(np.exp(-(away / radius) ** 2))[..., None]
    if '@haze' in asked:
        *colour, distance = asked['@haze']
        clear = np.exp(-_smooth(far) / distance)[..., None]
        mood[TINT] *= clear
        mood[VEIL] += (1 - clear) * colour
    for name, numbers in asked.items():
        if name.startswith('@glow'):
            lamp, colour, axis, (reach, cone) = np.split(np.float32(numbers), [3, 6, 9])
            mood[VEIL] += _glow(_smooth(far), rays[here], lamp - np.float32(eye[1:4]), axis, reach, cone)[..., None] * colour
    if '@focus' in asked:
        near, distant = asked['@focus']
        out = np.maximum(near / np.maximum(far, 1e-3) - 1, 1 - distant / np.maximum(far, 1e-3))
        mood[BLUR] = _smooth(np.clip(out * 2.2, 0, 1))[..., None] * SOFTEST * whole.shape[1]
    return mood.astype(np.float16)  # one is kept for each state


def lay(rendered, mood, veiled=True):
    """The rendering in this mood. One lamp's share of it is not `veiled`: the air is in the picture below already."""
    mood = mood.astype(np.float32)
    seen = crevices.shade(rendered, mood[TINT]) + mood[VEIL] * veiled
    blur = mood[BLUR]
    if not blur.any():
        return seen
    softened, last = seen, 0
    for radius in blur.max() * np.float32([.25, .5, 1]):
        share = np.clip((blur - last) / (radius - last), 0, 1)
        weight = share + 1e-3  # what is sharp does not bleed into what is not
        soft = light.blur(np.dstack([seen * weight, weight]), radius)
        softened, last = softened + (soft[..., :3] / soft[..., 3:] - softened) * share, radius
    return softened


def _rays(shape, eye):
    """Which way each pixel looks, in the world."""
    high, wide = shape
    y, x = (np.mgrid[0:high, 0:wide] + .5 - np.array([high / 2, wide / 2])[:, None, None]) * eye[0] * 2 / wide
    rays = np.dstack([x, -y, np.ones_like(x)]) @ eye[4:].reshape(3, 3)
    return (rays / np.linalg.norm(rays, axis=2, keepdims=True)).astype(np.float32)


def _smooth(plane):
    """Distances have stairs in their outlines, which the rendering has not."""
    wide = np.pad(plane, 1, 'edge')
    wide = (wide[:-2] + 2 * wide[1:-1] + wide[2:]) / 4
    return (wide[:, :-2] + 2 * wide[:, 1:-1] + wide[:, 2:]) / 4


def _glow(far, rays, lamp, axis, reach, cone):
    """What dust gives back of a lamp's light, summed along each ray as far as it goes. The lamp shines round `axis` as far as the
    angle whose cosine is `cone`."""
    steps = 36 if cone > -1 else 10
    nearest = rays @ lamp
    aside = np.sqrt(np.maximum(lamp @ lamp - nearest ** 2, 0) + (.06 * reach) ** 2)
    first, last = np.arctan(-nearest / aside), np.arctan((far - nearest) / aside)
    along, total = rays @ axis, 0
    for step in range(steps):  # in equal angles as the lamp sees them: each holds as much light
        beyond = aside * np.tan(first + (last - first) * (step + .5) / steps)
        away = np.hypot(aside, beyond)
        lit = np.exp(-away / reach)
        if cone > -1:
            lit *= np.clip((((nearest + beyond) * along - lamp @ axis) / away - cone) / (1 - cone) * 2.5, 0, 1) ** 2
        total = total + lit
    return total / steps * (last - first) / aside * reach * .1


def _neglect(far, rays, at, here, amount, size):
    """Blotches on everything, and what ran down the walls from below whatever stands out of them."""
    world = rays * far[..., None] + np.float32(at)
    runs = _runs(world, far, size)[here]
    world = world[here]
    cloud = sum(_noise(world * np.float32([1, .7, 1]), size * k, 11 + i) * w for i, (k, w) in enumerate([(.55, .5), (.17, .3), (.05, .2), (.014, .13)]))
    blotch = .55 * np.clip(cloud * 1.8 + .15, 0, 1) + .16 * np.clip((cloud - .2) * 10, 0, 1)
    lane = world * np.float32([1, .03, 1])
    lanes = np.clip(.45 + .8 * _noise(lane, size * .05, 21) + .5 * _noise(lane, size * .014, 22), 0, 1.3)
    dirt = np.clip(amount * (blotch + 1.5 * np.clip(runs * lanes - .1, 0, 1)), 0, 1.3)[..., None]
    return (1 + .08 * amount) * (1 - dirt * np.float32([.42, .50, .60]))


def _runs(world, far, size):
    """1 just below a ledge, fading down the wall that it stands on."""
    step = np.diff(world, axis=0, prepend=world[:1])
    pixel = np.linalg.norm(np.diff(world, axis=1, prepend=world[:, :1]), axis=2).clip(0, far / far.shape[1] * 2)
    fall, level = -step[..., 1], np.hypot(step[..., 0], step[..., 2])
    jumps = level > np.maximum(3 * pixel, .008 * size)
    ledge = jumps & (np.diff(far, axis=0, prepend=far[:1]) > 0) & (level < .3 * size)
    kept = np.where(jumps, 0, np.exp(-(np.abs(fall) + 2 * level) / (.45 * size)))
    runs = ledge.astype(np.float32)
    for row in range(1, len(runs)):
        runs[row] = np.maximum(runs[row], runs[row - 1] * kept[row])
    return _smooth(runs)
