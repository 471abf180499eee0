"""Storyboards: which pictures stand at what distance before a moving eye, and when. Needs nothing but Python."""
import hashlib, os, re
from bisect import bisect_left
from functools import lru_cache
from .sources import ART, ASSETS, ROOT, Mistake, Sheet, find

RECIPE = '2'    # raise it when films come out differently: all are then baked anew
OVERSCAN = 1.2  # renderings are this much wider than the frame: room for the eye to move


class Moving:
    """A value over a shot's time: "2", "0..5" from its begin to its end, or "0@1,5@3" with gentle starts and stops."""

    def __init__(self, text, length):
        if '..' in text:
            first, last = map(float, text.split('..'))
            self.times, self.values, self.gentle = [0, length], [first, last], False
        else:
            keys = [key.partition('@')[::2] for key in text.split(',')]
            self.times, self.values, self.gentle = [float(t or 0) for _, t in keys], [float(v) for v, _ in keys], True

    def __call__(self, time):
        i = max(0, min(bisect_left(self.times, time) - 1, len(self.times) - 2))
        if len(self.times) == 1:
            return self.values[0]
        part = min(1, max(0, (time - self.times[i]) / max(1e-9, self.times[i + 1] - self.times[i])))
        part = part * part * (3 - 2 * part) if self.gentle else part
        return self.values[i] + (self.values[i + 1] - self.values[i]) * part


class Line:
    """One line of a shot: a name, and values that may move. What is not said has its default."""

    def __init__(self, words, length, where, defaults):
        self.name, self.values = words[0], {k: Moving(str(v), length) for k, v in defaults.items()}
        for word in words[1:]:
            key, _, value = word.partition('=')
            if key not in defaults:
                raise Mistake(f'{where}: {self.name} has no "{key}"')
            try:
                self.values[key] = Moving(value, length)
            except ValueError:
                raise Mistake(f'{where}: what does "{word}" mean?') from None

    def at(self, time):
        return {key: value(time) for key, value in self.values.items()}


EYE = dict(x=0, y=0, z=0, turn=0, shake=0, pace=0, pulse=0, light=1, show=1)
LAYER = dict(far=10, away=0, x=0, y=0, turn=0, wide=OVERSCAN, light=1, show=1, flicker=0, soft=0, round=0, reach=0, sweep=1, moment=0, hold=0, cycle=0, worn=0)
FLAKES = dict(count=600, far=14, size=1, wind=0, fall=0, ahead=0, red=.85, green=.9, blue=1, show=1)


class Shot:
    def __init__(self, name, start, end):
        self.name, self.start, self.end = name, start, end
        self.eye, self.layers = None, []


class Film:
    """A storyboard, read."""

    def __init__(self, path):
        self.path, self.name = path, os.path.splitext(os.path.basename(path))[0]
        self.file = os.path.join(ASSETS, 'videos/cinematics', self.name + '.mp4')
        self.length, self.sound, self.pictures, self.shots = 0, None, {}, []
        with open(path, encoding='utf-8') as f:
            self.text = f.read()
        for number, line in enumerate(self.text.splitlines(), 1):
            words = re.split(r'(?:^|\s)#', line)[0].split()
            if words:
                self._line(words, f'{os.path.relpath(path, ROOT)}:{number}')

    def _line(self, words, where):
        try:
            if words[0][0] == '[':
                self.shots.append(Shot(words[0][1:], float(words[1]), float(words[2].rstrip(']'))))
                self.shots[-1].eye = Line(['eye'], 1, where, EYE)
            elif words[0] == 'length':
                self.length = float(words[1])
            elif words[0] == 'sound':
                self.sound = os.path.join(ASSETS, words[1])
            elif words[0] == 'picture':
                self.pictures[words[1]] = Source(words[1], words[2:], where)
            else:
                self._layer(words, where)
        except (IndexError, ValueError):
            raise Mistake(f'{where}: cannot read "{" ".join(words)}"') from None

    def _layer(self, words, where):
        shot = self.shots[-1]
        length = shot.end - shot.start
        if words[0] == 'eye':
            shot.eye = Line(words, length, where, EYE)
        elif words[0] == 'flakes':
            shot.layers.append(Line(words, length, where, FLAKES))
        elif words[0] in self.pictures:
            shot.layers.append(Line(words, length, where, LAYER))
        else:
            raise Mistake(f'{where}: there is no picture "{words[0]}"')

    def stamp(self):
        """A hash of all that the film depends on."""
        whole = hashlib.sha256((RECIPE + self.text).encode())
        for source in self.pictures.values():
            whole.update(source.stamp().encode())
        if self.sound:
            with open(self.sound, 'rb') as f:
                whole.update(f.read())
        return whole.hexdigest()[:16]


class Source:
    """A picture that layers show: a model in some state (`cut`: on nothing; `glow`: what is dark is not there), or a drawing.

    It may move: `Turn=0..1 moments=9` are nine pictures.
    """

    def __init__(self, name, words, where):
        self.name, self.cut, self.glow = name, 'cut' in words, 'glow' in words
        self.moments = next((int(w[8:]) for w in words if w.startswith('moments=')), 1)
        path = find(words[0])
        if not path:
            raise Mistake(f'{where}: there is no "{words[0]}" in art/')
        with open(path, encoding='utf-8') as f:
            row = ' '.join([name] + [w for w in words[1:] if w not in ('cut', 'glow') and not w.startswith('moments=')])
            self.sheet = Sheet(path, f.read(), row, int(where.split(':')[1]))
        self.picture = self.sheet.pictures[0]

    def switches(self, moment):
        """The state of the model at one of its moments."""
        def value(text):
            first, _, last = text.partition('..')
            return str(float(first) + (float(last) - float(first)) * moment / (self.moments - 1)) if last else text
        return {name: value(text) for name, text in self.picture.switches.items()}

    @lru_cache(None)
    def stamp(self):
        state = f'{self.cut}{"glow" * self.glow}{self.picture.switches}{self.sheet.stamp(self.picture)}'
        return hashlib.sha256(state.encode()).hexdigest()[:16]


def films():
    folder = os.path.join(ART, 'films')
    return {film.name: film for film in (Film(os.path.join(folder, n)) for n in sorted(os.listdir(folder)) if n.endswith('.film'))}
