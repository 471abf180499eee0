"""Flat drawings: SVG with switches and words, made into pixels by librsvg."""
import configparser, hashlib, io, os, re, struct, subprocess, threading, zlib
import xml.etree.ElementTree as ET
from PIL import Image
from .sources import ROOT, Mistake, drawing, words_file

CACHE = os.path.join(ROOT, 'art', '.work', 'drawings')
making = threading.Lock()
SVG = 'http://www.w3.org/2000/svg'
ET.register_namespace('', SVG)
ET.register_namespace('xlink', 'http://www.w3.org/1999/xlink')


def draw(path, switches=None, language='english', only=False, zoom=1):
    """An RGBA picture of a drawing. A switch shows (1) or hides (0) the element of that id;
    with `only`, nothing else is drawn than the elements that are switched on."""
    try:
        root = ET.fromstring(drawing(path))
    except ET.ParseError as e:
        raise Mistake(f'{path}:{e.position[0]}: {e}') from None
    switches = {k: float(v) for k, v in (switches or {}).items()}
    words = Words(path, language)
    seen = {e.get('id') for e in root.iter()}
    for name in switches.keys() - seen - {'ColorBlind'}:
        raise Mistake(f'{path}: nothing has the id "{name}"')
    if only:
        _keep(root, {k for k, v in switches.items() if v})
    for element, letters in list(_with_letters(root)):
        name = element.get('id')
        if name in switches:
            element.set('display', 'inline' if switches[name] else 'none')
        if element.tag == f'{{{SVG}}}text':
            words.fill(element, letters)
    return _pixels(root, zoom)


def _pixels(root, zoom=1):
    png = subprocess.run(['rsvg-convert', '--zoom', str(zoom)], check=True, input=ET.tostring(root), capture_output=True).stdout
    return Image.open(io.BytesIO(png)).convert('RGBA')


def _with_letters(element, above={}):
    """Every element, and what it or those above it say of its letters."""
    letters = above | {k: element.get(k) for k in ('font-family', 'font-weight', 'font-size', 'letter-spacing') if element.get(k)}
    yield element, letters
    for child in element:
        yield from _with_letters(child, letters)


def picture_file(path, language):
    """The drawing as a PNG for POV-Ray, made when its text is new."""
    with open(__file__, 'rb') as recipe:
        text = drawing(path).encode() + recipe.read()
    if os.path.exists(words_file(path)):
        with open(words_file(path), 'rb') as f:
            text += f.read() + language.encode()
    out = os.path.join(CACHE, f'{os.path.basename(path)}-{hashlib.sha256(text).hexdigest()[:16]}.png')
    with making:
        if not os.path.exists(out):
            os.makedirs(CACHE, exist_ok=True)
            with open(f'{out}.{os.getpid()}', 'wb') as f:
                f.write(_unpacked_png(draw(path, language=language)))
            os.replace(f'{out}.{os.getpid()}', out)
    return out


def _unpacked_png(picture):
    """Every rendering reads its drawings anew, so they are neither filtered nor packed, which Pillow cannot be told."""
    pixels, row = picture.tobytes(), 4 * picture.width
    chunks = [b'IHDR' + struct.pack('>2I5B', *picture.size, 8, 6, 0, 0, 0),
              b'IDAT' + zlib.compress(b''.join(b'\0' + pixels[at:at + row] for at in range(0, len(pixels), row)), 0), b'IEND']
    return b'\x89PNG\r\n\x1a\n' + b''.join(struct.pack('>I', len(c) - 4) + c + struct.pack('>I', zlib.crc32(c)) for c in chunks)


def boxes(path):
    """The rectangles with a data-box="NAME", as fractions of the page: where the game puts words and takes touches."""
    root = ET.parse(path).getroot()
    left, top, width, height = map(float, root.get('viewBox').split()) if root.get('viewBox') else (
        0, 0, float(root.get('width')), float(root.get('height')))
    found = {}
    for element in root.iter():
        if element.get('data-box'):
            x, y, wide, high = (float(element.get(k, 0)) for k in ('x', 'y', 'width', 'height'))
            found[element.get('data-box')] = ['%.5f' % n for n in ((x - left) / width, (y - top) / height,
                                                                   (x + wide - left) / width, (y + high - top) / height)]
    return found


def _keep(element, names):
    """Hides all but the elements of these names and what holds or serves them."""
    if element.get('id') in names or element.tag in (f'{{{SVG}}}defs', f'{{{SVG}}}style'):
        return True
    kept = [_keep(child, names) for child in element]
    if not any(kept) and element.tag != f'{{{SVG}}}svg':
        element.set('display', 'none')
    return any(kept)


class Words:
    """The words beside a drawing: NAME.words has a section for each text and a line for each language."""

    def __init__(self, path, language):
        self.path, self.language = words_file(path), language
        self.texts = configparser.ConfigParser(interpolation=None)
        self.texts.read(self.path, encoding='utf-8')

    def fill(self, element, letters):
        """Puts the words in place of {name}. Lines become lines; data-wrap breaks them after so many letters,
        data-fit makes the letters smaller when the text is wider than so many pixels, data-gap sets words
        this many spaces apart, data-letters="ab xy" draws x for a and y for b, where a hand has them clearer."""
        if not element.text or '{' not in element.text:
            return
        text = re.sub(r'\{(\w+)\}', self.find, element.text)
        lines = text.split('\n')
        if element.get('data-wrap'):
            lines = [part for line in lines for part in wrap(line, float(element.get('data-wrap')))]
        if element.get('data-gap'):
            lines = [line.replace(' ', '\u00a0' * int(element.get('data-gap'))) for line in lines]
        if element.get('data-letters'):
            lines = [line.translate(str.maketrans(*element.get('data-letters').split())) for line in lines]
        if element.get('data-fit'):
            scale = min(1, float(element.get('data-fit')) / max(breadth(line, letters) for line in lines))
            for size in letters.keys() & {'font-size', 'letter-spacing'}:
                element.set(size, str(float(letters[size]) * scale))
        if len(lines) == 1:
            element.text = lines[0]
            return
        element.text, drop = '', 0
        for line in lines:
            if line:
                span = ET.SubElement(element, f'{{{SVG}}}tspan', x=element.get('x', '0'), dy=f'{drop}em')
                span.text, drop = line, 1.35
            else:
                drop += .8  # less than a line between paragraphs

    def find(self, match):
        try:
            return self.texts[match[1]][self.language]
        except KeyError:
            raise Mistake(f'{self.path}: no {self.language} words for [{match[1]}]') from None


def breadth(line, letters):
    """In pixels, as it is drawn."""
    high = 2 * float(letters['font-size'])
    page = ET.Element(f'{{{SVG}}}svg', width=str(high * (len(line) + 1)), height=str(high))
    ET.SubElement(page, f'{{{SVG}}}text', letters, x=str(high / 2), y=str(high * .7)).text = line
    left, _, right, _ = _pixels(page).getbbox() or (0, 0, 1, 0)
    return right - left


def width(text):
    """Roughly, in letter heights."""
    return sum(1 if c >= '\u2e80' else .62 if c.isupper() else .55 if '\u0400' < c < '\u0500' else .5 for c in text)


def wrap(line, limit):
    """Breaks a line between words, or anywhere between Chinese and Japanese signs."""
    out = ['']
    for part in re.findall(r'[\u2e80-\uffff][、。，！？」）：]?|[^ \u2e80-\uffff]+ *| +', line):
        if width(out[-1] + part.rstrip()) > limit / 2 and out[-1]:
            out.append('')
        out[-1] += part
    return [line.rstrip() for line in out]
