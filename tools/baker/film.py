"""Paints the frames of films, as their storyboards say."""
import math, os
from functools import lru_cache
from multiprocessing.pool import ThreadPool
import numpy as np
from PIL import Image, ImageFilter
from . import flat, light
from .render import render
from .sources import ART

WIDTH, HEIGHT, RATE = 1280, 800, 24
KEPT = os.path.join(ART, '.work', 'films')  # renderings, so that a change of the storyboard needs none


def rendered(source, moment, quick):
    """The file of a moment of it. Rendered once for each state of its sources."""
    number = f'-{moment}of{source.moments}' * (source.moments > 1)
    file = os.path.join(KEPT, f'{source.name}-{source.stamp()}{number}{"-quick" * quick}.png')
    if not os.path.exists(file):
        os.makedirs(KEPT, exist_ok=True)
        make(source, source.switches(moment), quick).save(file + '.new', 'PNG')
        os.replace(file + '.new', file)  # whoever is interrupted leaves no half a picture
    return file


@lru_cache(24)
def load(file):
    """Its pixels, colours multiplied by opacity."""
    return Image.open(file).convert('RGBA').convert('RGBa')


def make(source, switches, quick):
    if source.sheet.flat:
        return flat.draw(source.sheet.path, switches)
    made = render(source.sheet, source.picture, quick, width=800 if quick else 1600, clear=source.cut, hurried=True, **switches).picture
    if source.glow:
        pixels = np.asarray(light.image(light.develop(made)).convert('RGB'), np.float32) / 255
        bright = pixels.max(2, keepdims=True)
        return Image.fromarray((np.concatenate([pixels / np.maximum(bright, 1e-3), bright], 2) * 255 + .5).astype(np.uint8), 'RGBA')
    if not source.cut:
        return light.image(light.develop(made))
    pixels = np.asarray(made) / 255
    linear = np.where(pixels < .04045, pixels / 12.92, ((pixels + .055) / 1.055) ** 2.4)[..., :3]
    return light.image(light.develop(linear.astype(np.float32)), pixels[..., 3])


class Projector:
    """Paints the frames of a film."""

    def __init__(self, film, numbers, quick=False):
        self.film, self.width = film, WIDTH // 2 if quick else WIDTH
        self.height = self.width * HEIGHT // WIDTH
        wanted = sorted(self._wanted(numbers))
        with ThreadPool(4) as pool:
            files = pool.starmap(rendered, [(film.pictures[name], moment, quick) for name, moment in wanted])
        self.files = dict(zip(wanted, files))
        self.smaller = lru_cache(24)(self._smaller)
        self.placed = lru_cache(6)(self._placed)  # for what does not move
        y, x = np.mgrid[-1:1:self.height * 1j, -1:1:self.width * 1j].astype(np.float32)
        self.vignette = (1 - .22 * np.clip(x * x * .6 + y * y * .6, 0, 1) ** 1.5)[..., None]
        self.grain = np.random.default_rng(1).normal(0, 1, (self.height + 64, self.width + 64, 1)).astype(np.float32)

    def _wanted(self, numbers):
        """The pictures that some frames need, and which moments of them."""
        times = [number / RATE for number in numbers]
        return {(layer.name, moment) for shot in self.film.shots for layer in shot.layers if layer.name != 'flakes'
                for time in times if shot.start <= time < shot.end
                for exact in [self._moment(layer.name, layer.at(time - shot.start), time - shot.start)]
                for moment in (math.floor(exact), math.ceil(exact))}

    def _moment(self, name, now, time):
        """Which of a layer's pictures is seen, or between which two."""
        last = self.film.pictures[name].moments - 1
        moment = time / now['cycle'] % 1 * last if now['cycle'] else min(last, max(0, now['moment']))
        return math.floor(moment + 1e-6) if now['hold'] else round(moment * 4) / 4

    def frame(self, number):
        """Height x width x 3 bytes."""
        time = number / RATE
        canvas = np.zeros((self.height, self.width, 3), np.float32)
        for shot in self.film.shots:
            if shot.start <= time < shot.end:
                eye = shot.eye.at(time - shot.start)
                painted = self._shot(shot, eye, time - shot.start) * (eye['light'] * heartbeat(time, eye['pulse']))
                canvas = painted if eye['show'] == 1 else canvas + (painted - canvas) * eye['show']
        # a trace of grain, which also hides the steps of eight bits in the dark
        down, right = np.random.default_rng(number).integers(0, 64, 2)
        grain = self.grain[down:down + self.height, right:right + self.width] * (.5 + 2.2 * np.sqrt(canvas.mean(2, keepdims=True).clip(0, 1)))
        return (canvas * self.vignette * 255 + grain + .5).clip(0, 255).astype(np.uint8)

    def _shot(self, shot, eye, time):
        canvas = np.zeros((self.height, self.width, 3), np.float32)
        for k, wave in enumerate((17.3, 23.9)):  # a shake is two quick waves
            eye['xy'[k]] += eye['shake'] * math.sin(time * wave * 2.1 + k) * math.cos(time * wave)
        if eye['pace']:  # so many seconds for a step: the eye rises between two, and sways
            step = math.pi * time / eye['pace']
            eye['x'], eye['y'] = eye['x'] + .025 * math.sin(step), eye['y'] + .05 * abs(math.sin(step))
        for number, layer in enumerate(shot.layers):
            now = layer.at(time)
            if now['show'] <= 0:
                continue
            if layer.name == 'flakes':
                canvas += self._flakes(now, eye, time, number, shot.name)[..., None] * np.float32([now['red'], now['green'], now['blue']]) * (1 - canvas)
            else:
                self._picture(canvas, layer.name, now, eye, time, number)
        return canvas

    def _smaller(self, name, moment, halvings, soft):
        """A moment between two pictures shows both, as a long exposure does."""
        picture = load(self.files[name, math.floor(moment)])
        if moment % 1:
            picture = Image.blend(picture, load(self.files[name, math.ceil(moment)]), moment % 1)
        if soft:
            picture = picture.filter(ImageFilter.GaussianBlur(soft * picture.width / 1600))
        return picture.reduce(2 ** halvings) if halvings else picture

    def _picture(self, canvas, name, now, eye, time, number):
        distance = now['far'] + now['away'] - eye['z'] * (not now['worn'])
        show = now['show'] * self._flicker(now, time, number)
        if distance <= 0 or show <= 0:
            return
        # The frame is as wide as the distance is long.
        moment = self._moment(name, now, time)
        width = load(self.files[name, math.floor(moment)]).width
        scale = now['wide'] * now['far'] / distance * self.width / width
        halvings, soft = max(0, min(5, int(math.log2(1 / scale) + .3))), round(now['soft'])
        picture = self.smaller(name, moment, halvings, soft)
        scale *= width / picture.width
        a = 2 * math.pi * now['round']
        eye_x, eye_y, eye_turn = (0, 0, 0) if now['worn'] else (eye['x'], eye['y'], eye['turn'])
        x = self.width * (.5 + (now['x'] + now['reach'] * math.sin(a) - eye_x) / distance)
        y = self.height / 2 - self.width * (now['y'] + now['reach'] * math.cos(a) - eye_y) / distance
        turn = math.radians(now['turn'] + eye_turn)
        c, s = math.cos(turn) / scale, math.sin(turn) / scale
        left, top, right, bottom = self._reach(picture, c, s, scale, x, y)
        if left >= right or top >= bottom:
            return
        place = c, s, picture.width / 2 - c * (x - left) - s * (y - top), -s, c, picture.height / 2 + s * (x - left) - c * (y - top)
        seen = self.placed(name, moment, halvings, soft, place, (right - left, bottom - top))
        if now['sweep'] < 1:
            seen = seen * self._sweep(now['sweep'], x, y)[top:bottom, left:right]
        canvas = canvas[top:bottom, left:right]
        canvas *= 1 - seen[..., 3:] * show
        canvas += seen[..., :3] * (show * now['light'])

    def _placed(self, name, moment, halvings, soft, place, size):
        """A picture as it falls into a part of the frame."""
        picture, (c, s, x, _, _, y) = self.smaller(name, moment, halvings, soft), place
        if s:
            picture = picture.transform(size, Image.AFFINE, place, Image.BICUBIC)
        else:  # not turned: four times as fast
            picture = picture.resize(size, Image.BICUBIC, (max(0, x), max(0, y), min(picture.width, x + c * size[0]), min(picture.height, y + c * size[1])))
        return np.asarray(picture, np.float32) / 255

    def _flicker(self, now, time, number):
        """How much a layer shows that flickers: several slow waves that seldom meet, with a quick one on top."""
        waves = math.sin(time * 7.1 + number) * math.sin(time * 12.7) * math.sin(time * 2.3 + 1) + .25 * math.sin(time * 41)
        return 1 - now['flicker'] * max(0, waves)

    def _reach(self, picture, c, s, scale, x, y):
        """The part of the frame that a picture touches: most are small, or small things on nothing."""
        left, top, right, bottom = picture.getbbox() or (0, 0, 0, 0)
        corners = [(u - picture.width / 2, v - picture.height / 2) for u in (left, right) for v in (top, bottom)]
        across, down = [x + scale ** 2 * (c * u - s * v) for u, v in corners], [y + scale ** 2 * (s * u + c * v) for u, v in corners]
        return (max(0, math.ceil(min(across))), max(0, math.ceil(min(down))),
                min(self.width, math.floor(max(across))), min(self.height, math.floor(max(down))))

    def _sweep(self, part, x, y):
        """Shows a part of a turn round (x, y), clockwise from the top: how a pencil draws a circle."""
        down, right = np.ogrid[:self.height, :self.width]
        angle = np.arctan2(right - x, y - down) / (2 * np.pi) % 1
        return np.clip((part - angle) * 150, 0, 1)[..., None].astype(np.float32)

    def _flakes(self, now, eye, time, number, shot):
        """Snow or dust: soft points in a space that repeats round the eye, drawn as the strokes of a short exposure."""
        chance = np.random.default_rng([number, *shot.encode()])
        far, count = now['far'], int(now['count'])
        start, own = chance.random((3, count)), chance.random((3, count))
        space = np.float64([[far * 1.3], [far], [far]])

        def seen(t):
            sway = .25 * np.sin(t * (.5 + own) * 1.7 + own * 40) * (abs(now['fall']) + .1)
            drift = np.float64([[now['wind']], [-now['fall']], [-now['ahead']]]) * t * (.7 + .6 * own[:1])
            place = (start * space + drift + sway - np.float64([[eye['x']], [eye['y']], [eye['z']]])) % space
            depth = place[2] + .25
            return self.width / 2 + (place[0] - space[0] / 2) / depth * self.width, self.height / 2 - (place[1] - space[1] / 2) / depth * self.width, depth

        x, y, depth = seen(time)
        x2, y2, depth2 = seen(time + .4 / RATE)
        dx, dy = x2 - x, y2 - y
        jump = (np.hypot(dx, dy) > self.width / 6) | (depth2 > depth + 1)  # it came round the edge of the space
        dx, dy = np.where(jump, 0, dx), np.where(jump, 0, dy)
        radius = now['size'] * (.6 + .8 * own[1]) * self.width * .0016 / depth * 2.2 + self.width * .0004
        bright = now['show'] * (.35 + .65 * own[2]) * np.clip((far - depth) / far * 2, 0, 1) * np.clip(depth * 1.4 - .3, 0, 1)
        bright = bright * radius / (radius + np.hypot(dx, dy) * .35)
        image = np.zeros(self.width * self.height)
        reach = np.ceil(radius * 2.6 + np.hypot(dx, dy) / 2 + 1).astype(int)
        inside = (x > -reach) & (y > -reach) & (x < self.width + reach) & (y < self.height + reach) & (bright > .01)
        for less, step in zip((0, 3, 5, 9, 16, 30), (3, 5, 9, 16, 30, 60)):  # small ones need only small patches
            here = inside & (reach > less) & (reach <= step)
            if here.any():
                self._strokes(image, step, *(v[here, None, None] for v in (x, y, dx, dy, radius, bright)))
        return image.reshape(self.height, self.width).astype(np.float32).clip(0, 1)

    def _strokes(self, image, step, x, y, dx, dy, radius, bright):
        down, right = np.mgrid[-step:step + 1, -step:step + 1]
        px, py = np.floor(x + dx / 2) + right, np.floor(y + dy / 2) + down
        along = np.clip(((px - x) * dx + (py - y) * dy) / np.maximum(dx * dx + dy * dy, 1e-9), 0, 1)
        away = (px - x - along * dx) ** 2 + (py - y - along * dy) ** 2
        value = bright * np.exp(-away / (1.2 * radius * radius))
        inside = (px >= 0) & (py >= 0) & (px < self.width) & (py < self.height)
        image += np.bincount((py * self.width + px)[inside].astype(int), value[inside], image.size)


def heartbeat(time, period):
    """Light that swells twice, softly, every so many seconds."""
    if not period:
        return 1

    def swell(since):
        return max(0, since) / .16 * math.exp(1 - since / .16)
    return .92 + .13 * swell(time % period) + .09 * swell(time % period - .3)
