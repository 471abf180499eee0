"""Arithmetic of light: from what the renderer measured to what the game shows."""
import numpy as np
from PIL import Image, ImageFilter


def read_hdr(path):
    """A Radiance picture as linear light, height x width x 3."""
    with open(path, 'rb') as f:
        data = f.read()
    head = data.index(b'\n\n') + 2
    end = data.index(b'\n', head)
    _, height, _, width = data[head:end].split()
    height, width, at = int(height), int(width), end + 1
    rgbe = np.empty((height, 4, width), np.uint8)
    packed = 8 <= width < 32768
    for row in rgbe:
        if not packed or data[at] != 2 or data[at + 1] != 2:
            row[:] = np.frombuffer(data, np.uint8, width * 4, at).reshape(width, 4).T
            at += width * 4
            continue
        at += 4
        line, parts, have = width * 4, [], 0
        while have < line:
            count = data[at]
            if count > 128:
                parts.append(data[at + 1:at + 2] * (count - 128))
                have += count - 128
                at += 2
            else:
                parts.append(data[at + 1:at + 1 + count])
                have += count
                at += 1 + count
        row[:] = np.frombuffer(b''.join(parts), np.uint8).reshape(4, width)
    scale = np.ldexp(1.0, rgbe[:, 3].astype(int) - 136) * (rgbe[:, 3] > 0)
    return np.stack([rgbe[:, i] * scale for i in range(3)], 2).astype(np.float32)


def blur(picture, radius):
    """A wide, soft blur, as two products with a band matrix. A very soft one needs only half the size."""
    if radius > 6 and not any(n % 2 for n in picture.shape[:2]):
        return enlarge(blur(reduce(picture), radius / 2))
    def band(n):
        d = np.arange(n)
        m = np.exp(-.5 * ((d[:, None] - d) / max(radius, .01)) ** 2)
        return (m / m.sum(1, keepdims=True)).astype(np.float32)
    rows, columns = band(picture.shape[0]), band(picture.shape[1])
    flat = picture.reshape(picture.shape[0], picture.shape[1], -1)
    return np.stack([rows @ np.ascontiguousarray(flat[..., i]) @ columns.T for i in range(flat.shape[2])], 2).reshape(picture.shape)


def develop(light):
    """Linear light to what the eye gets, 0 to 1, as on film: lamps glow, darks are deep and a little cold, lights warm."""
    x = _exposed(light + _glow(light))
    grey = np.clip(x @ GREY, 0, 1)[..., None]
    return np.clip(grey + 1.06 * (x - grey) + _tint(grey), 0, 1)


def undeveloped(seen):
    """The light that develops into a picture; where that is white, the least that does."""
    x = grey = seen @ GREY
    for _ in range(4):
        grey = grey[..., None]
        x = grey + (seen - _tint(grey) - grey) / 1.06
        grey = x @ GREY
    steps = np.linspace(0, 2.5, 5000, dtype=np.float32)
    bright = np.interp(x, _exposed(steps), steps).astype(np.float32)
    light = bright
    for _ in range(4):
        light = np.maximum(bright - _glow(light), 0)
    return light


GREY = np.float32([.3, .59, .11])


def _glow(light):
    """What lamps spread over their surroundings."""
    width = light.shape[1]
    peak = light.max(2, keepdims=True) + 1e-6
    bright = light / peak * np.clip((peak - .8) * 5, 0, 3)  # lamps are hardly brighter than white, or their outlines were jagged
    return .10 * blur(bright, width / 220) + .09 * blur(bright, width / 40) + .05 * blur(bright, width / 11)


def _exposed(light):
    x = light * 1.36
    x = np.where(x < .55, x, .55 + .45 * (1 - np.exp(-(np.maximum(x, .55) - .55) / .45)))
    x = np.where(x < .0031308, 12.92 * x, 1.055 * np.maximum(x, 1e-9) ** (1 / 2.4) - .055)
    return x + .32 * x * (1 - x) * (2 * x - .8)


def _tint(grey):
    tint = (1 - grey) ** 2 * np.float32([-.012, 0, .016]) + grey ** 1.5 * (1 - grey) * np.float32([.05, .012, -.05])
    return tint * np.minimum(1, 20 * grey)


def reduce(picture):
    """Half as large."""
    return (picture[::2, ::2] + picture[1::2, ::2] + picture[::2, 1::2] + picture[1::2, 1::2]) / 4


def enlarge(picture):
    """Twice as large, smoothly."""
    for axis in (0, 1):
        a = np.moveaxis(picture, axis, 0)
        before, after = np.concatenate([a[:1], a[:-1]]), np.concatenate([a[1:], a[-1:]])
        twice = np.stack([.75 * a + .25 * before, .75 * a + .25 * after], 1).reshape(2 * len(a), *a.shape[1:])
        picture = np.moveaxis(twice, 0, axis)
    return picture


def grow(mask, by):
    """A mask (0 to 1) that reaches `by` pixels further, with a soft edge outside of the old one."""
    wide = (blur(mask.astype(np.float32), by / 2) > .07).astype(np.float32)
    return np.clip(blur(wide, by / 3) * 2 - .5, 0, 1)


def connected(faint, strong, reach, least):
    """What is faint counts only near something strong, such as a shadow at its thing; the rest is chance.
    So are lone pixels and far hairlines: reflections of what changed."""
    dense, strong = (mask & (blur(mask.astype(np.float32), 2) > share) for mask, share in ((faint, .15), (strong, .25)))
    if not strong.any():
        return faint
    return dense & (blur(strong.astype(np.float32), reach) > least)


def nearby(picture, by):
    """The most of all that lies up to `by` pixels off."""
    for axis in (0, 1):
        wide = np.pad(picture, [(by * (side == axis),) * 2 for side in (0, 1)], 'edge')
        picture = np.lib.stride_tricks.sliding_window_view(wide, 2 * by + 1, axis).max(-1)
    return picture


def paint(before, after, least=0, spread=4):
    """What turns `before` into `after`, as transparent as it can be but for a `least` opacity: colour and opacity.
    The file keeps every grain of transparency, which would make it twice as large. So that is even and goes in steps: the
    colours make up for it. Without `spread` no rim of `before` comes along, which would be dark where the game has lit it since."""
    change = after - before
    room = np.maximum(1.02 - before, .2)  # what is white hardly gets brighter, and would need a veil that whitens other states
    alpha = nearby(np.maximum(change / room, -change / (before + .02)).max(2), spread)
    alpha = np.maximum(np.ceil(np.minimum(alpha, 1) * 32 - .25) / 32, least)
    return np.clip(before + change / np.where(alpha, alpha, 1)[..., None], 0, 1), alpha


def taken(lit, lamp):
    """The share of what the eye gets that goes out with a lamp. Black things have the share of what surrounds them: something
    else may come to lie there. What is white may be brighter than is known: there is at least what the lamp gives, and of a
    bright thing a little stays."""
    lit = np.maximum(lit, lamp * (1 + .2 * np.clip(2 * lamp.max(2, keepdims=True) - 1, 0, 1)))
    def wide(light):
        return light + .1 * blur(light, light.shape[1] / 40)
    with_it, without = (develop(wide(light)) for light in (lit, np.maximum(lit - lamp, 0)))
    share = image((with_it - without) / (with_it + .01))
    return np.asarray(share.filter(ImageFilter.MedianFilter(5))) / np.float32(255)  # only light, no outlines of things


def level(new, before, same, reach):
    """`new`, as bright as `before` where both show the `same`, so that no border is seen. Further in, that fades out."""
    same = same.astype(np.float32)[..., None]
    then, now, known = (blur(plane * same, reach) for plane in (before, new, np.ones_like(same)))
    return new * (1 + (np.clip(then / (now + 1e-6), .7, 1.4) - 1) * np.clip(2 * known, 0, 1))


def islands(mask, tile=80):
    """Boxes, as by extent(), that together cover a mask whose parts may lie far from one another."""
    high, wide = (-(-n // tile) for n in mask.shape)
    left = {(y, x) for y in range(high) for x in range(wide) if mask[y * tile:(y + 1) * tile, x * tile:(x + 1) * tile].any()}
    boxes = []
    while left:
        reached, island = {left.pop()}, set()
        while reached:
            island |= reached
            reached = {(y + dy, x + dx) for y, x in reached for dy in (-1, 0, 1) for dx in (-1, 0, 1)} & left
            left -= reached
        (top, bottom), (first, last) = ((min(n) * tile, (max(n) + 1) * tile) for n in zip(*island))
        x0, y0, x1, y1 = extent(mask[top:bottom, first:last], 0)
        boxes.append((first + x0, top + y0, first + x1, top + y1))
    return boxes


def image(colour, alpha=None):
    planes = colour if alpha is None else np.dstack([colour, alpha])
    return Image.fromarray((np.clip(planes, 0, 1) * 255 + .5).astype(np.uint8), 'RGB' if alpha is None else 'RGBA')


def stepped(picture, steps=64):
    """Transparent in so many steps, which makes a much smaller file."""
    if picture.mode == 'RGBA':
        picture.putalpha(picture.getchannel('A').point([round(round(a * steps / 255) * 255 / steps) for a in range(256)]))
    return picture


def extent(mask, least=1 / 255):
    """left, top, right, bottom of what a mask covers; None when it is empty."""
    ys, xs = np.where(mask > least)
    return (xs.min(), ys.min(), xs.max() + 1, ys.max() + 1) if len(xs) else None


def pixelated(picture, size, levels=5, zoom=3):
    """In large pixels of few colours, mixed by a pattern of dots, as computers showed pictures long ago."""
    dots = np.array([[0, 8, 2, 10], [12, 4, 14, 6], [3, 11, 1, 9], [15, 7, 13, 5]]) / 16
    pattern = np.tile(dots, (size[1] // 4 + 1, size[0] // 4 + 1))[:size[1], :size[0], None]
    small = np.asarray(picture.convert('RGB').resize(size, Image.LANCZOS)) / 255
    few = np.floor(small * (levels - 1) + pattern) / (levels - 1)
    return image(few).resize((size[0] * zoom, size[1] * zoom), Image.NEAREST)
