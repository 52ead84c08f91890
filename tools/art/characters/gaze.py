"""The eyes of large heads, with more light than small ones have room for."""
from geo import *


# The values for large eyes. Adults have no entry, because their eyes are small everywhere.
# depth: the dark part of the iris; under: lashes below; heavy: how much the upper lid hangs;
# round: the lower lid is drawn completely; cheek: how far a smile pushes up the lower lid
LARGE = {
    'eyes-01': dict(w=59, hu=32, hl=28, rx=24, ry=34, lash=10, cy=6),
    'eyes-02': dict(w=66, hu=27, hl=18, yi=6, yo=-13, slant=-6, rx=21, ry=29, icy=-3, lash=11, wing=15, wy=-13, cx=51, cy=5, pupil='slit', glow='rim'),
    'eyes-03': dict(w=57, hu=24, hl=26, yi=-3, yo=9, slant=11, rx=21.5, ry=28, lash=7.5, wing=7, wy=7, cx=51, cy=8, pupil='wide', glow='pool', depth=0.2),
    'eyes-04': dict(w=70, hu=16, hl=14, yo=-8, flat=0.5, rx=17.5, ry=21, lash=8.5, wing=14, cx=51, cy=5, pupil='small', glow='rim', depth=0.3),
    'eyes-05': dict(w=63, hu=35, hl=34, rx=28.5, ry=39, lash=8, cy=8, glow='pool', round=1),
    'eyes-06': dict(w=60, hu=7, hl=25, yi=2, yo=3, rx=22, ry=27, lash=8, cx=52, cy=6, pupil='wide', glow='pool', depth=0.3, heavy=1, crease=0),
    'eyes-07': dict(w=66, hu=25, hl=17, yi=6, yo=-13, slant=-6, rx=18.5, ry=25, icy=-3, lash=11.5, cx=49, cy=4, pupil='small', glow='ring'),
    'eyes-08': dict(w=70, hu=23, hl=16, rx=20.5, ry=25.5, lash=10.5, wing=16, wy=-9, cx=51, cy=5, glow='ring', under=3),
    'eyes-12': dict(w=62, hu=25, hl=27, rx=25.5, ry=34, lash=8.5, cy=5, pupil='wide', glow='ring', under=2, heavy=0.5, crease=0),
    'eyes-13': dict(w=60, hu=34, hl=24, yi=8, yo=-12, slant=-5, rx=23, ry=37, lash=9, cy=6, pupil='slit'),
    'eyes-14': dict(w=42, hu=23, hl=22, rx=18.5, ry=24.5, lash=7.5, wing=2, cx=52, cy=9, pupil='wide', glow='rim', depth=0.5, round=1),
    'eyes-15': dict(w=65, hu=18, hl=22, yi=-3, yo=9, slant=7, rx=21, ry=26, lash=9.5, wing=9, wy=4, cx=52, cy=6, glow='pool', depth=0.3, heavy=0.6, crease=0),
    'eyes-16': dict(w=51, hu=34, hl=30, rx=21.5, ry=37, lash=8.5, cx=48, cy=6, pupil='small', round=1),
    'eyes-17': dict(w=64, hu=18, hl=15, rx=19.5, ry=22.5, lash=6.5, wing=8, wy=-5, cx=50, cy=6, glow='rim', depth=0.5),
    'eyes-18': dict(w=62, hu=27, hl=12, yi=15, yo=13, smiles=1, rx=22.5, ry=27, lash=10, cx=51, cy=1, pupil='wide', glow='pool', cheek=9),
    'eyes-19': dict(w=58, hu=25, hl=27, yo=1, rx=25, ry=31, lash=14.5, wing=10, wy=-4, cx=50, cy=7, pupil='wide', glow='pool', depth=0.25, under=3),
}
PUPILS = dict(round=(0.4, 0.4), slit=(0.33, 0.54), small=(0.29, 0.29), wide=(0.5, 0.47))  # in relation to the iris


def glow(kind, x, y, rx, ry):
    """the light in the iris"""
    if kind == 'ring':  # round the pupil
        return ell(x, y, rx * 0.66, ry * 0.64).difference(ell(x, y, rx * 0.53, ry * 0.52))
    if kind == 'rim':  # along the lower edge
        return ell(x, y, rx * 0.84, ry * 0.88).difference(ell(x, y - ry * 0.16, rx * 0.86, ry * 0.86))
    if kind == 'pool':  # lies below
        return ell(x, y + ry * 0.56, rx * 0.56, ry * 0.25)
    ends = [(x + math.sin(t) * rx * 0.78, y + math.cos(t) * ry * 0.82) for t in (-1.15, -0.75, -0.36, 0, 0.36, 0.75, 1.15)]
    return U([ribbon([(x, y), end], [0.5, rx * 0.13], caps='') for end in ends])


def lash(p, up):
    """the upper lashes: thin at the nose, thick above the outer corner, where they end in a curve and a few single lashes"""
    L, (ox, oy) = p['lash'], up[-1]
    wing = [(ox + p['wing'] * 0.55, oy + p['wy'] * 0.35), (ox + p['wing'] * 1.1, oy + p['wy'])]
    g = ribbon(mv(resample(up + wing, 2), 0, -L * 0.18), [0.8, L * 0.2, L * 0.42, L * 0.68, L * 0.9, L * 1.04, L * 0.92, 0.5], caps='')
    lashes = []
    single = ((0.97, 0.9), (0.86, 1), (0.75, 0.8))[: max(1, p['lashes'])]
    for at, length in () if p['slant'] > 3 else single:  # drooping eyes have no single lashes
        x, y = up[int(len(up) * at) - 1]
        k = length * (5 + L * 0.55)
        lashes.append(ribbon([(x - 2, y - 1), (x + k * 0.7, y - k * 0.35 - 1), (x + k * 1.15, y - k * 0.95 - 2)], [L * 0.6, L * 0.42, 0.3], caps=''))
    return U(g, lashes)


def define(a, gid, p, up, lo):
    """colors that both eyes share"""
    top, low = min(y for _, y in up), max(y for _, y in lo)
    iris = p['icy'] - p['ry']
    a.run(gid + 'w', top, top + (low - top) * 0.6, (0, 'eyeWhiteShade', 1), (0.35, 'eyeWhiteShade', 1), (1, 'eyeWhite', 1))
    a.run(gid, iris, iris + 2 * p['ry'], (p.get('depth', 0.08), 'eyeDark', 1), (0.42 + p.get('depth', 0) * 0.3, 'eye', 1), (0.76, 'eyeLight', 1), (0.96, 'eyeGlow', 1))
    a.run(gid + 'g', p['icy'] - p['ry'] * 0.4, p['icy'] + p['ry'] * 0.8, (0, 'eyeLight', 0.1), (0.5, 'eyeLight', 0.7), (1, 'eyeGlow', 1))
    end = max(up[0][1], up[-1][1] + max(0, p['wy']))
    a.run(gid + 'l', top, max(end, top + 16), (0.35, 'lash', 1), (1, 'lashEnd', 1))


def eye(p, side, gid, a, lids):
    """side=1 is the right of the picture; the other eye is mirrored, except for the light"""
    up, lo = lids
    cx = p['cx'] * side
    T = lambda g: mv(g if side > 0 else mir(g), cx, 0)
    opened = poly(up + lo[1:-1])
    ix, iy, rx, ry = -1 + p['aside'] * side, p['icy'], p['rx'], p['ry']
    whole = ell(ix, iy, rx, ry)
    iris = whole.intersection(opened)
    L = p['lash']

    heavy = p.get('heavy', 0)
    if heavy:
        fold = mv(up, 0, -L * 0.5 - 6 * heavy)
        a.fill(T(ribbon(fold, [0.5, 9 + 7 * heavy, 12 + 9 * heavy, 10 + 7 * heavy, 0.5], caps='')), '{skinShade}', 0.8)
        a.fill(T(ribbon(mv(up, 1, -L - 12 * heavy), [0.3, 2.2, 2.8, 2.4, 0.3], caps='')), '{skinLine}', 0.85)
    else:
        a.fill(T(ribbon(mv(up[int(len(up) * 0.2) :], 1, -L * 0.85), [0.5, 6, 8, 7, 0.5], caps='')), '{skinShade}', 0.75)
    a.fill(T(opened), 'url(#%sw)' % gid)
    a.fill(T(iris), '{eyeDark}')
    a.fill(T(sc(whole, 0.88, 0.92, o=(ix, iy)).intersection(opened)), 'url(#%s)' % gid)
    kind = p.get('glow', 'rays')
    a.fill(T(glow(kind, ix, iy, rx, ry).intersection(iris)), 'url(#%sg)' % gid)
    u, v = PUPILS[p.get('pupil', 'round')]
    a.fill(T(ell(ix, iy - ry * 0.06, rx * u, ry * v).intersection(opened)), '{eyeDark}')
    # the lid's shadow
    a.fill(T(iris.difference(mv(opened, 0, 4 + ry * 0.3))), '{eyeDark}', 0.5)
    n = len(lo)
    a.fill(T(ribbon(lo, [0.4, 2, 2, 2, 0.4], caps='')), '{skinLine}', 0.8)
    drawn = 0.92 if p['smiles'] or p.get('round') else 0.5
    a.fill(T(ribbon(lo[int(n * 0.04) : int(n * drawn)], [2.6, 2.6, 0.4], caps='')), '{lashEnd}')
    for at in (0.1, 0.2, 0.3)[: p.get('under', 0)] if not p['smiles'] else ():
        x, y = lo[int(n * at)]
        a.fill(T(ribbon([(x, y - 1), (x + 4.5, y + 7)], [2.6, 0.4], caps='')), '{lashEnd}')
    a.fill(T(lash(p, up)), 'url(#%sl)' % gid)
    if p['crease']:
        m = len(up)
        c = mv(up[int(m * 0.3) : int(m * 0.95)], 2, -L * 1.05 - 4)
        a.fill(T(U([ribbon(mv(c, 0, -6 * k), [0.3, 2 - 0.3 * k, 2.2 - 0.4 * k, 0.3], caps='') for k in range(p['crease'])])), '{skinLine}')
    lights(p, cx + ix * side, T(opened.buffer(1.5)), a)


# Positions and sizes in relation to half the iris, and rotation.
LIGHTS = dict(
    round=((-0.34, -0.42, 0.36, 0.27, -18), (0.42, 0.44, 0.16, 0.13, 0)),
    star=((-0.34, -0.42, 0.38, 0.29, -18), (0.44, 0.38, 0.19, 0.15, 0), (-0.4, 0.42, 0.1, 0.08, 0)),
    sharp=((-0.36, -0.34, 0.3, 0.25, -22), (0.42, 0.44, 0.14, 0.12, 0)),
    double=((-0.32, -0.42, 0.34, 0.26, -18), (-0.62, 0.04, 0.12, 0.1, 0), (0.42, 0.42, 0.17, 0.14, 0)),
)


def lights(p, x, opened, a):
    """highlights, from the upper left on both eyes"""
    rx, ry = p['rx'], p['ry']
    lid = (2 - p['hu'] * 0.9) / ry  # the lid covers only a small part of them
    spots = U([mv(ell(u * rx, p['icy'] + max(v, lid + h * 0.8) * ry, w * rx, h * ry, turn), x, 0) for u, v, w, h, turn in LIGHTS[p['hi']]])
    a.fill(spots.intersection(opened), '#ffffff')
