"""Light of the elements: pieces for ui/fx."""
import sys, os, random

sys.dont_write_bytecode = True
from geo import *

C = {'flower': ('#FF5C9E', '#FFC4DC'), 'butterfly': ('#9B5BFF', '#E0CCFF'), 'wind': ('#19CDB0', '#BDFFF0'), 'moon': ('#4C9BFF', '#D6E8FF')}


def at(w, h, cx, cy):
    return dict(w=w, h=h, place=Place((cx, cy), tolerance=0.35), el=[], defs=[])


def p(S, g, **k):
    d = S['place'].path(g)
    if d:
        S['el'].append('<path d="%s" %s/>' % (d, ' '.join('%s="%s"' % (a.replace('_', '-'), v) for a, v in k.items())))


def line(S, g, c, w, o=1):
    p(S, g, fill='none', stroke=c, stroke_width=w, stroke_opacity=o, stroke_linecap='round', stroke_linejoin='round')


def lit(S, g, c, w=3.2, k=1.0, body=None):
    """a line of light in several layers, from wide and faint to thin and white"""
    if body is not None:
        p(S, g, fill=c[0], fill_opacity=body)
    for ww, o, q in ((w * 5.2, 0.16 * k, 0), (w * 2.6, 0.34 * k, 0), (w * 1.5, 0.8 * k, 1)):
        line(S, g, c[q], round(ww, 1), round(o, 2))
    line(S, g, '#FFFFFF', w * 0.75, 0.95 * k)


def radial(S, n, r, stops, x=0, y=0):
    S['defs'].append(
        '<radialGradient id="%s" gradientUnits="userSpaceOnUse" cx="%g" cy="%g" r="%g">%s</radialGradient>'
        % (n, *S['place'].point(x, y), r, ''.join('<stop offset="%g" stop-color="%s" stop-opacity="%g"/>' % s for s in stops))
    )


def disc(S, n, r, x=0, y=0):
    S['el'].append('<circle cx="%g" cy="%g" r="%g" fill="url(#%s)"/>' % (*S['place'].point(x, y), r, n))


def save(S, f):
    open(f, 'w').write(
        '<svg xmlns="http://www.w3.org/2000/svg" width="%d" height="%d" viewBox="0 0 %d %d"><defs>%s</defs>\n%s\n</svg>\n'
        % (S['w'], S['h'], S['w'], S['h'], ''.join(S['defs']), '\n'.join(S['el']))
    )


def star(x, y, r, k=0.16):
    return poly(
        [
            (x + math.cos(math.pi * i / 4) * r * (1 if i % 2 == 0 else k), y + math.sin(math.pi * i / 4) * r * (1 if i % 2 == 0 else k))
            for i in range(8)
        ]
    )


# ------------------------------------------------------------ signs of the elements, 640 x 640 round her head
def flower():
    c = C['flower']
    S = at(640, 640, 320, 320)
    radial(S, 'f', 250, ((0, c[1], 0.75), (0.55, c[0], 0.42), (1, c[0], 0)))
    disc(S, 'f', 250)
    pet = shape("0,-40! -60,-84 -82,-150 -54,-206 -14,-214! 0,-196! 14,-214! 54,-206 82,-150 60,-84")
    for i in range(5):
        lit(S, rot(mv(pet, 0, 0), 72 * i + 10, (0, 0)), c, 3.4, 1, 0.34)
    for i in range(5):
        for a in (-14, 0, 14):
            q = rot([(0, -60), (a * 0.9, -128 if a else -150)], 72 * i + 10, (0, 0))
            line(S, q, '#FFFFFF', 2.6, 0.8)
            p(S, ell(*q[1], 6, 6), fill='#FFE9A8')
        lit(S, rot(sc(pet, 0.3, 0.3, (0, -200)), 72 * i + 46, (0, 0)), c, 2, 0.8, 0.4)
    return S


def butterfly():
    c = C['butterfly']
    S = at(640, 640, 320, 320)
    radial(S, 'b', 270, ((0, c[1], 0.6), (0.5, c[0], 0.36), (1, c[0], 0)))
    disc(S, 'b', 270, 0, 20)
    up = shape("6,70! 24,-20 84,-130 150,-196 200,-206 222,-168 214,-92 176,-8 108,62 40,92")
    lo = shape("8,96! 74,92 150,104 190,150 184,214 142,254 96,238 48,186")
    for m in SIDES:
        for g, q in ((up, (30, 60)), (lo, (30, 110))):
            lit(S, m(g), c, 3.6, 1, 0.4)
            lit(S, m(sc(g.buffer(-15), 0.94, 0.94, q)), c, 1.8, 0.7, 0.22)
        for l in ("20,70 90,-40 176,-176", "24,72 120,-30 208,-128", "30,78 120,20 190,-50", "22,104 110,130 176,170", "20,108 90,170 140,232"):
            line(S, m(curve(l)), '#FFFFFF', 2.2, 0.65)
        for x, y, r in ((196, -176, 8), (206, -138, 7), (200, -100, 6), (172, 186, 7), (146, 226, 7), (112, 222, 5)):
            p(S, m(ell(x, y, r, r)), fill='#FFFFFF', fill_opacity='.9')
    return S


def wind():
    c = C['wind']
    S = at(640, 640, 320, 320)
    radial(S, 'w', 260, ((0, c[1], 0.62), (0.5, c[0], 0.36), (1, c[0], 0)))
    disc(S, 'w', 260)
    for k, (a0, a1, r0, r1, w) in enumerate(
        ((150, 395, 150, 196, 30), (-20, 190, 176, 214, 24), (200, 330, 118, 150, 16), (20, 150, 120, 160, 16), (300, 420, 206, 176, 14))
    ):
        P = [
            (
                math.cos(math.radians(a0 + (a1 - a0) * t)) * (r0 + (r1 - r0) * t),
                math.sin(math.radians(a0 + (a1 - a0) * t)) * (r0 + (r1 - r0) * t) * 0.98,
            )
            for t in np.linspace(0, 1, 40)
        ]
        e = np.array(P[-1])
        d = e - np.array(P[-2])
        d /= np.linalg.norm(d)
        n = np.array([-d[1], d[0]])
        R = w * 1.25
        cen = e + n * R
        curl = [tuple(cen + (-n * math.cos(t) + d * math.sin(t)) * R * (1 - t / 9)) for t in np.linspace(0.2, 4.9, 24)]
        lit(S, ribbon(P + curl, [1, w * 0.5, w, w * 0.9, w * 0.55, w * 0.35, 1], caps=''), c, 2.6, 1, 0.5)
    R = random.Random(4)
    for i in range(9):
        a = R.uniform(0, 6.28)
        r = R.uniform(150, 230)
        lit(
            S,
            rot(
                mv(shape("0,-14! 7,-4 6,8 0,14! -6,8 -7,-4"), math.cos(a) * r, math.sin(a) * r), R.uniform(0, 180), (math.cos(a) * r, math.sin(a) * r)
            ),
            c,
            1.4,
            0.9,
            0.7,
        )
    return S


def moon():
    c = C['moon']
    S = at(640, 640, 320, 320)
    radial(S, 'm', 265, ((0, c[1], 0.7), (0.62, c[0], 0.45), (1, c[0], 0)))
    disc(S, 'm', 265)
    radial(S, 'n', 190, ((0, '#FFFFFF', 0.3), (0.75, '#FFF6D0', 0.5), (1, '#FFE9A8', 0.75)), -8, -10)
    disc(S, 'n', 190, -8, -10)
    full = ell(-8, -10, 190, 190)
    cres = full.difference(ell(44, -42, 172, 172))
    p(S, cres, fill='#FFF7D6', fill_opacity='.92')
    lit(S, full, ('#FFD766', '#FFF2C0'), 2.6, 0.9)
    for r, a in ((226, -18), (244, 14)):
        line(S, rot(ell(0, 0, r, r * 0.42), a, (0, 0)), c[1], 2.4, 0.75)
    for x, y, r in (
        (-206, -150, 20),
        (196, -164, 26),
        (222, -40, 13),
        (-226, 30, 14),
        (180, 130, 20),
        (-190, 150, 18),
        (120, -226, 14),
        (-110, -232, 12),
    ):
        p(S, star(x, y, r * 1.5), fill=c[0], fill_opacity='.4')
        p(S, star(x, y, r), fill='#FFFFFF')
    return S


# ------------------------------------------------------------ a ball of gold light, 640 x 640
def halo():
    g = ('#FFB52E', '#FFE9A0')
    S = at(640, 640, 320, 320)
    radial(S, 'h', 300, ((0, '#FFF9DC', 0.85), (0.4, '#FFE9A8', 0.42), (0.62, '#FFD25E', 0.2), (1, '#FFB01F', 0)))
    disc(S, 'h', 300)
    R = random.Random(7)
    a = 0
    radial(S, 'r', 318, ((0.6, '#FFF8DC', 0.95), (0.8, '#FFEFB4', 0.6), (1, '#FFE08A', 0)))
    while a < 360:
        w = R.uniform(2.2, 7.5)
        r = R.uniform(276, 322)
        q = [math.radians(a + x) for x in (0, w)]
        p(
            S,
            poly(
                [
                    (math.cos(q[0]) * 196, math.sin(q[0]) * 196),
                    (math.cos(sum(q) / 2) * r, math.sin(sum(q) / 2) * r),
                    (math.cos(q[1]) * 196, math.sin(q[1]) * 196),
                ]
            ),
            fill='url(#r)',
        )
        a += w + R.uniform(2.5, 8)
    lit(S, ell(0, 0, 188, 188), g, 3.6, 1, 0.16)
    for s in (1, -1):
        l = curve([(s * 168, -84), (s * 112, -40), (s * 98, 0), (s * 112, 40), (s * 168, 84)], 20)
        lit(S, l, g, 2.2, 0.9)
        for i in range(6, len(l) - 4, 7):
            x, y = l[i]
            line(S, [(x - s * 13, y - 9), (x, y), (x + s * 9, y - 12)], '#FFFFFF', 3, 0.95)
    return S


# ------------------------------------------------------------ sparks, 64 x 64
SPARKS = {
    'flower': U(*[rot(shape("0,-1! -7,-7 -7,-14 0,-16 7,-14 7,-7"), 72 * i, (0, 0)) for i in range(5)]),
    'wind': ribbon("-15,6 -4,9 8,5 13,-4 8,-12 0,-9 1,-3", [1.5, 5, 6, 5, 4, 3, 1]),
    'butterfly': U(*[m(shape(q)) for m in (lambda g: g, mir) for q in ("1,2! 4,-10 14,-15 17,-8 12,1", "1,3! 11,3 13,10 7,13")]),
    'moon': ell(0, 0, 14, 14).difference(ell(7, -4, 12, 12)),
}


def spark(k):
    c = C[k]
    S = at(64, 64, 32, 32)
    radial(S, 's', 31, ((0, c[1], 0.85), (0.45, c[0], 0.5), (1, c[0], 0)))
    disc(S, 's', 31)
    line(S, SPARKS[k], c[0], 5, 0.75)
    p(S, SPARKS[k], fill='#FFFFFF')
    return S


if __name__ == '__main__':
    from place import ART

    d = os.path.join(ART, 'ui/fx')
    for n, f in (
        ('sign-flower', flower),
        ('sign-butterfly', butterfly),
        ('sign-wind', wind),
        ('sign-moon', moon),
        ('halo-ball', halo),
    ):
        save(f(), d + '/%s.svg' % n)
    for k in C:
        save(spark(k), d + '/spark-%s.svg' % k)
