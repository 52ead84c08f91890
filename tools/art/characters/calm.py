"""Moments without a ball, in the clothes of that day. Each draws the body, and into `f` what lies before the head."""
from gear import *
from hands import along
import body, random

WEAR = {
    'school': dict(long=('{uni1}', '{uni1Shade}'), cuff='{cloth}', lap=('{uni2}', '{uni2Shade}')),
    'track': dict(long=('{team1}', '{team1Shade}'), cuff='{team1Shade}', stripe='{cloth}', lap=('{team1}', '{team1Shade}')),
    'summer': dict(
        slv='{cloth}', slvS='{clothShade}', trim='{uni1}', fore='{skin}', foreS='{skinShade}', skin=1, len=0.62, lap=('{uni2}', '{uni2Shade}')
    ),
    'festival': dict(slv='{team1}', slvS='{team1Shade}', trim='{cloth}', fore='{skin}', foreS='{skinShade}', skin=1, len=0.84),
}


def coat(a, o, outfit, N, H, l, r, dx, marked=True):
    """the standing figure's upper clothes, turned"""
    T, ang, _ = frame(N, H)
    bend = bending(N, H)

    def W(P):
        P = np.array(P, float)
        x, y = P.T.copy()
        P = sloping(P, x, y)
        x = P[:, 0]
        P[:, 0] = np.where(x > 0, x * r, x * l) + dx * np.clip(1 - (x / 110) ** 2, 0, 1)
        return bend(P)

    half = pts("40,166! 78,179 112,191 136,212 138,250 118,300 109,350 95,430 96,506!")
    o['shirt'] = poly([tuple(p) for p in W(curve(half + [(-x, y, c) for x, y, c in half[::-1]]))])
    worn = Art()
    body.COATS[outfit](worn)
    if not marked:
        worn.el = [drawn for drawn in worn.el if not isinstance(drawn, Badge)]
    a.lay(worn, W, ang)
    P = T(shape([(-40 + dx, 172, True), (36 + dx, 172, True), (34 + dx, 190), (18 + dx, 208), (-20 + dx, 208), (-40 + dx, 188)]))
    a.fill(P, '{line}', 0.13)


def sleeved(a, o, s, e, w, b1=0, b2=0, wf=(60, 56, 46)):
    """arm in whatever she wears; w = wrist"""
    if 'slv' in o:
        return arm(a, o, s, e, w, b1, b2, cap=1.06 if o['len'] > 0.8 else 1, wf=(54, 50, 38) if wf == (60, 56, 46) else wf)
    c, cs = o['long']
    up = U(seg(sub(s, e, -0.04), e, [72, 74, wf[0] + 4, wf[0] - 6], b1), ell(*s, 37, 37))
    up, fo = elbowed(s, e, w, up, seg(e, sub(e, w, 0.93), [wf[0] - 6, wf[1] + 5, wf[1], wf[2] - 2, wf[2] - 2], b2), wf[0])
    bent(a, up, fo, e, c, cs, r=34, seam=joined(o, s, e))
    d, n = unit(e, w)
    body.cuff(a, o['cuff'], e, w, wf[2] * 0.5 - 1)
    gathers(a, s, e, w, wf[0], up, fo, cs)
    _, n1 = unit(s, e)
    k = 1 if np.dot(n1, d) > 0 else -1
    if o.get('stripe'):
        for c_ in ([sub(s, e, t) for t in (-0.1, 0.4, 0.86)], [sub(e, w, t) for t in (0.16, 0.5, 0.86)]):
            a.line(
                curve(
                    [tuple(np.array(p) - n1 * k * 13) for p in c_]
                    if c_[0] == sub(s, e, -0.1)
                    else [tuple(np.array(p) - n * (12 if np.dot(n, n1 * k) > 0 else -12)) for p in c_]
                ),
                o['stripe'],
                6,
            )


def before_wrist(a, o, e, w):
    """the cuff once more, from which the hand comes"""
    if 'cuff' in o:
        body.cuff(a, o['cuff'], e, w, 22)


def blades(f, L, seed=3):
    """grass before her; L: x, height"""
    R = random.Random(seed)
    for x, h in L:
        for j in range(5):
            d = (j - 2) * h * 0.22 + R.uniform(-6, 6)
            t = h * (1 - abs(j - 2) * 0.14) * R.uniform(0.85, 1.1)
            g = ribbon(
                curve([(x + (j - 2) * 9, 830), (x + (j - 2) * 9 + d * 0.3, 830 - t * 0.6), (x + (j - 2) * 9 + d, 830 - t)]), [15, 11, 1.5], caps=''
            )
            f.both(g, ('#6fbf57', '#57a84a', '#86cf66')[j % 3], '#2f6b3c', 3)


def flower(f, x, y, r=13, c='#ffffff'):
    for i in range(6):
        q = math.radians(60 * i + 10)
        f.both(ell(x + math.cos(q) * r, y + math.sin(q) * r, r * 0.62, r * 0.62), c, '#c9b58a', 2.2)
    f.both(ell(x, y, r * 0.55, r * 0.55), '#ffc93f', '#b9811d', 2.2)


def knees(f, cloth, shade, outfit):
    """drawn up before her"""
    leg = lambda x, top: mv(
        shape([(-66, 880 - top, True), (-68, 760 - top), (-62, 62), (-34, 12), (4, 0), (42, 14), (64, 66), (68, 760 - top), (66, 880 - top, True)]), x, top
    )
    if outfit == 'track':
        for x, top, side in ((502, 656, 1), (374, 648, -1)):
            folds = U(*[crease((x - side * 66, y), (x - side * 30, y + 16), (x + side * 8, y + 8), 15) for y in (top + 66, top + 96)])
            piece(f, leg(x, top), cloth, shade, sh=(-14, -4), extra=folds)
            f.line(curve([(x + side * 34, top + 14), (x + side * 50, top + 66), (x + side * 54, 760), (x + side * 52, 880)]), '{cloth}', 6)
        return
    # In a skirt she has them under her.
    pleats = [curve([(x, 752), (x + (x - 424) * 0.3, 812), (x + (x - 424) * 0.6, 880)]) for x in (346, 384, 422, 460, 498)]
    skirt = shape("322,742! 520,742! 556,790 596,880! 252,880! 290,790")
    piece(f, skirt, cloth, shade, sh=(-14, -4), extra=U(*[ribbon(line, [1, 14, 22], caps='') for line in pleats]))
    for line in pleats:
        f.line(line, pen('{line}', cloth), 2.8)


def grass(a, f, o, outfit):
    """sitting, with her arms round her knees, or in her lap"""
    N, H = (416, 476), (410, 796)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (424, 500), (424, 440))
    coat(a, o, outfit, N, H, 1.0, 0.86, 20)
    knees(f, *o['lap'], outfit)
    right, left = ((606, 676), (496, 716)), ((254, 680), (388, 704))
    under = box(312, 600, 564, 900) if outfit == 'track' else o['shirt']
    f.fill(mv(U(*[seg(*fore, [56, 52]) for fore in (right, left)], ell(442, 726, 66, 30)), 0, 18).intersection(under), '{line}', 0.2)
    sleeved(f, o, (sr[0] + 2, sr[1] + 10), *right, 6, 4)
    hand_loose(f, right[1], along(*right) - 8, 1, thumb=None)
    before_wrist(f, o, *right)
    sleeved(f, o, (sl[0], sl[1] + 10), *left, -6, -4)
    hand_loose(f, left[1], along(*left) + 6, -1, "-6,6 -21,18 -30,33 -31,50")
    before_wrist(f, o, *left)
    blades(f, ((150, 130), (212, 92), (268, 60), (610, 66), (664, 96), (716, 124)))
    flower(f, 196, 742, 12)
    flower(f, 672, 728, 11, '#ffe3ee')


def read(a, f, o, outfit):
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (426, 500), (424, 440))
    coat(a, o, outfit, N, H, 1.0, 0.86, 20)
    sleeved(a, o, sl, (262, 700), (318, 676), -4, 0)
    sleeved(a, o, sr, (616, 700), (566, 676), 4, 0)
    if outfit != 'track':       # there is no table outdoors
        f.both(box(LEFT, 772, RIGHT, 900), '{bat}', '{line}', 3.6)
        f.fill(box(LEFT, 790, RIGHT, 900), '{batShade}')
        f.line([(LEFT, 790), (RIGHT, 790)], '{line}', 3)
    # the book is open before her
    for m in (0, 1):
        M = lambda g: g if not m else mv(mir(mv(g, -444, 0)), 444, 0)
        pg = shape("446,588! 380,570 302,582! 300,768! 380,758 446,774!")
        f.both(M(mv(pg, 0, -9)), '{cloth}', '{line}', 3)
        piece(f, M(pg), '{accent}', '{accentShade}', sh=(-8 * (1 if not m else -1), -6))
        f.line(M(curve("320,600 384,590 430,604")), '{cloth}', 4)
        f.line(M(curve("318,748 384,738 430,752")), '{cloth}', 4)
    f.both(shape("438,588! 450,588! 450,774! 438,774!"), '{accentShade}', '{line}', 3)
    baseball(f, (374, 672), 32, 20)
    for x, s in ((306, 1), (582, -1)):
        T = lambda g, x=x, s=s: mv(sc(g, s, 1), x, 676)
        g = shape("-26,-30! -8,-38 10,-34 12,34 -8,40 -26,30!")
        f.both(T(g), '{skin}', '{skinLine}', 3.4)
        for y, tip in ((-25, 29), (-9, 37), (7, 35), (22, 25)):
            finger(f, T, [(-6, y), (14, y - 3), (tip, y)], [15.5, 15.5, 11.5])
        f.fill(T(U(*[ell(-7, y, 8, 6) for y in (-25, -9, 7, 22)])), '{skin}')


def fan(a, f, o, outfit):
    N, H = (420, 476), (414, 806, -11)
    sl, sr = sh(N, H, 1.0, 0.86)
    h = (272, 546)
    o = dict(o, len=0.7)
    neckp(a, (426, 500), (424, 440))
    coat(a, o, outfit, N, H, 1.0, 0.86, 20)
    sleeved(f, o, (sl[0] + 2, sl[1] + 4), (226, 704), h, 0, -4)
    T = tf(h, 5)
    f.line(T([(0, -20), (0, -110)]), '{batShade}', 9)
    f.both(T(ell(0, -128, 44, 42)), '#e2373f', '#7d1524', 3.6)
    f.fill(T(ell(0, -128, 44, 42).difference(ell(-7, -135, 44, 42))), '#b81f33')
    f.fill(T(ell(-16, -144, 9, 13, 35)), '#ffffff', 0.85)
    f.fill(T(ell(-3, -156, 4, 5)), '#ffffff', 0.8)
    clenched(f, (h[0], h[1] + 2), 5, 1, 1.08)
    sleeved(f, o, (sr[0] + 2, sr[1] + 8), (620, 730), (606, 628), 0, 4)
    T = tf((606, 608), 15)
    f.both(T(box(-6, -40, 6, 40).buffer(2)), '{bat}', '{line}', 3.2)
    d = ell(0, -112, 82, 76)
    f.both(T(d), '{cloth}', '{line}', 3.8)
    for i in range(-5, 6):
        f.line(T([(i * 2.2, -36), (i * 14.5, -112 - math.sqrt(max(0, 1 - (i * 14.5 / 82) ** 2)) * 70)]), '{clothShade}', 2.6)
    f.fill(T(d.intersection(shape("-100,-118! -60,-132 -20,-112 30,-124 100,-104! 100,0! -100,0!")).buffer(-3)), '{team1}', 0.92)
    for x in (-48, -8, 36):
        f.line(T(curve([(x - 18, -84), (x, -96), (x + 18, -84)])), '{cloth}', 4)
    f.both(T(shape("16,-150 40,-164 54,-148 42,-134 22,-138! 6,-128! 8,-152!")), '#ef4a4a', '{line}', 2.8)
    f.fill(T(ell(43, -151, 3, 3)), '{line}')
    f.line(T(d), '{line}', 3.8)
    clenched(f, (604, 632), 15, -1, 1.08)


def sparkler(a, f, o, outfit):
    R = random.Random(5)
    N, H = (420, 476), (414, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.86)
    o = dict(o, len=0.7)
    p, h = (646, 470), (630, 606)
    arm(a, o, (sl[0] + 6, sl[1] + 4), (268, 700), (400, 790), -4, 0, cap=1.06)
    neckp(a, (426, 500), (424, 440))
    coat(a, o, outfit, N, H, 1.0, 0.86, 20)
    sleeved(f, o, (sr[0] + 2, sr[1] + 8), (586, 716), h, 4, 4)
    f.defs.append(
        '<radialGradient id="sparkler-g0" gradientUnits="userSpaceOnUse" cx="%g" cy="%g" r="%g"><stop offset="0" stop-color="#fff3c4" stop-opacity="0.9"/><stop offset="0.4" stop-color="#ffcf5e" stop-opacity="0.42"/><stop offset="1" stop-color="#ffb347" stop-opacity="0"/></radialGradient>'
        % (p[0] * Z, p[1] * Z, 126 * Z)
    )
    f.raw('<circle cx="%g" cy="%g" r="%g" fill="url(#sparkler-g0)"/>' % (p[0] * Z, p[1] * Z, 126 * Z))
    stick = [(h[0] - 9, h[1] + 54), p]
    f.line(stick, '{line}', 10)
    f.line(stick, '{bat}', 5)
    for i in range(34):
        t = math.radians(i * 360 / 34 + R.uniform(-5, 5))
        r0, r1 = R.uniform(14, 34), R.uniform(54, 104)
        q = [(p[0] + math.cos(t) * r, p[1] + math.sin(t) * r) for r in (r0, r1)]
        c = ('#fff6d8', '#ffd24d', '#ff9d3c')[i % 3]
        f.line(q, c, (3, 4)[i % 2])
        if i % 2:
            f.fill(
                U(
                    *[
                        rot(poly([(q[1][0] - 9, q[1][1]), (q[1][0], q[1][1] - 2.4), (q[1][0] + 9, q[1][1]), (q[1][0], q[1][1] + 2.4)]), g, q[1])
                        for g in (0, 90)
                    ]
                ),
                '#fff6d8',
            )
    f.fill(ell(*p, 15, 15), '#ffffff')
    clenched(f, (h[0], h[1] + 4), 6, -1, 1.08)


def breath(a, f, o, outfit):
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (426, 500), (424, 440))
    coat(a, o, outfit, N, H, 1.0, 0.86, 20, marked=False)  # her arm would leave a speck of it
    sc_ = lambda: shape("322,500 340,470 400,460 470,462 522,474 534,506 508,536 440,548 366,540 330,526")
    piece(a, mv(sc_(), 0, -11), '{accent}', '{accentShade}', line='{accentLine}', sh=(-6, -12))
    a.line(curve("336,495 400,509 470,507 526,487"), '{accentShade}', 5)
    for c in ("340,475 352,499 346,521", "384,453 398,489 392,531", "470,453 480,489 472,529", "512,463 524,489 514,519"):
        a.line(curve(c), '{cloth}', 6)
    sleeved(f, o, (sl[0], sl[1] + 14), (304, 718), (394, 592), -6, -4)
    sleeved(f, o, (sr[0] + 2, sr[1] + 14), (584, 726), (494, 592), 6, 4)
    for x, s, r in ((410, 1, 16), (482, -1, -16)):
        T = tf((x, 582), r, 1.08, s)
        g = shape("-26,14! -32,-16 -30,-52 -12,-76 10,-76 26,-56 28,-18 24,14!")
        th = ribbon("14,-12 34,-34 34,-56", [24, 24, 20])
        piece(f, T(U(g, th).buffer(3).buffer(-3)), '{accent}', '{accentShade}', line='{accentLine}', sh=(-7 * s, -6))
        f.both(T(shape("-29,8! 0,14 29,8! 28,28! 0,34 -28,28!")), '{cloth}', '{accentLine}', 3.2)
    # One cloud, or they would look like bubbles.
    f.fill(U(*(ell(x, y, r, r * 0.8) for x, y, r in ((566, 452, 26), (606, 436, 34), (648, 410, 28), (612, 404, 22), (676, 378, 16)))), '#ffffff', 0.8)


def petal(a, f, o, outfit):
    N, H = (420, 476), (400, 806, -7)
    sl, sr = sh(N, H, 1.0, 0.86)
    sleeved(a, o, (sl[0] + 6, sl[1]), (276, 690), (400, 790), -6, 0)
    neckp(a, (426, 500), (424, 440))
    if outfit != 'track':
        piece(a, shape("312,780! 484,780! 520,900! 276,900!"), *o['lap'], sh=(-10, -12))
        for x0, x1 in ((346, 324), (386, 378), (426, 432), (462, 484)):
            a.line([(x0, 800), (x1, 900)], o['lap'][1], 4.5)
    coat(a, o, outfit, N, H, 1.0, 0.86, 20)
    sleeved(f, o, (sr[0] + 2, sr[1] + 8), (574, 704), (592, 606), 4, 4)
    hand_open(f, (592, 602), 58, -1, 1.2, 0.7)
    before_wrist(f, o, (574, 704), (592, 606))
    for x, y, q in ((612, 536, 20), (640, 560, 70), (590, 470, 130), (644, 430, 10), (606, 400, 60)):
        g = mv(rot(shape("0,-15! -11,-6 -10,8 0,15 10,8 11,-6"), q, (0, 0)), x, y)
        f.both(g, '#ffc6da', '#e58aad', 2.4)
