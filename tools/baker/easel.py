"""Paints pictures of one sheet, sharing renderings between them. What is not `wanted` hangs in the game already and is taken from there.

A picture that hangs there and has become stale is compared, in a glance, with what its sources were: only what looks different is
rendered anew."""
import os, re, threading
from collections import Counter
from concurrent.futures import Future
from dataclasses import replace
import numpy as np
from PIL import Image, ImageChops, ImageDraw
from . import flat, hud, light, mood
from .model import defined, own_names
from .render import HEIGHT, WIDTH, render
from .sources import BOXES, LANGUAGES, ROOT, Mistake

LOOK = os.path.join(ROOT, 'art', '.work')  # pictures to look at, never committed
WIDEST = 4096                              # of a sprite sheet
GRID = 3                                   # what is cut out begins and ends with a pixel on a screen 1280 wide too, without a seam


class Painted:
    """A finished picture: its pixels, and its box when it is smaller than the screen."""
    def __init__(self, image, box=None, frame=None, hung=False):
        self.image, self.box, self.frame = image, box, frame or image
        self.hung = hung  # it hangs in the game already


class Easel:
    def __init__(self, sheet, wanted=(), quick=False, earlier=None):
        """`earlier`: the sheet as it was when what hangs in the game was painted."""
        self.sheet, self.quick = sheet, quick
        self.width = WIDTH // 3 if quick else WIDTH
        self.small = self.width if quick else self.width // 2  # enough to see where states differ
        self.height = self.width * HEIGHT // WIDTH
        self._done, self._lock = {}, threading.Lock()
        self.boxes = {}
        self.seconds = Counter()    # of the processor, for each picture
        self.wanted = {p.name for p in wanted}
        self.stamps = {p.name: sheet.stamp(p) for p in wanted} | {BOXES: sheet.box_stamp()}  # now: the sources may change while we paint
        self.baked, self.hung = sheet.baked()
        self.earlier = earlier and Easel(earlier)

    def once(self, key, make):
        """make(), but only the first time; whoever comes meanwhile waits for it. What make() needs of p.base is made
        before: two pictures may share a key, and one of them lie on the other."""
        with self._lock:
            first = key not in self._done
            future = self._done.setdefault(key, Future())
        if first:
            try:
                future.set_result(make())
            except BaseException as e:
                future.set_exception(e)
        return future.result()

    # --- Renderings, each made once -------------------------------------------------------------

    def _render(self, p, *args, **how):
        r = render(self.sheet, p, *args, hurried=self.quick, **how)
        with self._lock:
            self.seconds[p.name] += r.seconds
        return r

    def plain(self, p):
        """A quick, noiseless view that only tells where states differ."""
        return self.once(('plain developed', str(p.switches), p.language), lambda: light.develop(self._plain(p)))

    def _plain(self, p):
        before = self._plain(p.base) if p.base else None

        def make():
            if not p.base:
                r = self._render(p, plain=True, width=self.small)
            else:  # a glance tells where to look
                differs = (self._glance(p).picture != self._glance(p.base).picture).any(2)
                r = self._anew(before, light.extent(differs), 2, p, plain=True, width=self.small)
            self.boxes[p.name] = r.boxes
            return r.picture
        return self.once(('plain', str(p.switches), p.language), make)

    def _glance(self, p):
        """The same with hard shadows, and what the screen asks of its mood."""
        def make():
            now = {name: value.split('..')[-1] for name, value in p.switches.items() if '..' in value}  # a sprite's last frame
            r = self._render(p, plain=True, glance=True, width=self.small // 2, **now)
            self.boxes.setdefault(p.name, r.boxes)
            return r
        return self.once(('glance', str(p.switches), p.language), make)

    def _anew(self, before, box, scale, p, **how):
        """A rendering that differs from the one before only near a box (None: anywhere)."""
        high, wide = before.shape[:2]
        left, top, right, bottom = region = self._with_margin([n * scale for n in box], before.shape) if box else (0, 0, wide, high)
        r = self._render(p, region=region, **how)
        here = np.s_[top:bottom, left:right]
        whole = before.copy()
        whole[here] = r.picture[here]
        r.picture = whole
        return r

    def light(self, p):
        """The linear light of the whole screen in the state of a picture."""
        def make():
            if self._stays(p) and not (p.hole or p.pixels):
                return light.undeveloped(pixels(self._seen(p)))
            return self._state(p) if p.base else self._whole(p)
        return self.once(('light', p.name), make)

    def seen(self, p):
        """The whole screen as the eye gets it."""
        return self.once(('seen', p.name), lambda: light.develop(self.light(p)))

    def _whole(self, p):
        change = self.renewal(p)
        if change is not None:
            return self._part(p, light.undeveloped(pixels(self._file(p).image)), change)
        r = self._render(p, self.quick, width=self.width)
        self.boxes[p.name] = r.boxes
        return mood.lay(r.picture, self.mood(p))

    def mood(self, p, here=np.s_[:, :]):
        """Dirt, air and focus in a part of a picture, see mood.py."""
        while p.base and p.switches == p.base.switches:  # only words differ
            p = p.base
        return mood.of(*self._far(p), here)

    def _small_mood(self, p):
        """Of a picture half as large."""
        far, asked = self._far(p)
        return self.once(('mood', str(p.switches)), lambda: mood.of(far[::2, ::2], asked))

    def _far(self, p):
        """How far everything is, and what the screen says of its eye and mood."""
        before = self._far(p.base) if p.base else None

        def make():
            if not p.base:
                r = self._render(p, far=True, width=self.width)
            else:
                r = self._anew(before[0], light.extent(self.change(p)), 1, p, far=True, width=self.width)
            return r.picture, {name: np.array(words, float) for name, words in r.asked.items()}
        return self.once(('far', str(p.switches), p.language), make)

    def change(self, p):
        """Where a state differs from what it lies on, as a soft mask."""
        def make():
            if p.language:
                return self._words(p)
            change = np.abs(self.plain(p) - self.plain(p.base)).max(2)
            for clear, least in (20, .002), (20, .0003), (8, .002), (5, .002), (20, .00003):  # lamps far off are small and faint
                differs = light.connected(change > 4 / 255, change > clear / 255, self.small / 20, least)
                mask = light.grow(differs, self.small / 320)
                if light.extent(mask):
                    return mask if self.quick else light.enlarge(mask)
            raise Mistake(f'{p.where}: {p.name} looks the same as {p.base.name}')
        return self.once(('change', p.name), make)

    def _words(self, p):
        """Every dot of a text, as sharp as it is painted, and nothing else: words lie over all states."""
        seen = light.extent((self._glance(p).picture != self._glance(p.base).picture).any(2))
        if not seen:
            raise Mistake(f'{p.where}: {p.name} looks the same as {p.base.name}')
        scale = 2 * self.width // self.small
        region = self._with_margin([n * scale for n in seen], margin=self.width // 16)  # a glance misses thin letters
        (left, top), ends = (n // 128 * 128 for n in region[:2]), (-(-n // 128) * 128 for n in region[2:])
        region = left, top, *map(min, ends, (self.width, self.height))  # mostly the same for all languages

        def close(q):
            return self.once(('words', str(q.switches), q.language, region),
                             lambda: self._render(q, plain=True, glance=True, width=self.width, region=region).picture)
        now, before = close(p), close(p.base)
        glowing = np.abs(light.develop(now) - light.develop(before)).max(2) > 4 / 255
        letters = (now != before).any(2) & glowing
        return light.grow(light.blur(letters.astype(np.float32), 2) > .01, self.width / 640)

    def solid(self, p):
        """1 where a picture is opaque, 0 in its hole."""
        filled = replace(p, name=p.name + ' hole', base=p, hole={}, switches={**p.switches, **p.hole})
        return 1 - self.change(filled) if p.hole else 1

    def _state(self, p):
        change, renewal = self.change(p), self.renewal(p)
        if renewal is None or p.language or p.hole or p.base.hole:
            return self._part(p, self.light(p.base), change)
        hung = self._laid(self._file(p), p)  # on a base that may be new
        return self._part(p, light.undeveloped(pixels(hung)), change * renewal)

    def _part(self, p, base, mask):
        """A whole screen of which only what the mask covers is rendered."""
        whole = base.copy()
        for box in light.islands(mask):
            left, top, right, bottom = region = self._with_margin(box)
            here = np.s_[top:bottom, left:right]
            new = self._render(p, self.quick, width=self.width, region=region).picture[here]
            new = mood.lay(new, self.mood(p, here))
            around = mask[here] == 0
            if around.any():  # reflected light is measured anew each time: bring it to the same level
                new = new * np.clip(base[here][around].mean(0) / np.maximum(new[around].mean(0), 1e-6), .8, 1.25)
                new = light.level(new, base[here], around, self.width / 120)
            whole[here] = base[here] + (new - base[here]) * np.minimum(1, mask[here] * 2)[..., None]
        return whole

    def _with_margin(self, box, shape=None, margin=16):
        left, top, right, bottom = box
        high, wide = (shape or (self.height, self.width))[:2]
        return max(0, left - margin), max(0, top - margin), min(wide, right + margin), min(high, bottom + margin)

    # --- What hangs in the game already ---------------------------------------------------------

    def _stays(self, p):
        return p.name in self.baked and (p.name not in self.wanted or self.same(p))

    def _file(self, p):
        image, words = Image.open(self.sheet.file(p)), self.hung.get(p.name, [])
        image.load()  # now: several threads use it
        if words[:1] == ['frames']:
            wide, high = (n // int(part) for n, part in zip(image.size, words[1:3]))
            return Painted(image, tuple(map(float, words[3:])), image.crop((0, 0, wide, high)), hung=True)
        return Painted(image, tuple(map(float, words['shade' in words:])) or None, hung=True)

    def renewal(self, p):
        """Where a stale picture shows something else than the one that hangs in the game, as a soft mask. None: everywhere."""
        def make():
            before = self._before(p)
            if not before or p.pixels:
                return None
            now, then = self._glance(p), self.earlier._glance(before)
            differs = light.grow(self._differs(p), self.small / 160)  # soft shadows reach further
            if now.asked != then.asked or differs.mean() > .25 or p.hole and differs.any():
                return None
            if p.base and differs.any() and self._own_news(p):
                return None  # the thing itself is another: of the old one nothing may stay
            return light.enlarge(light.enlarge(differs))
        return None if self.quick else self.once(('renewal', p.name), make)

    def _before(self, p):
        """The picture as it was when the one that hangs in the game was painted."""
        return next((q for q in self.earlier.sheet.pictures if q.name == p.name and q.row == p.row
                     and self.baked.get(p.name) == self.earlier.sheet.stamp(q)), None) if self.earlier else None

    def same(self, p):
        """Whether a stale picture may stay as it is."""
        before = self._before(p)
        if self.quick or self.sheet.flat or not before or p.pixels or p.item:
            return False
        if not p.base or p.lamp:
            change = self.renewal(p if p.bare else p.base or p)
            # a lamp's share hardly depends on small things, and what is bare not on its place
            return change is not None and (change.mean() < .01 if p.lamp else not change.any())
        if p.language and p.language != LANGUAGES[0] and self.sheet.words(p) == self.earlier.sheet.words(before):
            return self.same(next(q for q in self.sheet.pictures if q.switches == p.switches and q.base == p.base and q.language))
        differs = self._differs(p)
        opaque = self._opaque(p, differs.shape)
        if (differs & opaque).any():
            return False
        if self._news(p) == self._news(p.base) and not (differs & (light.grow(opaque, self.width / 40) > 0)).any():
            return True  # nothing near it changed that could have hidden a part of it
        now, then, base, old_base = (easel._glance(q).picture for easel, q in (
            (self, p), (self.earlier, before), (self, p.base), (self.earlier, before.base)))
        appeared = (now != base).any(2) & (then == old_base).all(2) & ~opaque
        shines_through = (base != old_base).any(2) & (now == then).all(2) & ~self._opaque(p, opaque.shape, 250)
        return not (light.blur((appeared | shines_through).astype(np.float32), 2) > .4).any()

    def _news(self, p):
        """What of the model has changed since this picture was painted."""
        def make():
            before = self._before(p)
            now, then = self.sheet.parts(p), before and self.earlier.sheet.parts(before)
            return before and (now - then, then - now)
        return self.once(('news', p.name), make)

    def _own_news(self, p):
        """Whether news are about what only this state shows, or shows otherwise than its base."""
        def make():
            if self._news(p) != self._news(p.base):
                return True
            changed = {name for lines in self._news(p) for line in lines for name in defined(line)}
            return not changed.isdisjoint(own_names(self.sheet.used(p), self.sheet.used(p.base)))
        return self.once(('own news', p.name), make)

    def _differs(self, p):
        """Where it has changed, as a glance shows. The same news as in what it lies on look the same."""
        if p.base and not p.bare and not self._own_news(p):
            return self._differs(p.base)
        now, then = self._glance(p), self.earlier._glance(self._before(p))
        return (np.abs(now.picture - then.picture) > .001).any(2)  # less is rounding

    def _opaque(self, p, shape, least=100):
        """Where the picture that hangs in the game hides what lies beneath it, on a screen of this shape."""
        high, wide = shape
        painted, opaque = self._file(p), Image.new('L', (wide, high))
        if painted.box:
            left, top, right, bottom = (round(n * (wide, high)[i % 2]) for i, n in enumerate(painted.box))
            opaque.paste(painted.frame.convert('RGBA').getchannel('A').resize((max(1, right - left), max(1, bottom - top))), (left, top))
        return np.asarray(opaque) > least

    # --- Pictures -------------------------------------------------------------------------------

    def ahead(self, p):
        """What painting a stale picture begins with. All at once, that makes a single one ready sooner."""
        before = self._before(p)
        if before:
            yield lambda: self.earlier._glance(before)
        if p.base and not self.sheet.flat:
            yield from (lambda: self._plain(p.base), lambda: self._far(p.base), lambda: self._glance(p.base))

    def paint(self, p):
        def make():
            if self._stays(p):
                return self._file(p)
            painted = self._paint(p)
            return Painted(light.pixelated(painted.image, p.pixels), painted.box) if p.pixels else painted
        return self.once(('paint', p.name), make)

    def _paint(self, p):
        if self.sheet.flat:
            return self._flat(p)
        if p.item:
            return Painted(self._render(p, self.quick).picture.reduce(2))
        if p.frames:
            return self._sprite(p)
        if not p.base:
            return Painted(light.image(self.seen(p), self.solid(p) if p.hole else None))
        if p.lamp:
            return self._lamp(p) if p.dims else self._flash(p)
        colour, alpha = light.paint(self.seen(p.base), self.seen(p), self._things(p))
        return self._cut(colour, alpha * self.change(p) * self.solid(p.base))

    def _things(self, p):
        """1 where a state shows another thing than its base, 0 where only light and shadow differ: those stay transparent,
        or the picture would hide what other states show there."""
        if p.switches == p.base.switches:  # other words
            return self.change(p)
        now, before = self._far(p)[0], self._far(p.base)[0]
        return light.grow(np.abs(now - before) > .003 * before, self.width / 1920)  # no rim of what is behind it

    def _lamp(self, p):
        """What is taken away from whatever lies there when a lamp goes out. It varies slowly, so half the size is enough."""
        alone = mood.lay(self._render(p, width=self.width // 2).picture, self._small_mood(p.base), veiled=False)
        taken = light.taken(light.reduce(self.light(p.base)), alone * p.strength)
        return self._cut(taken * light.reduce(self.solid(p.base))[..., None] if p.base.hole else taken)

    def _flash(self, p):
        """The light of a lamp that is out in its base, as paint on it."""
        before = self.light(p.base)
        alone = self.once(('lamp', p.lamp, str(p.switches)), lambda: self._lamplight(p, before))
        seen = self.seen(p.base)
        colour, alpha = light.paint(seen, np.maximum(seen, light.develop(before + alone * p.strength)))
        if p.base.base:  # the light on a thing that was itself cut out stays on that thing
            alpha = alpha * self.change(p.base)
        alpha = alpha * self.solid(p.base)
        return self._cut(colour, alpha)

    def _lamplight(self, p, before):
        """The light of one lamp. Rendered small: how much it adds varies slowly, the detail is in the picture below."""
        small = self._render(p, self.quick, width=self.small).picture
        if self.quick:
            return small
        dark = .004  # in the dark there is no detail to take over
        return self.mood(p.base)[mood.TINT] * (before + dark) * light.enlarge(small / (light.reduce(before) + dark))

    def _cut(self, colour, alpha=None):
        """What of a picture is seen: where it is not transparent, or not black."""
        seen = colour.max(2) if alpha is None else alpha
        box = light.extent(seen)
        if not box:
            raise Mistake('nothing to see')
        high, wide = seen.shape
        left, top, right, bottom = (n // GRID * GRID for n in (*box[:2], *(n + GRID - 1 for n in box[2:])))
        right, bottom = min(right, wide), min(bottom, high)
        here = np.s_[top:bottom, left:right]
        return Painted(light.image(colour[here], alpha if alpha is None else alpha[here]),
                       (left / wide, top / high, right / wide, bottom / high))

    def _sprite(self, p):
        """Frames of the given shape, as sharp as the screen."""
        self.light(p.base)
        self._boxes(p.base)  # if it stays as it is, nothing has told them yet
        box = next((b[p.name] for b in self.boxes.values() if p.name in b), None)
        if not box:
            raise Mistake(f'{p.where}: the model has no Hotspot("{p.name}", ...) to tell where the sprite is')
        left, top, right, bottom = region = self._frame(p.size, list(map(float, box)))
        wide, high, here = right - left, bottom - top, np.s_[top:bottom, left:right]
        (time, span), = [(k, v) for k, v in p.switches.items() if '..' in v]
        first, last = map(float, span.split('..'))
        times = [{time: first + (last - first) * i / max(1, p.frames - 1)} for i in range(p.frames)]
        before, edge = self.light(p.base)[here], soft_edge(high, wide)
        frames = []
        for now in times:
            new = self._render(p, self.quick, width=self.width, region=region, **now).picture[here]
            new = mood.lay(new, self.mood(p.base, here) if p.lamp or p.bare else self._mood_now(p, region, now), veiled=not p.lamp)
            if p.lamp:
                colour, alpha = light.paint(light.develop(before), light.develop(before + new * p.strength), spread=0 if p.bare else 4)
                frames.append((colour, alpha * soft_edge(high, wide, high // 12)))  # a glow reaches further than its box
            else:
                if p.frames > 1 and not p.bare:
                    new = light.level(new, before, edge < 1, wide / 12)
                frames.append((light.develop(new), edge))
        if p.frames > 1 and not (p.lamp or p.bare):  # a single one is moved by the game, such as a sliding door
            edge *= self._moves([colour for colour, _ in frames], self.seen(p.base)[here])
        frames = [light.image(*frame) for frame in frames]
        if p.bare and wide > self.width // 3:  # a large fire is soft: a quarter of the memory is enough
            frames = [frame.resize((wide // 2, high // 2), Image.Resampling.BOX) for frame in frames]
        return Painted(film_strip(frames), self._fractions(region), frames[len(frames) // 2])

    def _frame(self, shape, box):
        """Where a frame lies on the screen, in pixels: its box, grown to the frame's shape."""
        (wide, high), (x, y, right, bottom) = shape, (n * (self.width, self.height)[i % 2] for i, n in enumerate(box))
        scale = max((right - x) / wide, (bottom - y) / high)
        spans = []
        for middle, length, most in ((x + right) / 2, wide * scale, self.width), ((y + bottom) / 2, high * scale, self.height):
            length = min(-(-round(length) // GRID) * GRID, most)
            spans.append((min(max(0, round((middle - length / 2) / GRID) * GRID), most - length), length))
        (left, wide), (top, high) = spans
        return left, top, left + wide, top + high

    def _moves(self, frames, base):
        """1 where any frame differs from what the sprite lies on, else 0: what else changes there is then seen beside it."""
        grain = self.width / 640
        differs = np.any([np.abs(light.blur(frame - base, grain)).max(2) > 5 / 255 for frame in frames], axis=0)
        differs &= soft_edge(*differs.shape) == 1  # the renderer leaves the first row of a region darker
        return light.grow(differs, 4 * grain) if differs.any() else 1

    def _mood_now(self, p, region, now):
        """The mood of one frame."""
        far, asked = self._far(p.base)
        left, top, right, bottom = near = self._with_margin(region)
        far = far.copy()
        far[top:bottom, left:right] = self._render(p, far=True, width=self.width, region=near, **now).picture[top:bottom, left:right]
        return mood.of(far, asked, np.s_[region[1]:region[3], region[0]:region[2]])

    def _fractions(self, region):
        return tuple(n / (self.width, self.height)[i % 2] for i, n in enumerate(region))

    def _flat(self, p):
        picture = flat.draw(self.sheet.path, p.switches, p.language or 'english', bool(p.alone), self.sheet.zoom)
        if p.whole:
            return Painted(picture if np.asarray(picture)[..., 3].min() < 255 else picture.convert('RGB'))
        pixels = np.asarray(picture) / 255
        if p.alone:
            alpha = pixels[..., 3]
        else:
            before = flat.draw(self.sheet.path, p.base.switches, p.language or 'english', zoom=self.sheet.zoom)
            alpha = (np.abs(pixels - np.asarray(before) / 255).max(2) > 0).astype(float)
        left, top, right, bottom = light.extent(alpha)
        high, wide = alpha.shape
        here = np.s_[top:bottom, left:right]
        return Painted(light.image(pixels[here][..., :3], np.minimum(alpha, pixels[..., 3])[here]),
                       (left / wide, top / high, right / wide, bottom / high))

    # --- What comes out -------------------------------------------------------------------------

    def layout(self):
        """Every box of the screen: pictures as painted, then what the model measured."""
        names, lines = {p.name for p in self.sheet.pictures}, {}
        for p in self.sheet.pictures:
            if p.name not in self.wanted:
                box = self.hung.get(p.name)
            else:
                painted = self.paint(p)
                box = painted.box and ['%.5f' % n for n in painted.box]
                if box and p.frames > 1:
                    box = ['frames', *(str(whole // part) for whole, part in zip(painted.image.size, painted.frame.size)), *box]
                elif box:
                    box = ['shade'] * p.dims + box
            if box:
                lines[p.name] = box
        if self.sheet.flat:
            return lines | flat.boxes(self.sheet.path)
        if self.baked.get(BOXES) == self.stamps[BOXES]:
            return lines | {name: box for name, box in self.hung.items() if name not in names}
        return self._measured(self.hung.keys() - names) | lines

    def _measured(self, known):
        """Where the model's things stand: in the first state that has them, so most states need not be asked."""
        known = known | set(re.findall(r'\bHotspot\w*\("([^"]+)"', self.sheet.text))
        found = {}
        for p in self.sheet.pictures:
            if not p.item and not known <= found.keys():
                found = self._boxes(p) | found
        return found

    def _boxes(self, p):
        if p.name not in self.boxes:
            now = {name: value.split('..')[0] for name, value in p.switches.items() if '..' in value}
            self.boxes[p.name] = self._render(p, plain=True, glance=True, width=WIDTH // 10, **now).boxes
        return self.boxes[p.name]

    def save(self):
        for p in self.sheet.pictures:
            if p.name in self.wanted and not self.paint(p).hung:
                file = self.sheet.file(p)
                os.makedirs(os.path.dirname(file), exist_ok=True)
                image, quality = self.paint(p).image, 82
                if p.frames > 1:  # they pass quickly, and the fine steps of smoke would be half of the file
                    image, quality = light.stepped(image), 76
                image.save(file + '.new', 'WEBP', quality=quality, method=6, lossless=bool(p.pixels))
                os.replace(file + '.new', file)  # whoever is interrupted leaves no half a picture
        self.write()

    def write(self):
        """The boxes, and what everything was baked from."""
        lines = self.layout()
        stamps = {name: 'draft-' * (self.quick and name != BOXES) + stamp for name, stamp in self.stamps.items()}
        stamps = {name: stamps.get(name) or self.baked[name] for name in [BOXES, *(p.name for p in self.sheet.pictures)] if name in stamps | self.baked}
        os.makedirs(os.path.dirname(self.sheet.layout), exist_ok=True)
        with open(self.sheet.layout, 'w') as f:
            f.writelines(f'# from {stamp} {name}\n' for name, stamp in stamps.items())
            f.writelines(f'# {note}\n' for note in self.sheet.notes)
            f.writelines(f'{name} {" ".join(box)}\n' for name, box in lines.items())

    def look(self, pictures, outlined):
        """Each picture as the player sees it, laid on what it belongs on."""
        names = []
        for p in pictures:
            canvas = self._seen(p)
            if outlined:
                hud.lay_over(canvas)
                self._outline(canvas, self.layout())
            names.append(os.path.join(LOOK, p.name + '.png'))
            os.makedirs(os.path.dirname(names[-1]), exist_ok=True)
            canvas.convert('RGB').save(names[-1])
        return names

    def _seen(self, p):
        """A picture on what it belongs on."""
        return self._laid(self.paint(p), p)

    def _laid(self, painted, p):
        size = self.width, self.height
        if not painted.box:
            return painted.image.convert('RGBA').resize(size) if painted.hung else painted.image.convert('RGBA')
        canvas = self._seen(p.base).copy() if p.base else Image.new('RGBA', size, (70, 80, 90, 255))
        left, top, right, bottom = box = [round(n * size[i % 2]) for i, n in enumerate(painted.box)]
        piece = painted.frame.resize((right - left, bottom - top))
        if p.dims:
            canvas.paste(ImageChops.multiply(canvas.crop(box).convert('RGB'), ImageChops.invert(piece)), box)
        else:
            canvas.alpha_composite(piece.convert('RGBA'), (left, top))
        return canvas

    def _outline(self, canvas, boxes):
        pen = ImageDraw.Draw(canvas)
        for i, (name, box) in enumerate(boxes.items()):
            colour = ['#ff5050', '#50ff50', '#60a0ff', '#ffe040', '#ff60ff', '#40ffff'][i % 6]
            points = [float(n) * canvas.size[k % 2] for k, n in enumerate(box[{'frames': 3, 'polygon': 1, 'shade': 1}.get(box[0], 0):])]
            if box[0] == 'polygon':
                pen.polygon(points, outline=colour)
            else:
                pen.rectangle(points, outline=colour)
            pen.text((points[0] + 4, points[1] + 3), name, fill=colour)


def pixels(image):
    return np.asarray(image.convert('RGB'), np.float32) / 255


def film_strip(frames):
    """All frames in one picture, in rows as wide as fit into WIDEST pixels."""
    wide, high = frames[0].size
    across = min(len(frames), WIDEST // wide)
    strip = Image.new('RGBA', (across * wide, -(-len(frames) // across) * high))
    for i, frame in enumerate(frames):
        strip.paste(frame, (i % across * wide, i // across * high))
    return strip


def soft_edge(height, width, by=5):
    """Opaque, fading out at the border, so that a frame melts into its screen."""
    def side(n):
        return np.clip((np.minimum(np.arange(n), np.arange(n)[::-1]) + .5) / by, 0, 1)
    return np.minimum(side(height)[:, None], side(width))
