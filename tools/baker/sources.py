"""What there is to bake: the tables in art/, and what each of them depends on."""
import hashlib, os, re, shutil, subprocess
from collections import Counter
from dataclasses import dataclass, field
from functools import cached_property
from .model import Model

ROOT = os.path.dirname(os.path.dirname(os.path.dirname(os.path.abspath(__file__))))
ART = os.path.join(ROOT, 'art')
ASSETS = os.path.join(ROOT, 'assets')
WAITING = os.path.join(ART, 'waiting.txt')
SHELVES = '', 'kit', 'kit/items', 'places', 'screens', 'films', 'ui'
with open(os.path.join(ROOT, 'src', 'memory', 'languages.h'), encoding='utf-8') as table:
    LANGUAGES = re.findall(r'\{"(\w+)"', table.read())
RECIPE = '4'  # raise it when the baker itself paints differently: everything is then baked anew

DRAFT, BOXES = 'only a draft', 'boxes'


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
    def row(self):
        """What its row says, beside switches."""
        moving = {k: v for k, v in self.switches.items() if '..' in v}
        return repr((self.lamp, self.strength, self.bare, self.unlit, self.frames, self.size, self.item, self.alone,
                     self.pixels, self.hole, moving))

    @property
    def whole(self):
        return not (self.base or self.item or self.alone)

    @property
    def dims(self):
        """Whether it is what a lamp takes away when it goes out. Else a lamp adds light."""
        return bool(self.lamp) and not (self.unlit or self.bare or self.frames)


class Sheet:
    """A file of art/ that begins with a table of pictures."""

    def __init__(self, path, text, table, line, art=ART):
        self.art, self.path, self.name = art, path, os.path.splitext(os.path.basename(path))[0]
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

    def file(self, p):
        return os.path.join(ASSETS, self.folder, p.name + '.webp')

    @property
    def layout(self):
        return os.path.join(ASSETS, 'layout', self.name + '.txt')

    @property
    def frame(self):
        """The light and the eye for a thing on nothing."""
        return 'carried.inc' if self.folder == 'items' else 'items.inc'

    @cached_property
    def model(self):
        frame = included(f'#include "{self.frame}"', self.art) if any(p.item for p in self.pictures) else {}
        return Model([self.text, *{**included(self.text, self.art), **frame}.values()])

    def used(self, p, **how):
        """The text that makes a picture."""
        switches = {k: None if '..' in v else float(v) for k, v in (p.switches | p.hole).items()}
        called = [f'Item_{p.item}', f'Turn_{p.item}', 'ItemPicture'] if p.item else []
        return self.model.used({'Bare': float(p.bare), **switches}, called, **how)

    def stamp(self, p):
        """A hash of all that a picture depends on."""
        if self.flat:
            text = re.sub(r'<!--.*?-->', '', self.text, flags=re.S) + repr(p.switches) + words_for(self.path, p.language)
        else:
            text = self.used(p)
            if p.frames:  # its place is a hotspot
                text += ''.join(re.findall(rf'.*\("{p.name}".*', self.text))
            if p.hole:
                text += self.model.used({k: float(v) for k, v in p.switches.items()})
            for _, path in materials(text, self.art):
                text += drawing(path) + words_for(path, p.language)
        if p.base:
            text += self.stamp(p.base)
        return shortened(RECIPE + p.row + text)

    def parts(self, p):
        """The same in pieces, each as often as it is there."""
        text = self.used(p)
        return Counter(text.split('\n') + [drawing(path) + words_for(path, p.language) for _, path in materials(text, self.art)])

    def words(self, p):
        """The words on all drawings in a picture."""
        return '\n'.join(words_for(path, p.language) for _, path in materials(self.used(p), self.art))

    def box_stamp(self):
        """A hash of all that decides where things stand."""
        return shortened(self.text if self.flat else self.model.used({}, hotspots=True))

    def whole_stamp(self):
        return shortened(''.join(map(self.stamp, self.pictures)) + self.box_stamp())

    def baked(self):
        """The stamps that its pictures were baked from, if they were, and the boxes."""
        try:
            lines = read(self.layout).splitlines()
        except OSError:
            return {}, {}
        stamps = dict(reversed(line.split()[2:]) for line in lines if line.startswith('# from '))
        return stamps, {line.split()[0]: line.split()[1:] for line in lines if line[0] != '#'}

    def stale(self, drafted=True):
        """What has to be baked, and why: pictures by name, and BOXES. A draft may count as baked."""
        stamps, _ = self.baked()
        found = {}
        for p in self.pictures:
            if p.name not in stamps or not os.path.exists(self.file(p)):
                found[p.name] = 'not baked yet'
            elif stamps[p.name].removeprefix('draft-') != self.stamp(p):
                found[p.name] = 'older than its sources'
            elif drafted and stamps[p.name].startswith('draft-'):
                found[p.name] = DRAFT
        if stamps.get(BOXES) != self.box_stamp():
            found[BOXES] = 'older than their sources'
        return found


def sheets(art=ART):
    """All files of art/ that have a table, by name."""
    found = {}
    for folder, within, names in os.walk(art):
        within[:] = [name for name in within if name[0] != '.']
        for name in sorted(names):
            if name.endswith(('.pov', '.inc', '.svg')) and (sheet := sheet_in(os.path.join(folder, name), art)):
                if sheet.name in found:
                    raise Mistake(f'{sheet.path}: there is another table called {sheet.name}: {found[sheet.name].path}')
                found[sheet.name] = sheet
    return found


def sheet_in(path, art=ART):
    text = drawing(path)
    table = re.search(r'(?:/\*|<!--) bake\b(.*?)(?:\*/|-->)', text, re.S)
    return Sheet(path, text, table[1], text.count('\n', 0, table.start(1)) + 1, art) if table else None


def waiting():
    """Sheets and films that wait for their painting, and the sources for which they may: the game still shows older ones."""
    return read_stamps(WAITING)


def put_off(stamps, known):
    """Of all that is known, these wait from now on."""
    stamps |= {name: stamp for name, stamp in waiting().items() if name not in known}
    write_stamps(WAITING, stamps)


def earlier(sheet):
    """A sheet as it was when what hangs in the game was painted; None when history does not tell."""
    stamps, _ = sheet.baked()
    for commit in git('log', '-6', '--format=%h', '--', sheet.layout).decode().split():
        old = at_commit(sheet, commit)
        if old and any(stamps.get(p.name) == old.stamp(p) for p in old.pictures):
            return old
    return None


def git(*words):
    return subprocess.run(['git', *words], cwd=ROOT, capture_output=True, check=words[0] == 'archive').stdout


def at_commit(sheet, commit):
    folder = os.path.join(ART, '.work', 'earlier', commit)
    if not os.path.exists(folder):
        mine = f'{folder}.{os.getpid()}'
        os.makedirs(mine)
        subprocess.run(['tar', '-x', '-C', mine], input=git('archive', commit, 'art'), check=True)
        try:
            os.rename(mine, folder)
        except OSError:
            shutil.rmtree(mine)  # another baker was faster
    path = os.path.join(folder, os.path.relpath(sheet.path, ROOT))
    return sheet_in(path, os.path.join(folder, 'art')) if os.path.exists(path) else None


def read(path):
    with open(path, encoding='utf-8') as f:
        return f.read()


def read_stamps(path):
    """Lines of NAME HASH: what each thing was made from."""
    return dict(line.split() for line in read(path).splitlines()) if os.path.exists(path) else {}


def write_stamps(path, stamps):
    with open(path, 'w', encoding='utf-8') as f:
        f.writelines(f'{name} {stamp}\n' for name, stamp in sorted(stamps.items()))


def shortened(text):
    return hashlib.sha256(text.encode()).hexdigest()[:16]


def find(name, art=ART):
    return next((p for p in (os.path.join(art, d, name) for d in SHELVES) if os.path.exists(p)), None)


def included(text, art=ART, seen=None):
    """The texts of all files of ours that a text includes, each once."""
    seen = {} if seen is None else seen
    for name in re.findall(r'#include\s+"([^"]+)"', text):
        path = find(name, art)
        if path and path not in seen:
            seen[path] = read(path)
            included(seen[path], art, seen)
    return seen


def materials(text, art=ART):
    """Drawings (.svg), hollows in rock (.cave) and flames (.fire) that a text names, and where they are."""
    for name in sorted(set(re.findall(r'"([^"\s]+\.(?:svg|cave|fire))"', text))):
        path = find(name, art)
        if not path:
            raise Mistake(f'there is no "{name}" in art/')
        yield name, path


def drawing(path):
    """Its text, with the numbers of doors that it shows: {Number_basement}, or the third digit of it, {Number_basement:3}."""
    def number(match):
        digits = known.get(match[1])
        if not digits:
            raise Mistake(f'{path}: places/numbers.inc has no {match[1]}')
        return digits[int(match[2]) - 1] if match[2] else digits
    text = read(path)
    if '{Number_' not in text:
        return text
    known = dict(re.findall(r'#declare (\w+) = "(\d+)"', read(os.path.join(path[:path.rindex('/art/')], 'art', 'places', 'numbers.inc'))))
    return re.sub(r'\{(Number_\w+)(?::(\d))?\}', number, text)


def words_file(svg):
    return svg[:-4] + '.words'


def words_for(svg, language):
    """The words beside a drawing, without those of other languages."""
    if not os.path.exists(words_file(svg)):
        return ''
    others = '|'.join(name for name in LANGUAGES if name != (language or 'english'))
    return re.sub(rf'(?m)^(?:{others})\s*=.*\n(?:[ \t]+.*\n)*', '', read(words_file(svg)) + '\n')
