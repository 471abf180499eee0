"""Runs POV-Ray on a model in a given state."""
import fcntl, os, re, subprocess, tempfile, time
from contextlib import contextmanager
import numpy as np
from PIL import Image
from . import cave, fire, flat, light
from .sources import SHELVES, Mistake, find, included, materials, read

WIDTH, HEIGHT = 1920, 1200
PLACES = os.cpu_count() or 4  # renderings at the same time on this machine, whoever asked for them
SPARE = 2                                    # more for quick looks, so that they need not wait for the long ones

# Reading a model means millions of small pieces of memory: fetched in one go they cost less time
MEMORY = {'GLIBC_TUNABLES': ':'.join(f'glibc.malloc.{how}' for how in (
    'arena_max=1', 'top_pad=67108864', 'trim_threshold=2000000000', 'mmap_threshold=1000000000', 'hugetlb=1'))}


class Rendering:
    """What came out: linear light (or an RGBA image, or distances), where the model's things stand, what it asks of
    the baker, and the processor's time."""
    def __init__(self, picture, lines, seconds):
        self.picture, self.seconds = picture, seconds
        self.boxes = {name: words for name, words in lines.items() if name[0] != '@'}
        self.asked = {name: words for name, words in lines.items() if name[0] == '@'}


def render(sheet, picture, quick=False, plain=False, glance=False, width=WIDTH, region=None, clear=False, far=False, hurried=False, **switches):
    """Renders the state of a picture.

    plain: only to see where something differs, so without reflected light and its noise.
    glance: with hard shadows, to see where to look closer.
    region: left, top, right, bottom in pixels; the rest stays black.
    clear: on nothing, as an RGBA image.
    far: how far everything is, in metres.
    hurried: somebody waits to look at it.
    """
    height = round(width * HEIGHT / WIDTH)
    see_through = clear or bool(picture.item)
    if picture.item:
        width, height = (3 * n for n in picture.size)
    state = {**picture.switches, **switches}
    lines = ['#version 3.7;', f'#declare Alone = "{"-" if far else picture.lamp if not plain else ""}";', f'#declare Far = {int(far)};',
             f'#declare Language = "{picture.language or "english"}";', f'#declare Plain = {int(plain)};', f'#declare Glance = {int(glance)};',
             f'#declare Bare = {int(picture.bare)};']
    lines += [f'#declare {k} = {v};' for k, v in state.items()]
    if picture.item:
        lines += [f'#include "{sheet.frame}"', f'#include "{os.path.basename(sheet.path)}"',
                  f'ItemPicture(Item_{picture.item}, Turn_{picture.item})']
    else:
        lines.append('global_settings { adc_bailout .03 }')  # no rays for reflections that nobody sees
        lines.append(f'#include "{os.path.basename(sheet.path)}"')
    with tempfile.TemporaryDirectory(prefix='bake-') as folder:
        _materials(sheet, picture, folder)
        with open(os.path.join(folder, 'main.pov'), 'w') as f:
            f.write('\n'.join(lines) + '\n')
        if far:  # without lamps, all that is seen is mist
            out, options = 'out.png', ['+FN16', 'Grayscale_Output=true', 'File_Gamma=1.0', '-A']
        elif see_through:
            out, options = 'out.png', ['+FN', '+UA']
        else:
            out, options = 'out.hdr', ['+FH']
        if not far:
            options += ['+Q8', '-A'] if plain else ['-A'] if quick else ['+A0.2', '+AM1', '+R2', '-J']
        if region:
            left, top, right, bottom = region
            options += [f'+SC{left + 1}', f'+SR{top + 1}', f'+EC{right}', f'+ER{bottom}']
        command = ['povray', f'+WT{4 if hurried else idle()}', '+Imain.pov', '+O' + out, '-D',
                   f'+W{width}', f'+H{height}', f'+L{os.path.dirname(sheet.path)}', *('+L' + os.path.join(sheet.art, s) for s in SHELVES), *options]
        with _place(PLACES + SPARE * hurried):
            for _ in range(6):
                run = subprocess.run(command, cwd=folder, env=os.environ | MEMORY, capture_output=True, text=True, errors='replace')
                if not run.returncode or 'timed out' not in run.stderr.lower():  # else the machine was too busy
                    break
        result = os.path.join(folder, out)
        if run.returncode or not os.path.exists(result):
            raise Mistake(f'{picture.where}: {picture.name}: {_complaint(run.stderr, sheet)}')
        if far:
            pixels = -8 * np.log(np.maximum(1 - np.asarray(Image.open(result)) / np.float32(65535), 1e-4))
        else:
            pixels = Image.open(result).convert('RGBA') if see_through else light.read_hdr(result)
        seconds = sum(map(float, re.findall(r'with ([\d.]+) CPU-seconds', run.stderr)))
        return Rendering(pixels, _lines(os.path.join(folder, 'boxes.txt')), seconds)


def idle():
    """Processors with nothing to do, at most four: whoever paints a single picture need not wait for one of them."""
    return max(1, min(4, PLACES - int(os.getloadavg()[0])))


@contextmanager
def _place(places):
    """Waits for a place in the queue that all bakers on this machine share. It is free again when its holder ends, however."""
    while True:
        for i in range(places):
            file = os.path.join(tempfile.gettempdir(), f'bake-place-{i}')
            if not os.path.exists(file):
                open(file, 'a').close()
            with open(file) as place:
                try:
                    fcntl.flock(place, fcntl.LOCK_EX | fcntl.LOCK_NB)
                except BlockingIOError:
                    continue
                yield
                return
        time.sleep(.1)


def _materials(sheet, picture, folder):
    """What the model is made of beside text, where POV-Ray finds it: NAME.svg.png, NAME.cave.inc and NAME.fire.df3."""
    for name, path in materials(sheet.model.strings, sheet.art):
        if name.endswith('.cave'):
            os.symlink(cave.mesh_file(path), os.path.join(folder, name + '.inc'))
        elif name.endswith('.fire'):
            os.symlink(fire.heat_file(path), os.path.join(folder, name + '.df3'))
        else:
            os.symlink(flat.picture_file(path, picture.language or 'english'), os.path.join(folder, name + '.png'))


def _complaint(log, sheet):
    """File, line and reason out of POV-Ray's long log, and which names there have two owners."""
    found = re.search(r"File '([^']+)' line (\d+): (Parse Error.*?)(?:\n\s*\n|Fatal error|$)", log, re.S)
    if not found:
        return log.strip()[-600:]
    path, number = find(os.path.basename(found[1]), sheet.art), int(found[2])
    taken = _taken(sheet, read(path).splitlines()[number - 1]) if path else []
    return '\n  '.join([f'{os.path.relpath(path or found[1])}:{number}: {" ".join(found[3].split())}', *taken])


def _taken(sheet, line):
    """Names of a line that more than one file declares. Switches, which stand behind an #ifndef, are meant to be."""
    files = {sheet.path: sheet.text, **included(sheet.text, sheet.art)}
    for name in dict.fromkeys(re.findall(r'[A-Za-z]\w+', line.split('//')[0])):
        owners = [f'{os.path.relpath(path)}:{at}' for path, text in files.items() for at, other in enumerate(text.splitlines(), 1)
                  if re.match(rf'(?!.*#ifndef).*#(declare|macro)\s+{name}\b', other)]
        if len({owner.split(':')[0] for owner in owners}) > 1:
            yield f'the name {name} is taken: {", ".join(owners)}'


def _lines(path):
    """The lines that the model wrote: NAME and numbers (perhaps a word between them)."""
    if not os.path.exists(path):
        return {}
    with open(path) as f:
        return {line.split()[0]: line.split()[1:] for line in f if line.strip()}
