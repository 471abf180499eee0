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
  fine X Y Z  X Y Z  D            between these corners, where one stands near the rock, it is as fine as this
  beds H                          the rock lies in slanting beds about H high, and was blasted: flat faces, sharp edges, and stones at the foot of
                                  its walls (0: it does not). Its mesh tells textures where it is hollow, see _hollows
  vault C                         how far the roof of such rock is broken, beside its walls (0.6)
  joints H                        instead of beds: the rock was hewn into flat faces about H wide and, near by, smaller ones; calmer above,
                                  with stones at the foot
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
                shapes, settings = _read(path, text)
                f.write(_mesh(_surface(shapes, settings), .975 if settings['joints'] else .88 if settings['beds'] else 0))
            os.replace(written, out)
    return out


def _read(path, text):
    shapes, settings = [], {'floor': -99.0, 'rough': .45, 'grain': .14, 'seed': 1.0, 'beds': 0.0, 'vault': .6, 'joints': 0.0}
    for number, line in enumerate(text.split('\n'), 1):
        word, *rest = line.split('#')[0].split() or ['']
        try:
            points = [np.array([float(n) for n in part.split()]) for part in ' '.join(rest).split('|')]
        except ValueError:
            raise Mistake(f'{os.path.relpath(path, ROOT)}:{number}: numbers are expected after "{word}"') from None
        if word in settings:
            settings[word] = points[0][0]
        elif {'passage': 4, 'chamber': 6, 'room': 6, 'pit': 6, 'pillar': 3, 'fine': 7}.get(word) == len(points[0]):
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


def _blasted(d, p, near, grain, rough, seed, beds, vault):
    """Rock in beds, large ones and those within them. Where they would lie along a roof they tear it into flaps: there they stand upright."""
    roof = np.clip((np.gradient(d, grain, axis=0) - .3) / .35, 0, 1)
    total = np.zeros_like(d)
    for share, way, calm in ((1 - roof, (.26, 1, .20), 1), (roof, (.25, .2, 1), vault)):
        part = near & (share > 0)
        rock = d[part]
        for high, deep, lean in ((2.7, .45, .20), (.8, .36, .40)):
            rock = _blocks(rock, p[part], high * beds, calm * deep * rough, calm * lean, way, seed + 60 + 9 * high, .6 * grain)
        total[part] += share[part] * rock
    return np.where(near, total, d)


def _rubble(ground, p, wall, grain, seed, beds):
    """What fell from the walls lies at their foot."""
    near = (np.abs(ground) < 1.2 * beds) & (wall > -1.75 * beds)
    ground, p, wall = ground.copy(), p[near], wall[near] / beds
    heap = ground[near] + .5 * beds * np.clip(1 + wall / 1.6, 0, 1) ** 1.5 * (.7 + _noise(p, 2 * beds, seed + 8))
    stones = _blocks(heap, p, .34 * beds, .15 * beds, .5, (1, .1, .3), seed + 9, .6 * grain)
    ground[near] += np.clip(1.4 + .8 * wall, 0, 1) * (stones - ground[near])
    return ground


def _blocks(d, p, high, deep, lean, way, seed, seam):
    """Breaks a surface into beds about HIGH, and those into blocks. They stand out or are gone by DEEP; their faces LEAN."""
    table = np.random.default_rng(int(seed)).uniform(-1, 1, (6, 64, 64, 64)).astype(np.float32)
    up = np.array(way, float) / np.linalg.norm(way)
    along = np.cross((.45, 0, 1), up)
    along /= np.linalg.norm(along)
    q = (p @ np.stack([along, up, np.cross(along, up)], 1)).astype(np.float32) / (np.array((2.2, 1, 2.9), np.float32) * high)
    q[..., 1] += .30 * np.sin(q[..., 1] * 1.9) + .14 * np.sin(q[..., 1] * 4.3 + 1)  # some beds are thick
    bed = np.floor(q[..., 1]).astype(np.int32)
    rest = q[..., 1] - bed
    own, next_one = (_bed(d, q, b, high, deep, lean, table, seam) for b in (bed, bed + np.where(rest > .5, 1, -1)))
    return _seam(own, next_one, np.minimum(rest, 1 - rest) * high, seam)


def _bed(d, q, bed, high, deep, lean, table, seam):
    """One bed, as if there were no other: each place belongs to the nearest of the blocks strewn over it."""
    shift = table[:, bed & 63, 0, 0]
    u, v = q[..., 0] + 9 * shift[0], q[..., 2] + 9 * shift[1]
    column, row = np.floor(u).astype(np.int32), np.floor(v).astype(np.int32)
    far, far2 = np.full((2, *u.shape), 99, np.float32)
    face, face2 = np.zeros((2, *u.shape), np.float32)
    for i in (-1, 0, 1):
        for j in (-1, 0, 1):
            dice = table[:, bed & 63, column + i & 63, row + j & 63]
            x, z = u - column - i - .5 - .34 * dice[0], v - row - j - .5 - .34 * dice[1]
            to = x * x + z * z
            out = deep * (.5 * shift[2] + .6 * dice[2]) + lean * high * (dice[3] * x + dice[4] * z + .8 * dice[5] * (q[..., 1] - bed - .5))
            first, second = to < far, to < far2
            far2, face2 = np.where(first, far, np.where(second, to, far2)), np.where(first, face, np.where(second, out, face2))
            far, face = np.where(first, to, far), np.where(first, out, face)
    return _seam(d + face, d + face2, (np.sqrt(far2) - np.sqrt(far)) * high, seam)


def _seam(own, other, off, seam):
    """Two solids that meet OFF from here, with a sharp step where one stands out."""
    return np.maximum(np.minimum(own, off + seam), np.minimum(other, seam - off))


def _surface(shapes, settings):
    """Pieces of a mesh, each with the faces that are kept: the whole at its grain, then what is finer."""
    grain, floor = settings['grain'], settings['floor']
    fine, shapes = ([s for s in shapes if (s[0] == 'fine') == kind] for kind in (True, False))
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
    points, faces = _piece(shapes, settings, lo, hi, grain, [n for _, (n,) in fine])
    pieces = [(points, faces, np.ones(len(faces), bool))]
    for _, (n,) in fine:
        points, faces = _piece(shapes, settings, np.maximum(n[:3] - .4, lo), np.minimum(n[3:6] + .4, hi), n[6])
        pieces.append((points, faces, ((points > n[:3]) & (points < n[3:6])).all(1)[faces].any(1)))
    return pieces


def _piece(shapes, settings, lo, hi, grain, finer=()):
    floor, rough, seed, beds, joints = (settings[k] for k in ('floor', 'rough', 'seed', 'beds', 'joints'))
    size = np.ceil((hi - lo) / grain).astype(int)
    field = np.empty(size, np.float32)
    if joints:
        blocks = _jointed(lambda p: _hollow(shapes, p), lo, hi, grain, joints, floor, seed)
    for i in range(size[0]):  # slice by slice: a large cave would not fit into memory at once
        p = np.stack(np.meshgrid([lo[0] + i * grain], lo[1] + np.arange(size[1]) * grain,
                                 lo[2] + np.arange(size[2]) * grain, indexing='ij'), -1).astype(np.float32)[0]
        if joints:
            field[i] = blocks(p)
            continue
        d = _hollow(shapes, p)
        near = np.abs(d) < rough * 2 + .5
        wall = d.copy()
        if beds:
            d = _blasted(d, p, near, grain, rough, seed, beds, settings['vault'])
        else:
            d[near] += rough * _crags(p[near], seed)
        ground = floor + .05 * _noise(p, .9, seed + 7) - p[..., 1]
        if beds:
            ground = _rubble(ground, p, wall, grain, seed, beds)
        d = np.maximum(d, ground)
        for word, points in shapes:
            if word == 'pit':
                d = np.minimum(d, _distance(word, points, p) + rough * .3 * _crags(p, seed))
            elif word == 'pillar':
                (x, z, r), = points
                d = np.maximum(d, r - np.hypot(p[..., 0] - x, p[..., 2] - z) + rough * .6 * _crags(p, seed + 3))
        field[i] = d
    for n in finer:  # there it lies deeper, behind what is finer, so that no gap shows
        a, b = (np.maximum(np.ceil((end - lo) / grain).astype(int), 0) for end in (n[:3] + grain, n[3:6] - grain))
        field[a[0]:b[0], a[1]:b[1], a[2]:b[2]] -= .12
    return _skin(field, lo, grain, .95 if joints else .92 if beds else 0)


def _hollow(shapes, p):
    """How deep in the rock a place lies, before it is rough; negative in the air."""
    d = np.full(p.shape[:-1], 99.0, np.float32)
    for word, points in shapes:
        if word not in ('pit', 'pillar'):
            d = _join(d, _distance(word, points, p))
    return d


def _jointed(hollow, lo, hi, grain, joints, floor, seed):
    """Hewn rock: large faces. Near by one sees the smaller ones on them, and the stones at its foot."""
    def ground(p):
        return floor + .05 * _noise(p, .9, seed + 7) - p[..., 1]

    def large(at, dice):  # each touches the hollow, and leans a little; roofs are smoother
        d = hollow(at)
        way = np.stack([hollow(at + step) - d for step in .05 * np.eye(3, dtype=np.float32)], 1)
        way /= np.maximum(np.linalg.norm(way, axis=1, keepdims=True), 1e-6)
        calm = 1 - .75 * np.clip(way[:, 1], 0, 1)
        at = at - d[:, None] * way
        way += .20 * calm[:, None] * dice[:, :3]
        way /= np.linalg.norm(way, axis=1, keepdims=True)
        return way, (at * way).sum(1) + .16 * joints * calm * dice[:, 3] ** 3  # few stand far out

    def small(at, dice):  # what they add to the large ones
        much = np.clip(.7 + _noise(at, 1.1 * joints, seed + 9), .2, 1) * np.clip(1.7 + .5 * ground(at), .1, 1)
        way = .50 * much[:, None] * dice[:, :3]
        return way, (at * way).sum(1) + .06 * joints * much * dice[:, 3]

    def heap(p):
        foot = np.clip(1 + hollow(p) / (.34 * joints), 0, 1) ** 1.5
        return ground(p) + .24 * joints * foot * (.4 + .6 * _noise(p, .75 * joints, seed + 8))
    faces = _faces(large, lo, hi, joints, .45, seed + 60)
    near_by = grain < .05 * joints
    if near_by:
        pieces = _faces(small, lo, hi, .36 * joints, .8, seed + 63)
        stones = _blocks_left(heap, lo, hi, joints * np.array((.20, .12, .16)), seed + 62)

    def deep(p):
        d, low = np.clip(hollow(p), -.4 * joints, .4 * joints), ground(p)
        near, foot = np.abs(d) < .39 * joints, (np.abs(low) < .3 * joints) & (d > -.39 * joints)
        d[near] = np.clip(faces(p[near]), d[near] - .18, d[near] + .18)  # where hollows meet, no face goes far astray
        if near_by:
            wall = np.abs(d) < .2 * joints
            d[wall] += pieces(p[wall])
            low[foot] = np.maximum(low[foot], stones(p[foot]))
        return np.maximum(d, low)
    return deep


def _faces(flat, lo, hi, size, steep, seed):
    """Blocks of about this SIZE, each with one flat face: FLAT says for their middles which way it looks, and how far out it lies.
    What comes back tells how deep a place lies. Blocks that stand out end in slopes, more or less STEEP: a mesh would tear steps."""
    turn, middles, around = _strewn(lo, hi, size * np.array((1.3, .9, 1.1)), seed)
    dice = np.random.default_rng(int(seed) + 1).uniform(-1, 1, (len(middles), 4)).astype(np.float32)
    way, out = flat(middles @ np.linalg.inv(turn), dice)

    def deep(p):
        near, foremost = np.full(len(p), 99, np.float32), np.full(len(p), -99, np.float32)
        for i, off in around(p):
            near = np.minimum(near, off)
            foremost = np.maximum(foremost, (p * way[i]).sum(1) - out[i] - steep * size * off)
        return foremost + steep * size * near
    return deep


def _blocks_left(rock, lo, hi, size, seed):
    """Joints divide ROCK into blocks of about this SIZE, and each stays or is gone as a whole, by where its middle lies.
    What comes back tells how deep a place lies in those that stay."""
    turn, middles, around = _strewn(lo, hi, size, seed)
    stays = rock(middles @ np.linalg.inv(turn)) > 0

    def deep(p):
        near, block = np.full((2, len(p)), 9, np.float32), np.zeros((2, len(p)), int)
        for i, off in around(p):
            for k in (0, 1):
                closer = (off < near[k]) & (stays[i] == k)
                near[k], block[k] = np.where(closer, off, near[k]), np.where(closer, i, block[k])
        apart = np.linalg.norm((middles[block[0]] - middles[block[1]]) / size.astype(np.float32), axis=1)
        return (near[0] - near[1]) / 2 / np.maximum(apart, 1e-3)
    return deep


def _strewn(lo, hi, size, seed):
    """Blocks of about this SIZE: how space is turned and measured in them, their middles there, and for places those round them."""
    up = np.array((.26, 1, .20)) / np.linalg.norm((.26, 1, .20))
    along = np.cross((.45, 0, 1), up)
    along /= np.linalg.norm(along)
    turn = (np.stack([along, up, np.cross(along, up)], 1) / size).astype(np.float32)
    corners = np.array([[(lo, hi)[a][0], (lo, hi)[b][1], (lo, hi)[c][2]] for a in (0, 1) for b in (0, 1) for c in (0, 1)]) @ turn
    first = np.floor(corners.min(0)).astype(int) - 2
    count = np.ceil(corners.max(0)).astype(int) + 3 - first
    middles = np.stack(np.meshgrid(*map(np.arange, count), indexing='ij'), -1).reshape(-1, 3) + first + .5
    middles = (middles + np.random.default_rng(int(seed)).uniform(-.4, .4, middles.shape)).astype(np.float32)

    def around(p):
        q = p @ turn
        cell = np.clip(np.floor(q).astype(int) - first, 1, count - 2) @ (count[1] * count[2], count[2], 1)
        for step in np.ndindex(3, 3, 3):
            i = cell + (np.array(step) - 1) @ (count[1] * count[2], count[2], 1)
            off = q - middles[i]
            yield i, np.einsum('ij,ij->i', off, off)
    return turn, middles, around


def _skin(field, lo, grain, broken):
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
    if not broken:
        return _smooth(points, faces), faces
    points, faces = _whole(points, faces)
    return _hew(points, faces, broken), faces


def _whole(points, faces):
    """The largest piece: no stone hangs in the air."""
    piece = np.arange(len(points))
    while True:
        least = piece[faces].min(1)
        before = piece.copy()
        for i in range(3):
            np.minimum.at(piece, faces[:, i], least)
        piece = piece[piece]
        if (piece == before).all():
            break
    kept = piece == np.bincount(piece).argmax()
    return points[kept], (np.cumsum(kept) - 1)[faces[kept[faces[:, 0]]]]


def _smooth(points, faces):
    """Without the steps of the grid: towards the neighbours' middle and back again, so that nothing shrinks."""
    links = np.concatenate([faces[:, [0, 1]], faces[:, [1, 2]], faces[:, [2, 0]]])
    links = np.concatenate([links, links[:, ::-1]])
    count = np.maximum(np.bincount(links[:, 0], minlength=len(points)), 1)
    for by in (.6, -.62) * 2:
        middle = np.stack([np.bincount(links[:, 0], points[links[:, 1], i], len(points)) for i in range(3)], 1) / count[:, None]
        points = points + by * (middle - points)
    return points


def _mesh(pieces, sharp):
    """As POV-Ray text. Its normals keep half of the edge of each crag, and all of those of blasted rock."""
    parts, before = [], 0
    for points, faces, kept in pieces:
        across = np.cross(points[faces[:, 1]] - points[faces[:, 0]], points[faces[:, 2]] - points[faces[:, 0]])
        normals = np.zeros_like(points)
        for i in range(3):
            np.add.at(normals, faces[:, i], across)
        normals /= np.maximum(np.linalg.norm(normals, axis=1, keepdims=True), 1e-9)
        hollow = corners = normals[:0]
        if sharp:
            hollow = _hollows(points, faces, normals)
            corners = np.round(_agree(_flat(points, faces), faces, sharp)[kept] * 50).astype(np.int16)
        parts.append((points, faces[kept] + before, normals, hollow, corners))
        before += len(points)
    points, faces, normals, hollow, corners = map(np.concatenate, zip(*parts))
    rows = lambda array, form: ',\n'.join(map(form.__mod__, map(tuple, array.tolist())))
    more = turned = ''
    if sharp:
        normals, corners = np.unique(corners.reshape(-1, 3), axis=0, return_inverse=True)
        normals, corners = normals / 50, corners.reshape(-1, 3)
        more = f'uv_vectors {{ {len(points)}, {rows(hollow, "<%.2f,%.2f>")} }}\n'
        turned = f'\nnormal_indices {{ {len(faces)}, {rows(corners, "<%d,%d,%d>")} }}'
    return (f'mesh2 {{ vertex_vectors {{ {len(points)}, {rows(points, "<%.3f,%.3f,%.3f>")} }}\n'
            f'normal_vectors {{ {len(normals)}, {rows(normals, "<%.2f,%.2f,%.2f>")} }}\n{more}'
            f'face_indices {{ {len(faces)}, {rows(faces, "<%d,%d,%d>")} }}{turned} }}\n')


def _flat(points, faces):
    """Which way each face looks."""
    across = np.cross(points[faces[:, 1]] - points[faces[:, 0]], points[faces[:, 2]] - points[faces[:, 0]])
    return across / np.maximum(np.linalg.norm(across, axis=1, keepdims=True), 1e-9)


def _agree(flat, faces, limit):
    """For each corner of each face, which way those look around its point that look nearly the same way."""
    order = np.argsort(faces.ravel(), kind='stable')
    point, face = faces.ravel()[order], order // 3
    total = flat[face]
    for step in range(1, 8):
        a, b = flat[face[:-step]], flat[face[step:]]
        weight = np.maximum(np.einsum('ij,ij->i', a, b) - limit, 0) * (point[:-step] == point[step:]) / (1 - limit)
        total[:-step] += weight[:, None] * b
        total[step:] += weight[:, None] * a
    corners = np.empty_like(total)
    corners[order] = total / np.linalg.norm(total, axis=1, keepdims=True)
    return corners.reshape(-1, 3, 3)


def _hew(points, faces, limit):
    """Cuts a rounded mesh into flat faces that meet in edges: neighbours agree which way they look, then the points follow."""
    flat = _flat(points, faces)
    for _ in range(2):
        flat = _agree(flat, faces, limit).sum(1)
        flat /= np.linalg.norm(flat, axis=1, keepdims=True)
    count = np.maximum(np.bincount(faces.ravel(), minlength=len(points)), 1)[:, None]
    for _ in range(12):
        off = np.einsum('ik,ijk->ij', flat, points[faces].mean(1)[:, None] - points[faces])
        points = points + np.stack([np.bincount(faces.ravel(), (off * flat[:, i, None]).ravel(), len(points)) for i in range(3)], 1) / count
    return points


def _hollows(points, faces, normals):
    """How deep each point lies between its neighbours, near and further, 0 to 1: .5 is flat, 0 a crack, 1 an edge."""
    links = np.concatenate([faces[:, [0, 1]], faces[:, [1, 2]], faces[:, [2, 0]]])
    links = np.concatenate([links, links[:, ::-1]])
    count = np.maximum(np.bincount(links[:, 0], minlength=len(points)), 1)
    size = np.linalg.norm(points[links[:, 0]] - points[links[:, 1]], axis=1).mean()
    smooth, found = points, []
    for step in range(1, 25):
        smooth = np.stack([np.bincount(links[:, 0], smooth[links[:, 1], i], len(points)) for i in range(3)], 1) / count[:, None]
        if step in (2, 24):
            found.append(((points - smooth) * normals).sum(1) / size)
    return np.clip(.5 + np.stack(found, 1) * (1.1, .45), .01, .99)
