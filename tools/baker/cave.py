"""Rock: hollows described in a few lines (NAME.cave) become a mesh for POV-Ray.

A line is a word and numbers, in metres; | separates points:
  passage X Y Z R | X Y Z R ...   a tunnel through these points, R wide around them
  chamber X Y Z  RX RY RZ         a round hall
  room X Y Z  X Y Z               a hewn hall between two corners
  pillar X Z R                    rock that was left standing
  floor Y                         trodden ground; no hollow goes below it (a line "pit" does)
  pit X Y Z  X Y Z                a hewn hall that may lie below the floor
  rough D                         how far the rock bulges (0.45)
  grain D                         size of the mesh (0.14); small grains cost time
  beds H                          the rock lies in beds about H high, broken into blocks (0: it does not)
  seed N
"""
import hashlib, os, threading
import numpy as np
from .sources import ROOT, Mistake

CACHE = os.path.join(ROOT, 'art', '.work', 'rock')
making = threading.Lock()


def mesh_file(path):
    """The mesh of a .cave file, made when its text is new."""
    with open(path, encoding='utf-8') as f, open(__file__, 'rb') as recipe:
        text = f.read()
        key = hashlib.sha256(text.encode() + recipe.read()).hexdigest()[:16]
    out = os.path.join(CACHE, f'{os.path.basename(path)}-{key}.inc')
    with making:
        if not os.path.exists(out):
            os.makedirs(CACHE, exist_ok=True)
            written = f'{out}.{os.getpid()}'
            with open(written, 'w') as f:
                f.write(_mesh(*_surface(*_read(path, text))))
            os.replace(written, out)
    return out


def _read(path, text):
    shapes, settings = [], {'floor': -99.0, 'rough': .45, 'grain': .14, 'seed': 1.0, 'beds': 0.0}
    for number, line in enumerate(text.split('\n'), 1):
        word, *rest = line.split('#')[0].split() or ['']
        try:
            points = [np.array([float(n) for n in part.split()]) for part in ' '.join(rest).split('|')]
        except ValueError:
            raise Mistake(f'{os.path.relpath(path, ROOT)}:{number}: numbers are expected after "{word}"') from None
        if word in settings:
            settings[word] = points[0][0]
        elif {'passage': 4, 'chamber': 6, 'room': 6, 'pit': 6, 'pillar': 3}.get(word) == len(points[0]):
            shapes.append((word, points))
        elif word:
            raise Mistake(f'{os.path.relpath(path, ROOT)}:{number}: what does "{line.strip()}" mean?')
    return shapes, settings


def _distance(word, points, p):
    """How far a place is outside of a hollow; negative inside."""
    if word == 'passage':
        best = np.full(p.shape[:-1], 99.0, np.float32)
        for a, b in zip(points, points[1:]):
            along = b[:3] - a[:3]
            t = np.clip(((p - a[:3]) @ along) / (along @ along), 0, 1)
            gap = np.linalg.norm(p - a[:3] - t[..., None] * along, axis=-1)
            best = np.minimum(best, gap - (a[3] + t * (b[3] - a[3])))
        return best
    (n,) = points
    if word == 'chamber':
        k = np.linalg.norm((p - n[:3]) / n[3:], axis=-1)
        return (k - 1) * n[3:].min()
    lo, hi = np.minimum(n[:3], n[3:]), np.maximum(n[:3], n[3:])
    q = np.abs(p - (lo + hi) / 2) - (hi - lo) / 2 + .3
    return np.linalg.norm(np.maximum(q, 0), axis=-1) + np.minimum(q.max(-1), 0) - .3


def _join(a, b, soft=.5):
    """The smaller of both, with a rounded seam."""
    h = np.clip(.5 + .5 * (b - a) / soft, 0, 1)
    return b * (1 - h) + a * h - soft * h * (1 - h)


def _noise(p, size, seed):
    """Smooth random hills of about this size, -1 to 1."""
    table = np.random.default_rng(int(seed)).uniform(-1, 1, (32, 32, 32)).astype(np.float32)
    q = p / size
    cell = np.floor(q).astype(np.int32)
    f = (q - cell).astype(np.float32)
    f = f * f * (3 - 2 * f)
    total = 0
    for corner in range(8):
        c = np.array([corner & 1, corner >> 1 & 1, corner >> 2])
        weight = np.where(c, f, 1 - f).prod(-1)
        i = (cell + c) & 31
        total = total + weight * table[i[..., 0], i[..., 1], i[..., 2]]
    return total


def _crags(p, seed):
    """Broken faces that meet in edges, on bulges. Never steeper than the mesh can follow, or it tears into flaps;
    finer detail is the texture's."""
    big, middle = _noise(p, 2.1, seed), _noise(p, .9, seed + 1)
    dice = np.random.default_rng(int(seed) + 40)
    faces = -1
    for size in (2.3, 1.9, 1.5, 1.2, 1.0):
        way = dice.normal(size=3) * (1, 1.3, 1)
        at = p @ (way / np.linalg.norm(way)).astype(np.float32) / size + .45 * big + .12 * middle + dice.uniform()
        faces = np.maximum(faces, (4 * np.abs(at - np.floor(at) - .5) - 1) * size / 2.3)
    return .75 * big + .25 * middle + .9 * (faces - .45)


def _blocks(p, high, seed):
    """How far the blocks stand out whose beds lie one on the other, gently folded."""
    table = np.random.default_rng(int(seed) + 60).uniform(-1, 1, (32, 32, 32)).astype(np.float32)
    bed = np.floor(p[..., 1] / high + .5 * _noise(p, 6 * high, seed + 5)).astype(np.int32)
    shift = 9 * table[bed & 31, 0, 0]
    across = np.floor((p[..., 0] * .8 + p[..., 2] * .6) / (2.1 * high) + shift).astype(np.int32)
    along = np.floor((p[..., 2] * .8 - p[..., 0] * .6) / (2.7 * high) - shift).astype(np.int32)
    return .5 * table[bed & 31, 1, 1] + .5 * table[bed & 31, across & 31, along & 31]


def _surface(shapes, settings):
    grain, floor, rough, seed, beds = (settings[k] for k in ('grain', 'floor', 'rough', 'seed', 'beds'))
    ends = []
    for word, points in shapes:
        for n in points:
            if word == 'passage':
                ends += [n[:3] - n[3], n[:3] + n[3]]
            elif word == 'chamber':
                ends += [n[:3] - n[3:], n[:3] + n[3:]]
            elif word != 'pillar':
                ends += [n[:3], n[3:]]
    lo, hi = np.min(ends, 0) - 1.2, np.max(ends, 0) + 1.2
    if not any(word == 'pit' for word, _ in shapes):
        lo[1] = max(lo[1], floor - .4)
    size = np.ceil((hi - lo) / grain).astype(int)
    field = np.empty(size, np.float32)
    for i in range(size[0]):  # slice by slice: a large cave would not fit into memory at once
        p = np.stack(np.meshgrid([lo[0] + i * grain], lo[1] + np.arange(size[1]) * grain,
                                 lo[2] + np.arange(size[2]) * grain, indexing='ij'), -1).astype(np.float32)[0]
        d = np.full(p.shape[:-1], 99.0, np.float32)
        for word, points in shapes:
            if word not in ('pit', 'pillar'):
                d = _join(d, _distance(word, points, p))
        near = np.abs(d) < rough * 2 + .5
        crags = _crags(p[near], seed)
        d[near] += rough * (.4 * crags + _blocks(p[near], beds, seed) if beds else crags)
        ground = floor + .05 * _noise(p, .9, seed + 7) - p[..., 1]
        d = np.maximum(d, ground)
        for word, points in shapes:
            if word == 'pit':
                d = np.minimum(d, _distance(word, points, p) + rough * .3 * _crags(p, seed))
            elif word == 'pillar':
                (x, z, r), = points
                d = np.maximum(d, r - np.hypot(p[..., 0] - x, p[..., 2] - z) + rough * .6 * _crags(p, seed + 3))
        field[i] = d
    return _skin(field, lo, grain)


def _skin(field, lo, grain):
    """Surface nets: one point in each cell that the surface cuts, one face across each edge that it cuts."""
    air = field < 0
    cells = np.array(field.shape) - 1
    corner = [np.s_[a:a + cells[0], b:b + cells[1], c:c + cells[2]] for a in (0, 1) for b in (0, 1) for c in (0, 1)]
    filled = sum(air[c].astype(np.int8) for c in corner)
    at = np.argwhere((filled > 0) & (filled < 8))
    index = np.full(cells, -1, np.int32)
    index[tuple(at.T)] = np.arange(len(at))
    offsets = np.array([(a, b, c) for a in (0, 1) for b in (0, 1) for c in (0, 1)])
    value = np.stack([field[tuple((at + o).T)] for o in offsets], 1)
    total, count = np.zeros((len(at), 3)), np.zeros(len(at))
    for i in range(8):
        for axis in (4, 2, 1):
            if not i & axis:
                a, b = value[:, i], value[:, i | axis]
                cut = (a < 0) != (b < 0)
                t = np.where(cut, a / np.where(cut, a - b, 1), 0)
                total[cut] += (offsets[i] + t[:, None] * (offsets[i | axis] - offsets[i]))[cut]
                count += cut
    points = lo + grain * (at + total / count[:, None])
    faces = []
    for axis in range(3):
        u, v = [a for a in range(3) if a != axis]
        near, far = [slice(None)] * 3, [slice(None)] * 3
        near[axis], far[axis] = slice(0, -1), slice(1, None)
        edge = np.argwhere(air[tuple(near)] != air[tuple(far)])
        edge = edge[(edge[:, u] > 0) & (edge[:, v] > 0) & (edge[:, u] < cells[u]) & (edge[:, v] < cells[v])]
        ring = []
        for du, dv in ((0, 0), (1, 0), (1, 1), (0, 1)):
            cell = edge.copy()
            cell[:, u] -= du
            cell[:, v] -= dv
            ring.append(index[tuple(cell.T)])
        a, b, c, d = ring
        turned = air[tuple(edge.T)] == (axis == 1)  # so that all faces look into the hollow
        b, d = np.where(turned, b, d), np.where(turned, d, b)
        faces += [np.stack([a, b, c], 1), np.stack([a, c, d], 1)]
    faces = np.concatenate(faces)
    return _smooth(points, faces), faces


def _smooth(points, faces):
    """Without the steps of the grid: towards the neighbours' middle and back again, so that nothing shrinks."""
    links = np.concatenate([faces[:, [0, 1]], faces[:, [1, 2]], faces[:, [2, 0]]])
    links = np.concatenate([links, links[:, ::-1]])
    count = np.maximum(np.bincount(links[:, 0], minlength=len(points)), 1)
    for by in (.6, -.62) * 2:
        middle = np.stack([np.bincount(links[:, 0], points[links[:, 1], i], len(points)) for i in range(3)], 1) / count[:, None]
        points = points + by * (middle - points)
    return points


def _mesh(points, faces):
    """As POV-Ray text, with normals that keep half of the edge of each crag."""
    across = np.cross(points[faces[:, 1]] - points[faces[:, 0]], points[faces[:, 2]] - points[faces[:, 0]])
    normals = np.zeros_like(points)
    for i in range(3):
        np.add.at(normals, faces[:, i], across)
    normals /= np.maximum(np.linalg.norm(normals, axis=1, keepdims=True), 1e-9)
    rows = lambda array, form: ',\n'.join(map(form.__mod__, map(tuple, array.tolist())))
    return (f'mesh2 {{ vertex_vectors {{ {len(points)}, {rows(points, "<%.3f,%.3f,%.3f>")} }}\n'
            f'normal_vectors {{ {len(points)}, {rows(normals, "<%.2f,%.2f,%.2f>")} }}\n'
            f'face_indices {{ {len(faces)}, {rows(faces, "<%d,%d,%d>")} }} }}\n')
