"""What age does to everything: dirt gathers in corners, edges are worn bright. Found from how far things are."""
import numpy as np
from .cave import _noise

REACH = .07, .22, .6  # metres: seams, corners of things, corners of rooms
STEP = 3 * 8 / 65535  # metres: three of the steps in which near distances come


def aged(far, eye, here=np.s_[:, :]):
    """What to multiply a picture's light with, or a part of it. `far` in metres; `eye` is the half angle's tangent, place and axes."""
    half, at, axes = eye[0], eye[1:4], eye[4:].reshape(3, 3)
    far = _even(far)
    high, wide = far.shape
    y, x = (np.mgrid[0:high, 0:wide].astype(np.float32) + .5 - np.float32([high / 2, wide / 2])[:, None, None]) * half * 2 / wide
    z = far / np.sqrt(1 + x * x + y * y)
    place = [x * z, y * z, z]
    shape = _shape(place, wide / 2 / half / z[here], here)
    x, y, z, place = x[here], y[here], z[here], [p[here] for p in place]
    sure = np.clip(2 - z / 20, 0, 1)  # far away, distances are measured too coarsely
    closed, edge = (_calm(v, z) * sure for v in shape)
    world = (np.dstack([place[0], -place[1], z]) @ axes + at).astype(np.float32)
    uneven = .6 * _noise(world * np.float32([1, .45, 1]), .31, 5) + .4 * _noise(world * np.float32([1, .6, 1]), .085, 6)
    dirt = np.clip(2.2 * closed - .12 + .55 * uneven * np.minimum(1, 6 * closed), 0, 1)[..., None]
    worn = 1 + 1.8 * np.minimum(edge, .35) * (1 + .8 * uneven)
    worn *= 1 - .5 * (np.clip((x * x + 2 * y * y) / half ** 2 / 1.78, 0, 1) ** 1.3)  # the picture's own corners
    return ((1 - np.clip(.95 * closed, 0, .75)) * worn)[..., None] * (1 - dirt * np.float32([.22, .32, .42]))


def shade(light, age):
    """Lamps shine through their dirt."""
    lamp = np.minimum(light.max(2, keepdims=True) / 1.2, 1) ** 4
    return light * (age + (1 - age) * lamp)


def _even(far):
    """Distances without their steps: on what is flat and near they are wider than a pixel, and would be seen as rings."""
    for axis in (0, 1):
        total, weight = far.copy(), np.ones_like(far)
        for by in range(1, 5):
            sides = np.roll(far, by, axis), np.roll(far, -by, axis)
            level = np.maximum(*(np.abs(side - far) for side in sides)) < STEP * np.exp(far / 8)
            total += level * sum(sides)
            weight += level * 2
        far = total / weight
    return far


def _shape(place, metre, here):
    """0 in the open to 1 in a corner, and how much an edge sticks out. `metre` in pixels."""
    high, wide = place[2].shape
    centre = [p[here] for p in place]
    out = _outward(centre)
    closed, edge = np.zeros_like(metre), np.zeros_like(metre)
    rows, columns = (n[here].astype(np.float32) for n in np.mgrid[0:high, 0:wide])
    turn = np.random.default_rng(3).uniform(0, 2 * np.pi, (high, wide)).astype(np.float32)[here]
    for weight, reach in zip((.7, 1, 1), REACH):
        for k in range(8):
            angle = turn + k * np.pi / 4
            step = np.minimum(metre * reach * (.25 + .75 * (k * 5 % 8) / 8), wide / 6)
            at = np.clip(rows + np.sin(angle) * step, 0, high - 1).astype(np.int32) * wide
            at += np.clip(columns + np.cos(angle) * step, 0, wide - 1).astype(np.int32)
            way = [p.ravel()[at] - c for p, c in zip(place, centre)]
            length = np.sqrt(sum(w * w for w in way)) + 1e-4
            rise = sum(w * o for w, o in zip(way, out)) / length
            near = 1 / (1 + (length / reach) ** 4)
            closed += weight / 8 * np.maximum(rise - .08, 0) * near
            if reach == REACH[0]:
                edge += np.maximum(-rise - .15, 0) * near / 8
    return np.minimum(closed, 1), edge


def _outward(place):
    """Which way surfaces face, from the nearer neighbour on each side, so that outlines stay sharp, and rather from the one where
    the surface goes straight on: else a sheet of paper on a slanting wall had a rim."""
    sides = []
    for axis in (1, 0):
        ahead = [np.diff(p, axis=axis, append=np.take(p, [-1], axis)) for p in place]
        behind = [np.roll(a, 1, axis) for a in ahead]
        bent = np.abs(np.roll(ahead[2], -1, axis) - ahead[2])  # at the next pixel
        nearer = np.abs(ahead[2]) + 2 * bent < np.abs(behind[2]) + 2 * np.roll(bent, 2, axis)
        sides.append([np.where(nearer, a, b) for a, b in zip(ahead, behind)])
    (a, b, c), (d, e, f) = sides
    out = [b * f - c * e, c * d - a * f, a * e - b * d]
    size = np.sqrt(sum(o * o for o in out)) + 1e-12
    toward = np.where(sum(o * p for o, p in zip(out, place)) > 0, -1, 1) / size
    return [o * toward for o in out]


def _calm(grain, z):
    """The mean of 5 x 5 pixels, but not across outlines."""
    for axis in (0, 1):
        total, weight = np.zeros_like(z), np.zeros_like(z)
        for by in range(-2, 3):
            near = np.exp(-np.abs(np.roll(z, by, axis) / z - 1) * 60)
            total += np.roll(grain, by, axis) * near
            weight += near
        grain = total / weight
    return grain
