"""Badges of the schools, in a box of 40 units round 0,0."""
from geo import *


def part(a, g, color='{team2}'):
    a.both(g, color, '{line}', 2.9)


def clover(a):
    leaf = shape("0,-1.5! -5,-6 -7.4,-11.5 -4.4,-15.6 0,-12.4! 4.4,-15.6 7.4,-11.5 5,-6")
    g = U(*[rot(leaf, q, (0, 0)) for q in (45, 135, 225, 315)])
    st = ribbon("0,2 3,12 10,19", [3, 3, 3.6])
    part(a, st)
    part(a, g)
    a.fill(U(st, g), '{team2}')
    for q in (45, 135, 225, 315):
        a.line(rot([(0, -3), (0, -8)], q, (0, 0)), '{team2Shade}', 1.5)


def wave(a):
    part(a, ell(0, 0, 17, 17), '{cloth}')
    w = shape("-17,4 -10,-4 0,-11 9,-9 12,-2 7,3 2,0! 3,-5 -1,-4 -3,4 4,9 17,4! 14,11 6,16.4 -6,16.4 -14,11").intersection(ell(0, 0, 15.6, 15.6))
    a.fill(w, '{team1}')
    a.line("-10,10 -3,8 4,12 11,9", '{cloth}', 2.2)


def peak(a):
    g = shape("-18,13! -5,-13! 0,-6! 5,-16! 18,13!")
    part(a, g)
    a.fill(shape("5,-16! -0.5,-4! 2.4,-6.2! 5,-3! 8,-6! 10.5,-4!"), '{cloth}')
    a.fill(shape("-5,-13! -9,-5! -6,-7! -4,-4! -1.4,-8!"), '{cloth}')
    a.line(g, '{line}', 2.9)


def star(a):
    P = []
    for i in range(10):
        r = 16 if i % 2 == 0 else 7.2
        t = math.radians(-90 + i * 36)
        P.append((2 + r * math.cos(t), -1 + r * math.sin(t)))
    for d in ((-19, 12), (-15, 17)):
        a.line([(-3, 3), d], '{line}', 6.4)
    for d in ((-19, 12), (-15, 17)):
        a.line([(-3, 3), d], '{team2Shade}', 2.8)
    part(a, poly(P).buffer(1.2))
    a.fill(poly([(2 + (x - 2) * 0.45, -1 + (y + 1) * 0.45) for x, y in P]), '{cloth}', 0.85)


def feather(a):
    for q, s in ((-38, 0.82), (-2, 1), (34, 0.82)):
        g = rot(sc(shape("0,15! -6,4 -6,-9 0,-19! 6,-9 6,4"), s, s, (0, 15)), q, (0, 15))
        part(a, g)
        a.line(rot(sc([(0, 10), (0, -9)], s, s, (0, 15)), q, (0, 15)), '{team2Shade}', 1.8)


def fish(a):
    part(a, U(shape("16.5,1! 11,-7.4 1,-10.6 -8,-3 -8,3 1,10.6 11,8.4"), shape("-6,0! -12,-8 -18,-10.5! -15,0 -18,10.5! -12,8")), '{team1}')
    a.line("3.6,-7.4 0.8,0 3.6,7.4", '{team1Shade}', 1.9)
    a.line("-4,-3 -3,3", '{team1Shade}', 1.7)
    a.fill(ell(9.4, -2, 2.3, 2.3), '{cloth}')
    a.fill(ell(9.9, -2, 1.2, 1.2), '{line}')


def gear(a):
    g = ell(0, 0, 12.4, 12.4)
    for i in range(8):
        g = U(g, rot(poly([(-3.9, -11), (-2.7, -17.2), (2.7, -17.2), (3.9, -11)]), i * 45 + 22.5, (0, 0)))
    g = g.buffer(-0.8).buffer(0.8)
    part(a, g.difference(ell(0, 0, 4.8, 4.8)))
    a.line(ell(0, 0, 8.6, 8.6), '{team2Shade}', 1.6)


def wisteria(a):
    for s, x in ((0.72, -10.4), (0.72, 10.4), (1, 0)):  # three clusters under a trellis
        f = lambda g: mv(sc(g, s, s, (0, -13)), x, 0)
        part(a, f(shape("-5.8,-13! -7,-5 -4.6,7 0,16.4 4.6,7 7,-5 5.8,-13!")))
        for y, w in ((-5, 2.8), (1, 2.2), (6.6, 1.3)):
            a.line(f([(-w, y - 1.4), (0, y + 0.8), (w, y - 1.4)]), '{team2Shade}', 1.7)
    a.line([(-16, -14), (16, -14)], '{line}', 7)
    a.line([(-16, -14), (16, -14)], '{team1Light}', 3.6)


def moon(a):
    part(a, rot(ell(0, 0, 16.4, 16.4).difference(ell(7.6, 0, 13, 13)), -90, (0, 0)))
    part(a, ell(0, -7.4, 5.6, 5.6), '{cloth}')


def sun(a):
    for w, f in ((6.4, '{line}'), (3.2, '{team1}')):
        for i in range(5):
            a.line(rot([(0, -9.4), (0, -12.6)], (i - 2) * 36, (0, 6)), f, w)
    part(a, ell(0, 6, 10.6, 10.6).intersection(box(-20, -20, 20, 7)), '{team2}')
    for w, f in ((6.4, '{line}'), (3.2, '{team1}')):
        a.line([(-15.6, 8), (15.6, 8)], f, w)
        a.line([(-8.6, 14.6), (8.6, 14.6)], f, w)


BADGES = {draw.__name__: draw for draw in (clover, wave, peak, star, feather, fish, gear, wisteria, moon, sun)}
# Drawn by hand: export.py leaves their files alone.
DRAWN = "anchor sprout butterfly bell cherry boat magnolia rice bee planet rabbit cloud book tower umbrella frog snow target drum top lion orange".split()


def badge(name):
    a = Art()
    BADGES[name](a)
    return a
