"""Hands, arms, torso and legs of the large figures. Units are those of the standing ones."""
from shapely.ops import transform
from pieces import *
from hands import SIZE, baseball, clenched, fist, fist_back, hand_ball, hand_loose, hand_open, mitt, mitt_back


def unit(p, q):
    d = np.array(q, float) - np.array(p, float)
    d /= max(1e-6, np.linalg.norm(d))
    return d, np.array([-d[1], d[0]])


# ------------------------------------------------------------ hands
FINGERS = [
    ribbon([(x + 1.5, y - 17), (x + 0.5, y - 8), (x, y)], [wide - 1, wide + 0.6, wide - 2])
    for x, y, wide in ((-20.4, 11, 13.4), (-7.4, 15.5, 14.6), (6.6, 17, 15.2), (20.4, 14.5, 15))
]


def grip(a, T, x, flip=1, lean=0):
    """fist closed round the handle that lies on the x axis of T; the arm comes from below it, or with flip=-1 from above; lean: by how much it isn't at right angles"""
    G = lambda g: T(mv(rot(sc(g, SIZE, SIZE * flip), lean * flip, (0, 0)), x, 0))
    thumb = ribbon("21,-24 23,-10 10,-3 -8,-5", [20, 18.5, 16, 13])
    palm = shape("-14,-40! -20,-28 -28,-12 -27,6 0,12 27,6 29,-12 22,-28 14,-40!")
    hand(a, G, U(palm, thumb, *FINGERS), (-5, -4), wrist=(0, -34))
    for finger in FINGERS:
        a.both(G(finger), '{skin}', '{skinLine}', 2.6)
        a.fill(G(cel(finger, -3, -4, r=0.6)), '{skinShade}')
    a.fill(G(thumb.buffer(-1)), '{skin}')
    a.fill(G(cel(thumb, 2, -4, r=0.6).intersection(box(-40, -12, 16, 20))), '{skinShade}')
    edges(a, G(thumb.boundary.difference(ell(17, -24, 15, 14))), '{skinLine}', 3)


def grasp(a, o, s, e, T, x, b1=0, b2=0, wf=(54, 50, 38)):
    """an arm from the shoulder to a fist round that handle"""
    zero, along, across = (np.array(T(Point(p)).coords[0]) for p in ((x, 0), (x + 1, 0), (x, 1)))
    away = np.array(e, float) - zero
    side = 1 if np.dot(away, across - zero) < 0 else -1
    lean = max(-42, min(42, math.degrees(math.atan2(np.dot(away, along - zero), abs(np.dot(away, across - zero))))))
    wrist = T(mv(rot(Point(0, -34 * SIZE * side), lean * side, (0, 0)), x, 0)).coords[0]
    arm(a, o, s, e, wrist, b1, b2, wf=wf)
    grip(a, T, x, side, lean)


def hand_flat(a, p, ang, flip=1):
    """hand resting on the ground, fingers along ang=0 to picture right"""
    hand_loose(a, p, ang - 90, flip, "-8,6 -20,22 -25,38 -21,52", s=0.96, long=0.84)


# ------------------------------------------------------------ limbs
def elbowed(s, e, w, up, fo, width):
    """upper and lower arm, whose outer edges meet at the elbow"""
    if np.dot(unit(e, s)[0], unit(e, w)[0]) > 0.4:
        return angled(s, e, w, up, fo, width)
    near = lambda p: tuple(np.array(e, float) + unit(e, p)[0] * width * 0.15)
    joint = LineString([near(s), e, near(w)]).buffer(width * 0.43, cap_style=2, join_style=2, mitre_limit=1.3)
    return even(s, e, w, *(soft(U(g, joint), 40).buffer(-10).buffer(10) for g in (up, fo)))


def even(s, e, w, up, fo):
    """without dents beside the elbow"""
    whole, out = U(up, fo), unit(s, e)[0] + unit(w, e)[0]
    dents = [p.buffer(0.3) for p in polys(soft(whole, 90).difference(whole)) if p.area > 1 and np.dot(np.array(p.centroid.coords[0]) - e, out) > 0]
    return U(up, *dents), U(fo, *dents)


def angled(s, e, w, up, fo, width):
    """upper and lower arm with an elbow that has a point, the sharper the more it is bent"""
    out = unit(s, e)[0] + unit(w, e)[0]
    far = min(1.0, np.linalg.norm(out))
    tip = np.array(e, float) + out / max(np.linalg.norm(out), 1e-6) * width * 0.38 * far
    joint = U(Point(e).buffer(width * 0.38), Point(tip).buffer(width * 0.17)).convex_hull
    return even(s, e, w, *(soft(U(g, joint), 40).buffer(-9).buffer(9) for g in (up, fo)))


def lower_arm(e, w, wf, bend=0):
    we, wm, ww = wf
    return seg(e, w, [we * 0.94, wm * 1.28, wm * 1.2, wm * 0.56 + ww * 0.48, ww * 0.98, ww * 0.9], bend)


def arm(a, o, s, e, w, b1=0, b2=0, part='all', cap=1.0, wf=(54, 50, 38)):
    """short sleeve over the undershirt (or bare arm); s shoulder, e elbow, w wrist; wf: how wide at elbow, forearm and wrist"""
    if part == 'fore':
        return forearm(a, o, s, e, w, b1, b2, wf)
    hem = Hem(s, e, o['len'], 85 * cap)
    hem.inside(a, o['slv'], o['slvS'])
    hem.shadow(a, forearm(a, o, s, e, w, b1, b2, wf), '{skinLine}' if o['skin'] else '{line}')
    sleeve(a, o, hem, b1)
    if np.dot(unit(s, e)[0], unit(e, w)[0]) < -0.84:  # bent so far that it lies before the sleeve
        forearm(a, o, s, e, w, b1, b2, wf, True)


class Hem:
    """where a short sleeve ends: one looks a little into it, and it hangs away from the arm"""

    def __init__(self, s, e, t, wide):
        self.s, self.wide = np.array(s, float), wide
        self.d, self.n = unit(s, e)
        self.q = np.array(sub(s, e, t)) + self.n * self.n[1] * 6

    def rim(self, depth, back=0.0, reach=0.5):
        """across the sleeve; depth: how far its middle lies beyond its ends"""
        at = lambda y: tuple(self.q + self.n * y * self.wide + self.d * (depth * (1 - (y / 0.5) ** 2) - back))
        return curve([at(y) for y in (-reach, -0.35, -0.18, 0, 0.18, 0.35, reach)])

    def inside(self, a, cloth, shade):
        g = poly(self.rim(14) + self.rim(-9)[::-1])
        a.both(g, shade, pen('{line}', cloth), LW)
        a.fill(g, '{line}', 0.3)

    def shadow(self, a, arm, line):
        """which the sleeve throws on the arm"""
        a.fill(poly(self.rim(-7, 12) + self.rim(2, -13)[::-1]).intersection(arm.buffer(-1.6)), line, 0.3 if line == '{skinLine}' else 0.24)

    def cut(self, g):
        """the part of a sleeve before its hem"""
        end = [tuple(self.q + self.n * y * self.wide + self.d * 170) for y in (1.6, -1.6)]
        beyond = poly(self.rim(-7, reach=0.62) + [tuple(self.q + self.n * self.wide * 1.6), *end, tuple(self.q - self.n * self.wide * 1.6)])
        return max(polys(g.difference(beyond)), key=lambda p: p.area)

    def folds(self):
        """which come from the pit of the arm: below, or towards her when it hangs"""
        pit = self.n[1] if abs(self.n[1]) > 0.3 else -self.n[0] * self.d[0]
        side, along = self.n * (1 if pit > 0 else -1) * self.wide, self.q - self.s
        at = lambda x, y: tuple(self.s + along * x + side * y)
        return U(
            crease(at(0.1, 0.46), at(0.36, 0.16), at(0.5, -0.2), 15),
            crease(at(0.5, 0.52), at(0.66, 0.24), at(0.68, -0.06), 13),
            crease(at(0.98, 0.2), at(0.74, 0.28), at(0.6, 0.4), 9),
        )

    def trim(self, a, g, color, back=10, width=9):
        a.fill(ribbon(self.rim(-7, back, 0.62), [width, width], caps='').intersection(g.buffer(-1.6)), color)


def crease(start, via, end, width):
    """a fold of cloth that runs out"""
    return ribbon(curve([tuple(start), tuple(via), tuple(end)]), [width, width * 0.6, 0.5], caps='')


def gathers(a, s, e, w, wide, up, fo, shade):
    """cloth folds that fan out from the inner side of a bent elbow, and one a little above the hand"""
    u, _ = unit(e, s)
    d, n = unit(e, w)
    e, h = np.array(e, float), wide * 0.5
    bend = u + d
    if np.linalg.norm(bend) < 0.3:  # hardly bent
        bend = n * np.sign(np.dot(n, bend) or 1)
    m = bend / np.linalg.norm(bend)
    pit = e + m * h * min(1.5, 1 / max(abs(np.dot(m, np.array([-d[1], d[0]]))), 0.1))
    L = np.linalg.norm(np.array(w, float) - e)
    side = n * np.sign(np.dot(n, m) or 1)
    arm = U(up, fo)
    if np.dot(u, d) > 0.5:  # the forearm covers the crease
        arm = fo
        at = lambda x, y: e + d * h * x + side * h * y
        elbow = [(at(x, 1.1), at(x - 0.3, 0.4), at(x - 0.5, -0.4), 10) for x in (1.5, 2.3)]
    else:
        elbow = [
            (pit + u * h * 0.3, e + u * h * 0.62 + m * h * 0.2, e + u * h * 0.5 - m * h * 0.3, 9),
            (pit + d * h * 0.3, e + d * h * 0.8 + m * h * 0.2, e + d * h * 0.9 - m * h * 0.4, 12),
        ]
    cuff = (e + d * L * 0.84 - side * h, e + d * L * 0.78 - side * h * 0.3, e + d * L * 0.76 + side * h * 0.3, 8)
    for start, via, end, width in (*elbow, cuff):
        a.fill(crease(start, via, end, width).intersection(arm.buffer(-1.6)), shade)


def forearm(a, o, s, e, w, b1, b2, wf, before=False):
    """as far as the wrist, which stays bare"""
    we, wm, ww = wf
    fore = seg(e, w, [we * 0.96, wm * 1.26, wm * 1.12, ww * 1.03, ww * 0.9], b2)
    cl = '{skinLine}' if o['skin'] else pen('{line}', o['fore'])
    up, fo = angled(s, e, w, seg(sub(s, e, 0.46), e, [we * 1.2, we * 1.12, we * 0.93], b1 * 0.5), fore, we * 1.07)
    d, n = unit(e, w)
    d1, _ = unit(s, e)
    q = np.array(w, float) - d * ww * 0.5
    cut = lambda back: curve([tuple(q - n * 60 - d * back), tuple(q + d * (5 - back)), tuple(q + n * 60 - d * back)])
    beyond = poly(cut(0) + [tuple(q + n * 60 + d * 99), tuple(q - n * 60 + d * 99)])
    wrist = fo.buffer(0 if o['skin'] else -2).intersection(beyond)
    if before:
        a.fill(mv(fo, 7, 5).intersection(seg(s, sub(s, e, o['len'] * 0.7), [70, 70])), '{line}', 0.14)
    a.wrists.append((Point(w), wrist, LineString(cut(0)).buffer(1)))
    if not o['skin']:
        a.both(wrist, '{skin}', '{skinLine}', LW)
        a.fill(cel(wrist, -6, -3), '{skinShade}')
        fo = fo.difference(beyond)
    if before:
        a.fill(fo, o['fore'])
        a.fill(cel(fo, -14, -5), o['foreS'])
        edges(a, fo.boundary.difference(up.intersection(Point(e).buffer(we * 0.62))), cl, LW)
    else:
        bent(a, up, fo, e, o['fore'], o['foreS'], cl, r=30)
    if not o['skin']:
        a.line(LineString(cut(11)).intersection(fo.buffer(-2)), o['foreS'], 3.4)
        gathers(a, s, e, w, we, up, fo, o['foreS'])
    return up


def sleeve(a, o, hem, bend):
    s, d, n, wide = hem.s, hem.d, hem.n, hem.wide
    middle = (s + hem.q) / 2 + n * bend * 0.8
    g = ribbon(curve([tuple(s), tuple(middle), tuple(hem.q), tuple(hem.q + d * 20)]), [wide * 0.74, wide * 0.92, wide * 0.97, wide], caps='')
    if 'sewn' in o and o['slv'] != o['top']:
        return sewn_on(a, o, hem, g)
    g = hem.cut(soft(U(g, mv(rot(ell(0, 0, 24, wide * 0.4), math.degrees(math.atan2(d[1], d[0])), (0, 0)), *s)), 12))
    if 'shirt' not in o:
        a.sleeves += [g] * (o['slv'] == o.get('top'))
        piece(a, g, o['slv'], o['slvS'], sh=(-10, -4), extra=hem.folds())
        return hem.trim(a, g, o['trim'])
    g, seam = shouldered(g, o['shirt'], hem, o.get('collar', Point()))
    whole = U(g, o['shirt'])
    a.fill(g, o['slv'])
    shaded(a, U(g, seam), U(cel(whole, -10, -4).intersection(g), hem.folds()).intersection(U(g, seam).buffer(-1)), o['slvS'])
    hem.trim(a, g, o['trim'])
    edges(a, g.boundary.difference(seam), pen('{line}', o['slv']), LW)


def sewn_on(a, o, hem, g):
    """a sleeve of its own color, which begins at the armhole"""
    shirt, armhole, near = o['shirt'], o['sewn'], lambda r: Point(hem.s).buffer(hem.wide * r)
    g, chest = U(g, shirt.intersection(armhole).intersection(near(0.85))), shirt.difference(armhole)
    if not chest.contains(Point(hem.s + hem.d * 50)):  # else the arm lies before it
        g = g.difference(chest.intersection(near(0.7)))
    g = hem.cut(soft(max(polys(g), key=lambda p: p.area), 20).buffer(-8).buffer(8))
    piece(a, g, o['slv'], o['slvS'], sh=(-10, -4), extra=hem.folds())
    hem.trim(a, g, o['trim'])


def behind(s, d, n):
    """the side of a shoulder that is turned away from the arm"""
    return poly([tuple(s + n * 99 + d * 6), tuple(s - n * 99 + d * 6), tuple(s - n * 99 - d * 99), tuple(s + n * 99 - d * 99)])


def shouldered(g, shirt, hem, collar):
    """a short sleeve that goes over into the shirt without a corner, and where no line parts them"""
    apart = U(g, shirt)
    corners = [c for c in polys(soft(apart, 26).difference(U(apart, collar))) if c.area > 1 and c.distance(Point(hem.s)) < hem.wide * 0.9]
    g = U(g, *[c.buffer(5).intersection(U(shirt, c)) for c in corners])
    inside = shirt.buffer(-2.4)
    seam = U(behind(hem.s, hem.d, hem.n).intersection(inside), *[c.buffer(9).intersection(shirt.buffer(-0.4)) for c in corners])
    rest = g.boundary.intersection(inside).difference(seam)
    rest = linemerge(rest) if rest.geom_type == 'MultiLineString' else rest
    return g, U(seam, *[line.buffer(1) for line in getattr(rest, 'geoms', [rest]) if line.length < 34])


def joined(o, s, e):
    """where a long sleeve belongs to the coat, on which one sees only the seam"""
    s, (d, n) = np.array(s, float), unit(s, e)
    return behind(s, d, n).intersection(o['shirt'].buffer(-2.4)) if 'shirt' in o else Point()


def shoe(a, p, ang, flip=1, s=1.0, sole=False):
    """spiked shoe from the side; p = ankle, toe to picture right at ang=0"""
    T = lambda g: mv(rot(sc(g, flip * s, s), ang * flip if flip < 0 else ang, (0, 0)), *p)
    up = shape("-32,-34! -34,-4 -40,22 -36,40! 92,40! 96,26 84,12 56,2 34,-14 28,-34!")
    piece(a, T(up), '{shoe}', '{shoeShade}', sh=(-4, -9))
    a.line(T(curve("58,6 50,22 54,38")), '{cloth}', 3.2)
    a.line(T(curve("-34,6 -16,18 0,38")), '{team2}', 6)
    for x, y in ((30, -6), (40, 0), (50, 5)):
        a.line(T([(x - 8, y + 7), (x + 5, y - 2)]), '{cloth}', 3.4)
    so = shape("-38,36! 94,36! 94,47! 60,50 -36,50!")
    for x in (-30, -12, 34, 54, 74):
        a.fill(T(box(x, 48, x + 8, 58)), '{line}')
    a.both(T(so), '{cloth}', '{line}', 3)


# ------------------------------------------------------------ torso
def swing(N, H):
    """how far her spine swings out between neck and belt, to the right of the picture; H may say so, else a body that leans rounds its back"""
    if len(H) > 2:
        return H[2]
    return max(-18, min(18, (90 - math.degrees(math.atan2(H[1] - N[1], H[0] - N[0]))) * 0.6))


def bending(N, H):
    """moves points of the standing torso (neck 0,176 - belt 0,506) onto the line N-H, from which her spine swings out.
    So her shoulders lean one way and her hips the other."""
    v = np.array(H[:2], float) - np.array(N, float)
    L = np.linalg.norm(v)
    down, aside, out = v / L, np.array([v[1], -v[0]]) / L, swing(N, H)

    def f(P):
        P = np.array(P, float)
        x, t = P[:, 0], (P[:, 1] - 176) / 330
        at = np.clip(t, 0, 1)
        slope = 4 * out * (1 - 2 * at) / L * np.interp(t, (1, 1.35), (1, 0))
        across = out * 4 * at * (1 - at) + x / np.hypot(1, slope)
        along = t * L - x * slope / np.hypot(1, slope)
        return np.array(N, float) + np.outer(across, aside) + np.outer(along, down)

    return f


def frame(N, H):
    """how to lay something there that is drawn on the standing torso, by how much that turns it, and how long it is then"""
    to = bending(N, H)
    v = np.array(H[:2], float) - np.array(N, float)
    ang = math.degrees(math.atan2(v[1], v[0])) - 90
    on = lambda g: transform(lambda x, y: to(np.column_stack([x, y])).T, g)
    return (lambda g: [tuple(p) for p in to([q[:2] for q in g])] if isinstance(g, list) else on(g)), ang, np.linalg.norm(v) / 330


def level(T, x, y):
    """by how much what lies there is turned"""
    (x0, y0), (x1, y1) = T([(x - 9, y), (x + 9, y)])
    return math.degrees(math.atan2(y1 - y0, x1 - x0))


# One side of a shirt: the cloth climbs her neck, and there is some to spare above the belt.
SHIRT = "40,159! 52,174 78,187 106,199 127,221 132,256 114,302 102,350 91,412 100,458 103,484 96,506!"


def pulls(out, l, r):
    """folds of cloth that is pressed together on the side to which she bends, and pulled tight from there to the other shoulder"""
    s = 1 if out > 0 else -1
    at = lambda x, y: (x * s * (r if x * s > 0 else l), y)
    return (
        ribbon([at(-100, 398), at(-74, 418), at(-40, 420)], [15, 10, 0.5], caps=''),
        ribbon([at(-104, 440), at(-78, 456), at(-50, 452)], [15, 9, 0.5], caps=''),
        ribbon([at(-84, 504), at(-62, 478), at(-26, 464)], [17, 8, 0.5], caps=''),
        ribbon([at(58, 504), at(66, 452), at(94, 388)], [13, 8, 0.5], caps=''),
        ribbon([at(22, 504), at(30, 474), at(46, 440)], [13, 7, 0.5], caps=''),
    )


def torso(a, o, N, H, l=1.0, r=0.8, dx=18, marked=True):
    T, ang, k = frame(N, H)
    W = lambda L: [(x * (r if x > 0 else l), y, c) for x, y, c in L]
    half = pts(SHIRT)
    t = shape(W(half + [(-x, y, c) for x, y, c in half[::-1]]))
    o['shirt'] = T(t)
    armhole = pts("106,140! 104,190 98,226 95,256 80,288 40,310! 40,420! 220,420! 220,140!")
    o['sewn'] = T(U(shape(W(armhole)), shape(W([(-x, y, c) for x, y, c in armhole]))))
    hole = shape([(x + dx, y, c) for x, y, c in W(pts("-42,130! 42,130! 42,158 38,174 25,200 0,224! -25,200 -38,174 -42,158"))])
    o['collar'] = T(hole).buffer(14)
    t = t.difference(hole)
    part = lambda line, dx=0: shape([(x + dx, y, c) for x, y, c in W(pts(line))])
    fold = U(
        part("-47,160! 47,160! 53,184 40,210 19,234 -2,241 -26,227 -46,204 -54,182", dx),
        part("124,268! 114,306 104,352 90,420 78,470 80,510! 140,510! 140,268!"),
        ribbon([(104 * r, 300), (84 * r, 334), (46 * r, 350), (16 * r, 346)], [2, 12, 7, 0.5], caps=''),
        ribbon([(-104 * l, 300), (-88 * l, 332), (-56 * l, 348), (-24 * l, 344)], [2, 10, 6, 0.5], caps=''),
        *pulls(swing(N, H) or dx, l, r),
    )
    seams = U(*a.sleeves).buffer(-2.4)
    inside = Art()  # of the collar, which goes round her neck
    inside.both(T(part("-44,157! 0,143 44,157! 38,175 25,200 0,224! -25,200 -38,175", dx)), '{team2Shade}' if o['skin'] else '{team1Shade}', '{line}', 2.8)
    a.el[:0] = inside.el
    a.fill(T(t), o['top'])
    shaded(a, T(t), U(cel(T(t), -11, -4), T(fold)).intersection(T(t)), o['topS'])
    edges(a, T(t).boundary.intersection(seams), o['topS'], 2.6)
    edges(a, T(t).boundary.difference(seams), pen('{line}', o['top']), LW)
    chin_shade(a, T(t), T(Point(dx, 184)).coords[0], o['topS'])
    P = lambda s_: T([(x * (r if x > 0 else l) + dx, y) for x, y in curve(s_)])
    if o['skin'] == 0:
        us = shape([(x * (r if x > 0 else l) + dx, y, c) for x, y, c in pts("-31,184! 0,196 31,184! 16,208 0,222! -16,208")])
        a.both(T(us), '{team1}', '{line}', 2.8)
        a.line(P("-43,158 -38,175 -25,200 0,224"), '{team1}', 9)
        a.line(P("43,158 38,175 25,200 0,224"), '{team1}', 9)
        a.line(P("-48,160 -43,177 -30,203 0,232"), '{clothInk}', 2.6)
        a.line(P("48,160 43,177 30,203 0,232"), '{clothInk}', 2.6)
        a.line(P("-38,157 -33,174 -21,197 0,218 21,197 33,174 38,157"), '{team1Ink}', 2.6)
        row = (232, 330, 430, 503)
        middle = lambda y: dx * np.interp(y, row, (1, 1.25, 0.9, 0.5))  # her hips are turned less than her chest
        c = [(middle(y) + 4, y) for y in row]
        a.line(T(curve(c)), '{clothInk}', 2.8)
        a.line(T(curve([(x - 12, y + 6) for x, y in c])), '{clothShade}', 3)
        for y in (258, 318, 378, 438):
            a.both(T(ell(middle(y) - 3, y, 4, 4 / k)), '{cloth}', '{line}', 2.2)
        if marked:
            emblem(a, *T(Point(-56 * l + dx * 0.6, 270)).coords[0], 1.25, level(T, -56 * l + dx * 0.6, 270))
    else:
        a.line(P("-43,158 -38,175 -25,200 0,218 25,200 38,175 43,158"), '{line}', 13)
        a.line(P("-43,158 -38,175 -25,200 0,218 25,200 38,175 43,158"), '{team2}', 7.5)
    bl = shape(W(pts("-97,494! 0,501 97,494! 97,521! 0,528 -97,521!")))
    a.both(T(bl), '{belt}', '{line}', 3.4)
    for x in (-66, -30, 36, 70):
        a.both(T(box(x * (r if x > 0 else l) - 4, 491, x * (r if x > 0 else l) + 5, 529)), '{pants}', '{line}', 2.4)
    a.both(T(box(dx * 0.5 - 14, 500, dx * 0.5 + 13, 524).buffer(2)), '{metal}', '{line}', 2.6)
    return T, ang, k


def neckp(a, p, q, w=64):
    """neck from the collar p to the head joint q"""
    g = seg(p, q, [w + 24, w + 16, w + 6, w + 2, w + 4])
    a.both(g, '{skin}', '{skinLine}', 3.6)
    d, n = unit(p, q)
    right = n * math.copysign(w, n[0])
    # the shade of the chin ends aslant
    thrown = lambda left_end, right_end: poly([tuple(p + d * up + side) for up, side in ((left_end, -right), (right_end, right), (150, right), (150, -right))])
    a.fill(thrown(34, -10).intersection(g.buffer(-1)), '{skinShade}')
    a.fill(thrown(56, 10).intersection(g.buffer(-1)), '{skinLine}', 0.25)


def hips(a, N, H, l, r, drop=70):
    T, ang, k = frame(N, H)
    g = shape([(x * (r if x > 0 else l), y, c) for x, y, c in pts("-96,500! 96,500! 112,556 104,590 60,600 -60,600 -104,590 -112,556")])
    return T(g)


def dust(a, L):
    """whirled up: one bank of clouds, thinner where it rises"""
    puff = lambda x, y, r: U(*[ell(x + dx * r, y + dy * r, k * r, k * r * 0.86) for dx, dy, k in ((0, -0.16, 0.66), (-0.66, 0.12, 0.46), (0.68, 0.08, 0.5), (0.3, -0.5, 0.36), (-1.06, 0.26, 0.26), (1.1, 0.24, 0.28))])
    bank = soft(U(*[puff(*p) for p in L]), 8)
    a.fill(bank.buffer(9), '#f2dcb6', 0.4)
    a.fill(bank, '#f2dcb6', 0.94)
    a.fill(bank.difference(mv(bank, -7, -11)).buffer(-1.4).buffer(1.4), '#d9b98a', 0.8)


def sh(N, H, l=1.0, r=0.8, dx=0):
    """shoulder joints (left in the picture, right in the picture)"""
    T, _, _ = frame(N, H)
    return T(Point(-107 * l, 238)).coords[0], T(Point(107 * r, 238)).coords[0]


def trouser(L):
    h, k, f = L['h'], L['k'], L.get('f')
    wt = L.get('wt', (140, 122, 92))
    ws = L.get('ws', (90, 82, 66))
    th = seg(h, k, list(wt), L.get('b1', 0))
    if f is None:
        return th, None
    t = L.get('calf', 0.44)
    d, n = unit(k, f)
    q = np.array(sub(k, f, t))
    fo = seg(k, sub(k, f, t + 0.2), list(ws), L.get('b2', 0))
    fo = max(
        polys(
            fo.difference(poly([tuple(q - n * 99), tuple(q + d * 6), tuple(q + n * 99), tuple(q + n * 99 + d * 150), tuple(q - n * 99 + d * 150)]))
        ),
        key=lambda p: p.area,
    )
    c = poly(
        [
            tuple(q - n * ws[1] * 0.47 - d * 13),
            tuple(q + n * ws[1] * 0.47 - d * 13),
            tuple(q + n * ws[1] * 0.45 + d * 5),
            tuple(q - n * ws[1] * 0.45 + d * 5),
        ]
    ).buffer(2)
    return U(th, fo).buffer(12).buffer(-12).buffer(-6).buffer(6), c


def shank(a, o, L):
    if L.get('f') is None:
        return
    k, f = L['k'], L['f']
    sk = seg(k, f, [82, 78, 54], L.get('b2', 0))
    piece(a, sk, o['sock'], o['sockS'], sh=(-9, -4))
    d, n = unit(k, f)
    q = np.array(sub(k, f, L.get('calf', 0.44) + 0.14))
    a.line(curve([tuple(q - n * 33), tuple(q + d * 4), tuple(q + n * 33)]), '{team2}' if not o['skin'] else '{team1}', 6)
    if L.get('shoe'):
        shoe(a, f, *L['shoe'])


def folds(a, L, g):
    if L.get('f') is None:
        return
    h, k, f = [np.array(L[x], float) for x in 'hkf']
    d, n = unit(h, k)
    d2, n2 = unit(k, f)
    s = 1 if np.dot(n, f - k) > 0 else -1  # inner side of the knee
    for t, l in ((-14, 66), (12, 54), (36, 40)):
        p = k + n * s * 62 - d * t
        a.fill(crease(p, p - n * s * l * 0.5 + d * 4, p - n * s * l + d * 16, 15).intersection(g.buffer(-1.6)), '{pantsShade}')


def lower(a, o, N, H, l, r, far, near, nearfirst=False):
    """hips and both legs without a visible joint"""
    T, ang, k = frame(N, H)
    P = T(shape([(x * (r if x > 0 else l), y, c) for x, y, c in pts("-96,498! 96,498! 112,548 112,590 80,622 0,632 -80,622 -112,590 -112,548")]))
    shank(a, o, far)
    gf, cf = trouser(far)
    A = U(P, gf).buffer(14).buffer(-14)
    piece(a, A, '{pants}', '{pantsShade}', sh=(-12, -5))
    folds(a, far, gf)
    if cf is not None:
        a.both(cf, '{pants}', '{line}', 3.2)
    shank(a, o, near)
    gn, cn = trouser(near)
    G = U(P, gn).buffer(14).buffer(-14)
    a.fill(gn, '{pants}')
    a.fill(cel(gn, -12, -5).difference(P.buffer(6)), '{pantsShade}')
    edges(a, G.boundary.difference(P.buffer(2)), '{line}', LW)
    folds(a, near, gn)
    if near.get('crease'):
        a.line(near['crease'], '{line}', 3.2)
    h0 = np.array(near['h'], float)
    d, n = unit(near['h'], near['k'])
    inner = n if np.dot(n, np.array(far['h'], float) - h0) > 0 else -n
    for start, via, end, width in ((46, -8, -18, 9), (56, 20, 6, 11), (50, 50, 40, 8)):  # the cloth is pulled from between her legs
        p = h0 + inner * start + d * (12 + via * 0.75)
        fold = ribbon(curve([tuple(p), tuple(h0 + inner * 12 + d * via), tuple(h0 - inner * 34 + d * end)]), [1, width * 0.8, width, width * 0.5, 0.5], caps='')
        a.fill(fold.intersection(gn.buffer(-1.6)), '{pantsShade}')
    if cn is not None and not near.get('under'):
        a.both(cn, '{pants}', '{line}', 3.2)
    if near.get('stripe'):
        h, k_ = near['h'], near['k']
        d, n = unit(h, k_)
        w = near.get('wt', (140, 122, 92))
        a.line(
            curve(
                [
                    tuple(
                        np.array(sub(h, k_, t))
                        + n * near['stripe'] * (w[0] * (1 - t) + w[2] * t) * 0.34
                        + n * near.get('b1', 0) * math.sin(math.pi * t)
                    )
                    for t in (near.get('start', 0.02), 0.35, 0.68, 0.96)
                ]
            ),
            '{team1}',
            6,
        )
