"""What there is to bake: the tables in art/, and what each of them depends on."""
import hashlib, os, re
from copy import copy
from dataclasses import dataclass, field

ROOT = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))
ART = os.path.join(ROOT, 'art')
ASSETS = os.path.join(ROOT, 'assets')
SHELVES = [os.path.join(ART, d) for d in ('', 'kit', 'kit/items', 'places', 'screens', 'films', 'ui')]
LANGUAGES = 'english french russian german chinese spanish portuguese italian japanese'.split()
RECIPE = '3'  # raise it when the baker itself paints differently: everything is then baked anew

DRAFT = 'only a draft'


class Mistake(Exception):
    """Something an artist has to mend; its text names the file and line."""


@dataclass
class Picture:
    """One row of a table: a picture and how it comes about."""
    name: str
    where: str                                    # file:line, for messages
    base: 'Picture' = None                        # the picture that this one is laid on
    switches: dict = field(default_factory=dict)  # the state of the model
    lamp: str = ''                                # only this lamp's light
    strength: float = 1
    bare: bool = False                            # without the place around it
    unlit: bool = False                           # it is out in its base
    frames: int = 0                               # of a sprite sheet
    size: tuple = None                            # of a frame, or of an item, on a screen 1280 wide
    item: str = ''                                # a thing that one can carry, on nothing
    alone: bool = False                           # flat pictures: only what the switches show
    language: str = ''
    pixels: tuple = None                          # as an old computer shows it: so many pixels, few colours
    hole: dict = field(default_factory=dict)      # transparent where these switches make a difference

    @property
    def whole(self):
        return not (self.base or self.item or self.alone)

    @property
    def dims(self):
        """Whether it is what a lamp takes away when it goes out. Else a lamp adds light."""
        return bool(self.lamp) and not (self.unlit or self.bare or self.frames)


class Sheet:
    """A file of art/ that begins with a table of pictures."""

    def __init__(self, path, text, table, line):
        self.path, self.name = path, os.path.splitext(os.path.basename(path))[0]
        self.flat = path.endswith('.svg')
        self.zoom = 1.5 if re.search(r'<svg[^>]* width="1280"', text) else 1  # as sharp as the screens
        self.folder = 'scenes'
        self.text = text
        self.pictures = []
        self.notes = re.findall(r'^ *# *(.+)', table, re.M)  # for whoever reads the layout file
        for number, row in enumerate(table.split('\n'), line):
            row = re.split(r'\s#|//', ' ' + row)[0].split()
            if row and row[0] == 'folder':
                self.folder = row[1]
            elif row:
                self._row(row, f'{os.path.relpath(path, ROOT)}:{number}')

    def _row(self, words, where):
        name = words.pop(0)
        twin = 'twin' in words
        languages = LANGUAGES if name.endswith('*') else ['']
        for language in languages:
            picture = self._picture(name.rstrip('*') + language, [w for w in words if w != 'twin'], where)
            picture.language = language
            self.pictures.append(picture)
        if twin:
            self._row([name + '_cb'] + [w for w in words if w != 'twin'] + ['ColorBlind=1'], where)

    def _picture(self, name, words, where):
        p, words = Picture(name, where), iter(words)
        try:
            for word in words:
                if word == 'on':
                    base = next(words)
                    p.base = next((q for q in self.pictures if q.name == base), None)
                    if not p.base:
                        raise Mistake(f'{where}: {name} lies on {base}, which no row above makes')
                    p.switches = dict(p.base.switches)
                elif word == 'lamp':
                    p.lamp = next(words)
                elif word[0] == '*':
                    p.strength = float(word[1:])
                elif word == 'sprite':
                    p.frames = int(next(words))
                elif re.fullmatch(r'\d+x\d+', word):
                    p.size = tuple(map(int, word.split('x')))
                elif word == 'item':
                    p.item, p.size = os.path.basename(name).replace('item_', '', 1), p.size or (256, 256)
                elif word == 'pixels':
                    p.pixels = tuple(map(int, next(words).split('x')))
                elif word == 'bare':
                    p.bare = True
                elif word == 'unlit':
                    p.unlit = True
                elif word == 'alone':
                    p.alone = True
                elif word == 'hole':
                    p.hole = dict([next(words).split('=', 1)])
                elif '=' in word:
                    key, value = word.split('=', 1)
                    p.switches[key] = value
                else:
                    raise Mistake(f'{where}: what does "{word}" mean?')
        except (StopIteration, ValueError):
            raise Mistake(f'{where}: "{word}" needs a value that fits') from None
        if p.frames and not p.size:
            raise Mistake(f'{where}: a sprite needs the size of a frame, like 236x253')
        return p

    def files(self):
        return [os.path.join(ASSETS, self.folder, p.name + '.webp') for p in self.pictures]

    @property
    def layout(self):
        return os.path.join(ASSETS, 'layout', self.name + '.txt')

    def stamp(self):
        """A hash of all that the pictures depend on: this file and what it really uses of others."""
        return hashlib.sha256((RECIPE + used_text(self)).encode()).hexdigest()[:16]

    def baked(self):
        """The stamp that it was baked from, if it was, and the boxes."""
        try:
            with open(self.layout) as f:
                first, *lines = f.read().splitlines()
        except (OSError, ValueError):
            return '', {}
        return first.split()[-1], {line.split()[0]: line.split()[1:] for line in lines if line[0] != '#'}

    def lacks_only_boxes(self):
        """Whether all that is new are hotspots, so that the pictures may stay: without their lines the stamp is the old one."""
        baked, boxes = self.baked()
        before = copy(self)
        before.text = re.sub(r'(?m)^Hotspot\w*\("([^"]+)".*\n', lambda line: line[0] if line[1] in boxes else '', self.text)
        return before.text != self.text and before.stamp() == baked

    def stale(self, drafted=True):
        """Why it has to be baked, if it has. A draft may count as baked."""
        baked, _ = self.baked()
        if not baked:
            return 'not baked yet'
        if baked.removeprefix('draft-') != self.stamp():
            return 'older than its sources'
        if drafted and baked.startswith('draft-'):
            return DRAFT
        missing = [f for f in self.files() if not os.path.exists(f)]
        return missing and f'{os.path.relpath(missing[0], ROOT)} is missing'


def sheets():
    """All files of art/ that have a table, by name."""
    found = {}
    for folder, _, names in os.walk(ART):
        for name in sorted(names):
            if name.endswith(('.pov', '.inc', '.svg')):
                path = os.path.join(folder, name)
                with open(path, encoding='utf-8') as f:
                    text = f.read()
                table = re.search(r'(?:/\*|<!--) bake\b(.*?)(?:\*/|-->)', text, re.S)
                if table:
                    sheet = Sheet(path, text, table[1], text.count('\n', 0, table.start(1)) + 1)
                    if sheet.name in found:
                        raise Mistake(f'{path}: there is another table called {sheet.name}: {found[sheet.name].path}')
                    found[sheet.name] = sheet
    return found


def code(text):
    """Without comments."""
    return re.sub(r'/\*.*?\*/|//[^\n]*', '', text, flags=re.S)


def settled(text):
    """Without its includes: where a definition stands does not matter."""
    return re.sub(r'(?m)^#include "[^"]+".*\n?', '', text)


def find(name):
    return next((p for p in (os.path.join(d, name) for d in SHELVES) if os.path.exists(p)), None)


def included(text, seen=None):
    """The texts of all files of ours that a text includes, each once."""
    seen = {} if seen is None else seen
    for name in re.findall(r'#include\s+"([^"]+)"', text):
        path = find(name)
        if path and path not in seen:
            with open(path, encoding='utf-8') as f:
                seen[path] = f.read()
            included(seen[path], seen)
    return seen


def materials(text):
    """Drawings (.svg) and hollows in rock (.cave) that a model names, and where they are."""
    for name in sorted(set(re.findall(r'"([^"\s]+\.(?:svg|cave))"', code(text)))):
        path = find(name)
        if not path:
            raise Mistake(f'there is no "{name}" in art/')
        yield name, path


def used_text(sheet):
    """The sheet's text, plus those definitions of included files that it reaches.

    A shared file grows all day; what a picture does not use must not make it stale. A definition is
    what begins with #macro or #declare in the first column, and ends before the next line that begins there.
    """
    defined, loose = {}, []
    for text in included(sheet.text).values():
        for chunk in re.split(r'\n(?=[^\s})])(?!#end|#else)', settled(code(text))):
            name = re.match(r'#(?:macro|declare)\s+(\w+)', chunk)
            (defined.setdefault(name[1], []) if name else loose).append(' '.join(chunk.split()))
    reached, todo = {}, [sheet.text] + loose
    while todo:
        for word in set(re.findall(r'\w+', todo.pop())) & defined.keys() - reached.keys():
            reached[word] = '\n'.join(defined[word])
            todo.append(reached[word])
    text = '\n'.join([settled(sheet.text)] + sorted(filter(None, loose)) + [reached[w] for w in sorted(reached)])
    for _, path in materials(text):
        for file in (path, words_file(path)):
            if os.path.exists(file):
                with open(file, encoding='utf-8') as f:
                    text += f.read()
    if sheet.flat and os.path.exists(words_file(sheet.path)):
        with open(words_file(sheet.path), encoding='utf-8') as f:
            text += f.read()
    return text


def words_file(svg):
    return svg[:-4] + '.words'
