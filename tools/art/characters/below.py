"""The hair of small heads from behind that is visible below a helmet."""
from hair import *
from backs import mass, tail, link, sym, cel

T = 'T'
V = 'V'


def both(*lines):
    """lines on both sides; those in the middle once"""
    return [*lines, *(flipped(l) for l in lines if abs(pts(l)[0][0]) > 2)]


def fall(a, S, lines):
    """hair falling over the back, lit from the upper left"""
    shade = U(
        *[ribbon(mv(curve(l), 9, 0), [2, 13, 15, 5, 0.5], caps='') for l in lines], shape("-140,-60! 140,-60! 140,46 60,60 0,64 -60,60 -140,46")
    )
    mass(a, S, lines, shade)
    if S.bounds[3] > 110:
        gleams = ((-86, 40), (-70, 56), (-56, 34), (-26, 44), (-12, 30), (20, 38))
        light = U([ribbon([(x, 78 + abs(x) * -0.08), (x + 1, 78 + l * 0.5), (x, 78 + l)], [1, 9, 1], caps='') for x, l in gleams])
        outline = a.el.pop()
        a.fill(light.intersection(S.buffer(-6)).difference(shade), '{hairLight}')
        a.el.append(outline)


def ends(half, top="-104,0 -112,-40 -96,-90 0,-110 96,-90 112,-40 104,0"):
    return fringe((0, -160), top, sym(half), 10, 0.0006)


def nape(a, w=88, y=104):
    half = [(T, 0, y + 4, 0), (V, 24, y - 20), (T, 46, y, 0), (V, 62, y - 30), (T, w - 4, y - 18, 6)]
    fall(a, ends(half), both("0,30 0,70", "34,34 32,60 26,84"))


def bob(a):
    half = [(T, 0, 140, 0), (V, 20, 104), (T, 44, 146, -6), (V, 64, 104), (T, 86, 138, -14), (V, 100, 90), (T, 114, 102, -16)]
    S = ends(half, "-112,20 -118,-40 -96,-90 0,-110 96,-90 118,-40 112,20")
    fall(a, S, both("0,30 0,90", "42,30 46,70 44,104", "80,20 88,60 86,96"))


def short(a):
    nape(a, 88, 100)


def long_straight(a):
    half = [(T, 0, 408, 0), (V, 20, 330), (T, 40, 440, 0), (V, 62, 340), (T, 84, 410, 4), (V, 98, 300), (T, 112, 350, 8)]
    S = ends(half, "-112,60 -114,-40 -96,-90 0,-110 96,-90 114,-40 112,60")
    fall(a, S, both("0,30 0,160 0,300", "44,30 48,180 46,330", "84,20 94,140 94,300"))


def long_wavy(a):
    S = both_sides("0,-100 96,-90 112,-30 128,30 120,84 142,140 126,200 146,262 132,310 148,356! 114,310 104,400! 78,320 52,430! 28,330 0,410!")
    fall(a, S, both("0,30 -6,120 6,220 -2,320", "50,30 60,110 46,190 62,270 54,340", "92,20 104,90 98,150 116,220 108,300"))


def flicked(a):
    S = both_sides("0,-100 96,-90 112,-30 114,40 122,100 146,136 172,142! 138,168 110,140 118,200! 84,150 66,142 46,214! 24,150 0,206!")
    fall(a, S, both("0,30 0,130", "44,30 48,90 40,150", "84,20 92,80 104,140"))


def wolf_cut(a):
    S = both_sides(
        "0,-100 96,-90 112,-30 116,40 124,74 148,98! 126,108 132,150 154,184! 126,184 118,206 128,270! 94,216 76,196 58,300! 34,220 16,206 0,290!"
    )
    fall(a, S, both("0,30 0,180", "46,30 54,110 48,190", "86,20 96,80 112,130"))


def ponytail(a):
    nape(a, 88, 92)
    tail(a, "-8,34 -34,62 -58,130 -62,220 -50,330", [30, 58, 70, 64, 44], hl=0.3)
    a.both(rot(box(-30, 34, 12, 52).buffer(5), 28, (-8, 42)), '{accent}', '{hairLine}', 3.6)


def high_bunches(a):
    nape(a, 92, 92)
    for s in (1, -1):
        tail(a, [(s * x, y) for x, y in curve("84,26 120,40 142,110 146,200 134,300")], [28, 52, 60, 52, 34], hl=0.32)
        a.both(rot(box(s * 92 - 8, 10, s * 92 + 8, 46).buffer(5), -24 * s, (s * 92, 28)), '{accent}', '{hairLine}', 3.6)


def low_bunches(a):
    for s in (1, -1):
        tail(a, [(s * x, y) for x, y in curve("70,70 94,110 108,180 104,280")], [30, 48, 50, 32], hl=0.4)
        a.both(rot(box(s * 76 - 17, 76, s * 76 + 17, 90).buffer(4), -22 * s, (s * 76, 82)), '{accent}', '{hairLine}', 3.6)
    nape(a, 94, 100)
    a.line("0,30 2,62 0,92", '{hairLine}', 4)


def plait(a):
    nape(a, 90, 104)
    C = resample(curve("0,84 -6,150 -4,240 -8,330"), 3)
    tail(a, "-8,318 -8,350 -12,384", [20, 28, 18], light=False)
    for i in range(4, -1, -1):
        q = C[int((i + 0.5) / 5 * (len(C) - 1))]
        for s in (-1, 1):
            g = mv(sc(link(32 - i * 1.4, s), 1, 1.9), *q)
            lock(a, g)
            a.fill(cel(g, -5, -5), '{hairShade}')
            a.line(g, '{hairLine}', 3.6)
    a.both(box(-24, 318, 8, 332).buffer(4), '{accent}', '{hairLine}', 3.4)


def loosened_buns(a):
    """buns, let down to low tails: round ones would look like a face below the helmet"""
    nape(a, 90, 92)
    for s in (1, -1):
        tail(a, [(s * x, y) for x, y in curve("58,66 84,88 96,134 86,186")], [26, 48, 48, 26], hl=0.36)
        a.both(rot(box(s * 66 - 17, 66, s * 66 + 17, 80).buffer(4), -30 * s, (s * 66, 73)), '{accent}', '{hairLine}', 3.6)


def low_tail(a):
    nape(a, 90, 100)
    tail(a, "0,84 -8,130 -10,220 -4,310 -10,390", [32, 56, 60, 54, 34], hl=0.34)
    a.both(box(-21, 84, 21, 98).buffer(5), '{accent}', '{hairLine}', 3.6)


STYLES = {
    'back-01': bob,
    'back-02': short,
    'back-03': long_straight,
    'back-04': long_wavy,
    'back-05': ponytail,
    'back-06': high_bunches,
    'back-07': low_bunches,
    'back-08': plait,
    'back-09': flicked,
    'back-10': loosened_buns,
    'back-11': low_tail,
    'back-12': wolf_cut,
}


def hair(b):
    a = Art(small=True)
    STYLES[b](a)
    return a
