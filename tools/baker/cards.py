"""Draws the light bulb's cards: pieces of the real game on paper, with what matters pointed at."""
import math, os, re, subprocess, sys
from PIL import Image, ImageDraw, ImageFilter
from .sources import ASSETS, ROOT

WIDTH, HEIGHT = 1296, 790
FIELD = (50, 46, WIDTH - 50, HEIGHT - 126)  # for the panels; the button lies below
PAPER, EDGE, MARK = (226, 214, 188), (58, 44, 30), (232, 116, 24)


class Views:
    def __init__(self, folder, screens, script, twin):
        self.screens = screens  # view: the screen it shows
        os.makedirs(folder)
        copy = os.path.join(folder, 'views.play')
        with open(copy, 'w') as f:
            f.write(('set cb on\n' if twin else '') + script)
        subprocess.run([os.path.join(ROOT, 'build/playthrough'), copy, '--shots', folder, '--size', '1920x1200'], cwd=ROOT, check=True)
        self.folder = folder

    def picture(self, name):
        """A view, or an asset after an @."""
        file = os.path.join(ASSETS, name[1:] + '.webp') if name[0] == '@' else os.path.join(self.folder, name + '.png')
        with Image.open(file) as picture:
            return picture.convert('RGBA')

    def box(self, view, thing):
        """Where a thing stands on the screen that a view shows."""
        screen = self.screens[view]
        with open(os.path.join(ASSETS, f'layout/scene{screen}.txt')) as f:
            for line in f:
                name, *place = line.split()
                if name in (thing, f'scene{screen}_{thing}'):
                    return [float(n) for n in place[-4:]]
        sys.exit(f'scene{screen} has no {thing}')


def card(views, panels):
    made = Image.new('RGBA', (WIDTH, HEIGHT))
    ImageDraw.Draw(made).rounded_rectangle((0, 0, WIDTH - 1, HEIGHT - 1), 34, PAPER, EDGE, 9)
    pieces = [panel(views, p.split()) for p in panels]
    for piece, (x, y, width, height) in zip(pieces, arranged([p.width / p.height for p in pieces])):
        piece = piece.resize((round(width), round(height)), Image.LANCZOS)
        shade = Image.new('RGBA', made.size)
        shade.paste((40, 26, 12, 150), (round(x) + 4, round(y) + 8), piece.getchannel('A'))
        made.alpha_composite(shade.filter(ImageFilter.GaussianBlur(9)))
        made.alpha_composite(piece, (round(x), round(y)))
    return made


def arranged(shapes):
    """Boxes for pictures of these shapes (width by height): side by side or one below another, whichever makes them larger."""
    gap, (left, top, right, bottom) = 34, FIELD
    wide, high, gaps = right - left, bottom - top, gap * (len(shapes) - 1)
    height = min(high, (wide - gaps) / sum(shapes))
    width = min(wide, (high - gaps) / sum(1 / s for s in shapes))
    x, y = (left + right) / 2, (top + bottom) / 2
    if height * height * sum(shapes) >= width * width * sum(1 / s for s in shapes):
        x -= (height * sum(shapes) + gaps) / 2
        for shape in shapes:
            yield x, y - height / 2, height * shape, height
            x += height * shape + gap
    else:
        y -= (width * sum(1 / s for s in shapes) + gaps) / 2
        for shape in shapes:
            yield x - width / 2, y, width, width / shape
            y += width / shape + gap


def panel(views, words):
    """VIEW [LEFT TOP RIGHT BOTTOM] [turned] MARK ...; all places are fractions of the whole view, or names of things on it.
    Marks: o THING ..., a ring (or o LEFT,TOP,RIGHT,BOTTOM); line PLACE PLACE ... and way PLACE PLACE ..., which goes from a dot to an arrow."""
    name = words.pop(0)
    picture = views.picture(name)
    width, height = picture.size
    cut = [0, 0, 1, 1]
    if words and re.match(r'[\d.]+$', words[0]):
        cut, words = [float(w) for w in words[:4]], words[4:]
    turned = 'turned' in words

    def place(word):
        if ',' in word:
            x, y = map(float, word.split(','))
        else:
            l, t, r, b = views.box(name, word)
            x, y = (l + r) / 2, (t + b) / 2
        return x * width, y * height

    thick = round(max(width * (cut[2] - cut[0]), height * (cut[3] - cut[1])) / 60)
    draw = ImageDraw.Draw(picture)
    for kind, places in re.findall(r'\b(o|line|way)((?: (?!o |line |way )\S+)+)', ' '.join(w for w in words if w != 'turned')):
        places = places.split()
        if kind == 'o':
            for thing in places:
                l, t, r, b = map(float, thing.split(',')) if ',' in thing else views.box(name, thing)
                ring(draw, (l * width - thick, t * height - thick, r * width + thick, b * height + thick), thick)
        else:
            path = [place(p) for p in places]
            stroke(draw, path, thick, kind == 'way')
    picture = picture.crop((round(cut[0] * width), round(cut[1] * height), round(cut[2] * width), round(cut[3] * height)))
    return picture.rotate(180) if turned else picture


def ring(draw, box, thick):
    for colour, more in ((EDGE, 3), (MARK, 0)):
        draw.rounded_rectangle([box[0] - more, box[1] - more, box[2] + more, box[3] + more], (box[3] - box[1]) / 3, None, colour, thick + 2 * more)


def stroke(draw, path, thick, arrow):
    for colour, more in ((EDGE, 4), (MARK, 0)):
        draw.line(path, colour, thick + 2 * more, 'curve')
        for x, y in path:
            r = thick / 2 + more
            draw.ellipse((x - r, y - r, x + r, y + r), colour)
        if arrow:
            (x, y), r = path[0], 1.1 * thick + more  # where it begins
            draw.ellipse((x - r, y - r, x + r, y + r), colour)
            (ax, ay), (bx, by) = path[-2:]
            way, size = math.atan2(by - ay, bx - ax), 2.3 * thick + 2 * more
            draw.polygon([(bx + size * math.cos(way + a), by + size * math.sin(way + a)) for a in (0, 2.3, -2.3)], colour)
