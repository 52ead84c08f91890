"""Moments for the rare cards: close-ups composed for the card's frame, with the hands and gloves inside it.
Each returns the body and what lies before the head. Units as in closeup.py; the card shows 606 x 757 of them from (122, 88)."""
from closeup import *
from acc import accessory
import body, random, turn

Z = 1.5
FRAME = (122, 88, 606, 757)


# ------------------------------------------------------------ gear
def tf(p, ang, s=1.0, f=1):
    return lambda g: mv(rot(sc(g, f * s, s), ang, (0, 0)), *p)


def glove(a, p, ang, s=1.0, f=1, ball=True):
    """fielder's glove, palm to the viewer; p = wrist, fingers up at ang=0, thumb to picture left"""
    T = tf(p, ang, s, f)
    L = lambda c, w=3, k='{line}': a.line(T(curve(c)), k, w)
    fs = [
        ribbon(c, w)
        for c, w in (
            ("48,-36 64,-76 68,-104", [30, 28, 22]),
            ("34,-50 44,-100 44,-130", [30, 29, 23]),
            ("14,-54 16,-108 12,-140", [30, 29, 23]),
            ("-6,-50 -14,-96 -24,-126", [30, 30, 24]),
        )
    ]
    th = ribbon("-30,-14 -60,-46 -66,-92", [34, 34, 25])
    pal = shape("-30,12! -48,-14 -44,-56 -10,-82 40,-74 66,-40 58,-8 32,12!")
    web = shape("-66,-98! -26,-122! -8,-70 -34,-48! ")
    whole = U(pal, th, web, *fs).buffer(5).buffer(-5)
    whole = max(polys(whole), key=lambda q: q.area)
    back = mv(sc(whole, 1.04, 1.03, (4, -50)), 5, 3)
    piece(a, T(back), '{gloveShade}', '{gloveShade}')
    a.fill(T(whole), '{glove}')
    a.fill(T(cel(whole, -8 * f, -5, r=1)), '{gloveShade}')
    pocket = shape("-36,-30 -30,-66 -4,-84 28,-74 38,-44 24,-16 -6,-8 -28,-14")
    a.fill(T(pocket), '{gloveShade}', 0.8)
    # web: laced squares between thumb and first finger
    a.both(T(web), '{glove}', '{line}', 3)
    for c in ("-58,-86 -18,-104", "-50,-72 -14,-88", "-48,-104 -30,-58"):
        L(c, 3.4, '{gloveLace}')
    for c in ("-17,-72 -10,-60", "4,-80 4,-64", "25,-76 22,-60", "42,-62 36,-52"):
        L(c, 3)
    for c in ("-19,-70 -26,-104", "4,-78 0,-120", "25,-74 30,-118", "44,-60 56,-92"):
        L(c, 2.8)
    for c in ("-38,-22 -52,-46 -54,-78",):
        L(c, 2.6, '{gloveShade}')
    if ball:
        baseball(a, tuple(T(Point(0, -50)).coords[0]), 23 * s, ang + 20)
    a.line(T(whole), '{line}', 3.6)
    L("-34,-2 0,4 42,-4", 3.4, '{gloveLace}')
    a.both(T(shape("-32,6! 0,11 34,6! 31,27! 0,32 -30,27!")), '{gloveLace}', '{line}', 3.4)
    L("-28,17 0,22 28,17", 2.4, '{gloveShade}')


def bigmitt(a, p, ang, s=1.0, ball=True):
    """catcher's mitt, pocket to the viewer"""
    T = tf(p, ang, s)
    L = lambda c, w=3, k='{line}': a.line(T(curve(c)), k, w)
    g = shape("-34,16! -62,-6 -76,-44 -70,-86 -44,-116 -20,-118! -12,-104 -2,-122! 34,-128 64,-106 78,-66 72,-24 56,4 34,16!")
    piece(a, T(mv(sc(g, 1.05, 1.04, (0, -50)), 5, 3)), '{gloveShade}', '{gloveShade}')
    piece(a, T(g), '{glove}', '{gloveShade}', sh=(-10, -7))
    pk = shape("-46,-36 -40,-76 -4,-94 38,-80 48,-42 32,-10 0,-2 -32,-10")
    a.fill(T(pk), '{gloveShade}', 0.85)
    for c in (
        "-66,-30 -54,-30",
        "-68,-60 -54,-56",
        "-58,-90 -46,-80",
        "30,-118 26,-100",
        "56,-104 46,-88",
        "70,-76 56,-66",
        "72,-44 58,-42",
        "60,-14 48,-18",
    ):
        L(c, 3)
    web = shape("-40,-118! -6,-126! -4,-84 -32,-78!")
    a.both(T(web), '{glove}', '{line}', 3)
    for c in ("-36,-106 -8,-112", "-34,-94 -8,-98", "-24,-120 -18,-82"):
        L(c, 3.4, '{gloveLace}')
    if ball:
        baseball(a, tuple(T(Point(2, -48)).coords[0]), 25 * s, ang - 20)
    L("-36,0 0,8 38,0", 3.4, '{gloveLace}')


def finger(a, T, c, w, nail=False):
    g = ribbon(c, w)
    a.both(T(g), '{skin}', '{skinLine}', 3.2)
    a.fill(T(cel(g, -4, -3, r=0.8)), '{skinShade}')


def grab(a, p, ang, s=1.0, f=1, n=4, l=40):
    """fingers laid over an edge; p = middle of the knuckles, fingers hang down at ang=0"""
    T = tf(p, ang, s, f)
    g = shape("-31,-6! -33,-22 -22,-36 0,-40 24,-36 34,-20 31,-4!")
    a.both(T(g), '{skin}', '{skinLine}', 3.4)
    for i in range(n):
        x = -23 + i * 15.4
        finger(a, T, [(x, -14), (x + 0.5, l * 0.4), (x, l - (6 if i in (0, 3) else 0))], [15, 15, 12])
    a.fill(T(U(*[ell(-23 + i * 15.4, -13, 6, 8) for i in range(n)])), '{skin}')


def punch(a, p, ang, s=1.0, f=1):
    """fist towards the viewer; p = middle"""
    T = tf(p, ang, s, f)
    g = shape("-36,-20 -30,-34 0,-38 30,-34 38,-18 38,12 26,32 -4,36 -30,30 -38,8")
    a.both(T(g), '{skin}', '{skinLine}', 3.6)
    a.fill(T(cel(g, -6, -5)), '{skinShade}')
    for i in range(4):
        q = ell(-27 + i * 18, -8, 9.4, 21)
        a.both(T(q), '{skin}', '{skinLine}', 3)
        a.fill(T(cel(q, -3, -4, r=0.6)), '{skinShade}')
    t = ribbon("34,8 14,20 -12,18", [20, 19, 15])
    a.both(T(t), '{skin}', '{skinLine}', 3.2)


def streak(a, p, q, r):
    """wake of a ball that came from p to q"""
    d, m = unit(p, q)
    p, q = np.array(p, float), np.array(q, float)
    for k, o in ((0.96, 0.5), (0.6, 0.6)):
        a.fill(poly([tuple(p + (q - p) * (1 - k) * 0.6), tuple(q + m * r * k), tuple(q - m * r * k)]), '#ffffff', o)


def thing(a, drawn, p, ang, s=1.0, f=1):
    """something drawn for the head, laid elsewhere: p = where the middle of the head would be"""
    R = np.array([[math.cos(math.radians(ang)), -math.sin(math.radians(ang))], [math.sin(math.radians(ang)), math.cos(math.radians(ang))]])
    drawn.el = drawn.el[1:]  # its shadow stays on the forehead
    a.lay(drawn, lambda P: (np.array(P, float) * [f * s, s]) @ R.T + np.array(p, float), ang, s)


def cap(a, *at):
    thing(a, accessory('cap'), *at)


def helmet(a, *at):
    thing(a, turn.helmet(), *at)


def trunk(a, o, N, H, l, r, dx, *limbs):
    """torso with the shadows of the chin and of the arms that lie before it"""
    T, _, _ = frame(N, H)
    torso(a, o, N, H, l, r, dx)
    half = pts("40,168! 78,179 112,191 134,212 138,250 118,300 109,350 95,430 96,506!")
    P = T(shape([(x * (r if x > 0 else l), y, c) for x, y, c in half + [(-x, y, c) for x, y, c in half[::-1]]])).buffer(-2)
    S = [T(shape([(-52 + dx, 150, True), (52 + dx, 150, True), (50 + dx, 196), (22 + dx, 226), (-24 + dx, 222), (-52 + dx, 190)]))]
    for s, e, w in limbs:
        S.append(mv(U(seg(s, e, [78, 70, 58]), seg(e, w, [58, 54, 44])), 7, 17))
    a.fill(U(S).intersection(P), '{line}', 0.15)


def legs(a, o, N, H, l, r, k1, k2):
    lower(a, o, N, H, l, r, dict(h=(H[0] + 44, H[1] + 56), k=k1, wt=(146, 132, 112)), dict(h=(H[0] - 44, H[1] + 56), k=k2, wt=(150, 134, 112)))


def burst(a, p, r, n=11, ang=0):
    """where bat and ball meet"""

    def star(R, q, o=0):
        return poly(
            [
                (
                    p[0] + math.cos(math.radians(ang + o + i * 180 / n)) * (R if i % 2 else R * q),
                    p[1] + math.sin(math.radians(ang + o + i * 180 / n)) * (R if i % 2 else R * q),
                )
                for i in range(2 * n)
            ]
        )

    a.fill(star(r * 1.5, 0.5, 8), '{team2}', 0.85)
    a.fill(star(r * 1.1, 0.55), '#ffffff')


# What goes on beside her does so to the edges of a whole screen.
LEFT, RIGHT = -480, 1333


# ------------------------------------------------------------ plays
def pitch_follow(a, f, o):
    N, H = (444, 474), (318, 790)
    sl, sr = sh(N, H, 1.0, 0.84)
    A = (sl, (366, 672), (548, 590))
    arm(a, o, (sr[0] - 6, sr[1] + 4), (676, 610), (626, 690), 4, 4)
    glove(a, (628, 684), 214, 0.92, 1, False)
    legs(a, o, N, H, 1.0, 0.9, (560, 1000), (250, 1060))
    neckp(a, (454, 500), (440, 440))
    trunk(a, o, N, H, 1.0, 0.84, 24, A)
    arm(a, o, *A, -10, -6, wf=(62, 64, 50))
    hand_open(a, (544, 592), 74, 1, 1.45, 0.9)
    streak(a, (520, 520), (628, 414), 29)
    baseball(a, (628, 414), 30, 30)


def bat_hit_left(a, f, o):
    bat_hit(a, f, o, True)


def bat_hit(a, f, o, left=False):
    N, H = (452, 474), (500, 800)
    sl, sr = sh(N, H, 0.84, 1.0)
    A = (sr, (560, 690), (446, 668))
    B = (sl, (330, 640), (412, 676))
    if left:
        A, B = (sl, (322, 670), (440, 712)), (sr, (590, 668), (424, 664))  # the other hand lies above
    legs(a, o, N, H, 0.88, 1.0, (640, 1060), (330, 1080))
    neckp(a, (450, 500), (450, 440))
    trunk(a, o, N, H, 0.84, 1.0, -24, A, B)
    arm(a, o, *A, 6, 4)
    arm(a, o, *B, -6, -4)
    T = lambda g: mv(rot(g, -133, (0, 0)), 452, 716)
    g = ribbon([(-20, 0), (0, 0), (60, 0), (140, 0), (220, 0), (286, 0), (300, 0)], [19, 18, 23, 38, 62, 82, 80])
    a.fill(T(g), '{bat}')
    a.fill(T(g.difference(mv(g, 0, 17)).buffer(-1).buffer(1)), '{batShade}')
    a.fill(T(ribbon([(130, 5), (270, 20)], [1, 7, 1])), '#ffffff', 0.55)
    a.line(T(g), '{line}', 3.8)
    gr = g.intersection(box(-60, -40, 66, 40))
    a.both(T(gr), '{belt}', '{line}', 3.6)
    a.both(T(ell(-24, 0, 8, 17)), '{belt}', '{line}', 3.4)
    for x, k in ((10, 1.1), (58, 1.2)):
        grip(a, lambda g, k=k: T(sc(g, k, k, (x, 0))), x, 1)
    burst(a, (222, 446), 66)
    baseball(a, (222, 446), 33, 30)


def bat_follow(a, f, o):
    N, H = (424, 474), (446, 806)
    sl, sr = sh(N, H, 0.84, 1.0)
    A = (sr, (640, 672), (592, 610))
    legs(a, o, N, H, 0.88, 1.0, (560, 1080), (330, 1080))
    neckp(a, (420, 500), (428, 440))
    trunk(a, o, N, H, 0.84, 1.0, -24)
    T = bat2(f, (604, 690), -86, 430)
    arm(f, o, *A, -8, 4)
    grip(f, T, 66, -1)
    arm(f, o, (sl[0], sl[1] + 2), (222, 470), (300, 318), 8, -4)
    g = lambda q: mv(rot(q, -28, (0, 0)), 300, 316)
    h = shape("-19,8! -24,-20 -16,-44 10,-60 60,-72 96,-72 104,-64 96,-56 70,-48 40,-34 26,-14 19,8!")
    f.both(g(h), '{skin}', '{skinLine}', 3.6)
    f.fill(g(cel(h, -4, -7)), '{skinShade}')
    for c in ("30,-50 66,-62 98,-65",):
        f.line(g(curve(c)), '{skinLine}', 2.6)


def catch_home(a, f, o):
    N, H = (420, 474), (356, 800)
    sl, sr = sh(N, H, 1.0, 0.86)
    A = (sl, (312, 690), (470, 690))
    legs(a, o, N, H, 1.0, 0.9, (600, 1000), (230, 1060))
    neckp(a, (430, 500), (426, 440))
    trunk(a, o, N, H, 1.0, 0.86, 22)
    protector(a, N, H, 1.0, 0.86, 22)
    arm(a, o, sr, (650, 580), (574, 680), 4, 4, wf=(62, 64, 52))
    arm(a, o, *A, -6, -4, wf=(60, 60, 48))
    bigmitt(a, (556, 706), 10, 1.42)
    hand_open(a, (466, 690), 66, -1, 1.25, 0.5)


def throw_two(a, f, o):
    N, H = (414, 476), (486, 796)
    sl, sr = sh(N, H, 1.0, 0.86)
    legs(a, o, N, H, 1.0, 0.9, (680, 1030), (380, 1060))
    neckp(a, (420, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.86, 22)
    arm(a, o, sr, (618, 632), (582, 504), -6, -4)
    glove(a, (580, 504), 8, 1.05, 1, False)
    arm(a, o, sl, (214, 560), (238, 392), -6, 6, wf=(56, 56, 44))
    hand_ball(a, (238, 390), 6, 1.4)


def catch_fence(a, f, o):
    N, H = (414, 476), (392, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (420, 500), (410, 440))
    trunk(a, o, N, H, 1.0, 0.86, 20)
    arm(f, o, sr, (634, 440), (586, 300), -6, -8)
    glove(f, (586, 302), 2, 1.16)
    arm(f, o, sl, (250, 650), (250, 700), -6, 0)
    # top of the fence
    top = lambda d: "%d,%d! -60,%d! 430,%d 920,%d! %d,%d!" % (LEFT, 708 + d, 708 + d, 690 + d, 706 + d, RIGHT, 706 + d)
    band = lambda u, d: shape(top(u) + ' ' + ' '.join(top(d).split()[::-1]))
    f.both(shape(top(10) + " %d,1000! %d,1000!" % (RIGHT, LEFT)), '{team1Shade}', '{line}', 3.6)
    for x in (106, 330, 552, 776):
        f.line(curve([(x, 706), (x - 2, 1000)]), '{line}', 3.4)
    f.fill(band(20, 38), '{line}', 0.25)
    f.both(band(-18, 20), '{team2}', '{line}', 3.6)
    f.fill(band(5, 18), '{team2Shade}')
    grab(f, (256, 690), -2, 1.3)


def catch_dive(a, f, o):
    N, H = (398, 486), (170, 690)
    sl, sr = sh(N, H, 0.95, 0.95)
    arm(a, o, (sl[0] + 4, sl[1] + 10), (188, 470), (206, 330), -6, 6)
    hand_open(a, (206, 326), -14, -1, 1.1)
    lower(a, o, N, H, 0.95, 0.95, dict(h=(120, 680), k=(-80, 640), wt=(136, 126, 110)), dict(h=(120, 730), k=(-80, 800), wt=(140, 130, 110)))
    A = ((sr[0], sr[1]), (462, 716), (546, 692))
    neckp(a, (410, 498), (424, 440))
    trunk(a, o, N, H, 0.95, 0.95, 16, A)
    dust(a, [(250, 806, 52), (360, 822, 44), (560, 818, 58), (650, 800, 30)])
    arm(f, o, *A, 8, -4, wf=(60, 60, 50))
    glove(f, (538, 690), 34, 1.3)


def catch_stretch(a, f, o):
    N, H = (410, 480), (316, 800)
    sl, sr = sh(N, H, 1.0, 0.84)
    A = (sr, (622, 668), (560, 720))
    arm(a, o, (sl[0] + 4, sl[1] + 4), (214, 610), (200, 480), -6, 6)
    hand_open(a, (200, 476), -16, -1, 1.1)
    legs(a, o, N, H, 1.0, 0.9, (560, 1000), (220, 1060))
    neckp(a, (420, 504), (426, 440))
    trunk(a, o, N, H, 1.0, 0.84, 24, A)
    arm(f, o, *A, 8, 4, wf=(62, 64, 54))
    glove(f, (548, 724), 6, 1.62)


def run_third(a, f, o):
    N, H = (432, 474), (326, 800)
    sl, sr = sh(N, H, 1.0, 0.84)
    A = (sr, (654, 706), (596, 590))
    helmet(a, (258, 256), -38, 0.6)
    arm(a, o, (sl[0] + 6, sl[1] + 6), (196, 610), (262, 740), -6, 4)
    legs(a, o, N, H, 1.0, 0.9, (540, 1000), (240, 1060))
    neckp(a, (440, 500), (432, 440))
    trunk(a, o, N, H, 1.0, 0.84, 24, A)
    arm(a, o, *A, 6, 4, wf=(62, 64, 50))
    punch(a, (588, 556), -14, 1.25)


def leap(a, f, o):
    N, H = (424, 476), (452, 806)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (600, 900), (330, 980))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    arm(a, o, sl, (214, 470), (238, 290), -8, 6)
    fist_side(a, (238, 286), 6, 1, 1.3)
    arm(a, o, sr, (636, 500), (604, 338), 8, -6)
    hand_open(a, (604, 334), 8, 1, 1.35)


def cap_tip(a, f, o):
    N, H = (424, 476), (420, 806)
    sl, sr = sh(N, H, 1.0, 0.9)
    arm(a, o, (sr[0] - 4, sr[1]), (612, 656), (470, 736), 6, 4)
    legs(a, o, N, H, 1.0, 0.92, (520, 1080), (340, 1080))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    arm(f, o, sl, (214, 480), (240, 330), -8, 6)
    cap(f, (246, 330), -16, 0.78)
    grab(f, (246, 300), 176, 1.15)


# ------------------------------------------------------------ moments without a ball
WEAR={'school':dict(long=('{uni1}','{uni1Shade}'),cuff='{cloth}',lap=('{uni2}','{uni2Shade}')),'track':dict(long=('{team1}','{team1Shade}'),cuff='{team1Shade}',stripe='{cloth}',lap=('{team1}','{team1Shade}')),
 'summer':dict(slv='{cloth}',slvS='{clothShade}',trim='{uni1}',fore='{skin}',foreS='{skinShade}',skin=1,len=.62,lap=('{uni2}','{uni2Shade}')),'festival':dict(slv='{team1}',slvS='{team1Shade}',trim='{cloth}',fore='{skin}',foreS='{skinShade}',skin=1,len=.84)}


def coat(a, outfit, N, H, l, r, dx):
    """the standing figure's upper clothes, turned"""
    T, ang, k = frame(N, H)

    def W(P):
        P = np.array(P, float)
        x, y = P[:, 0], P[:, 1]
        X = np.where(x > 0, x * r, x * l) + dx * np.clip(1 - (x / 110) ** 2, 0, 1)
        Y = (y - 176) * k
        t = math.radians(ang)
        return np.stack([N[0] + X * math.cos(t) - Y * math.sin(t), N[1] + X * math.sin(t) + Y * math.cos(t)], 1)

    worn = Art()
    body.COATS[outfit](worn)
    a.lay(worn, W, ang)
    P = T(shape([(-40 + dx, 172, True), (36 + dx, 172, True), (34 + dx, 190), (18 + dx, 208), (-20 + dx, 208), (-40 + dx, 188)]))
    a.fill(P, '{line}', 0.13)


def sleeved(a, o, s, e, w, b1=0, b2=0, wf=(60, 56, 46)):
    """arm in whatever she wears; w = wrist"""
    if 'slv' in o:
        return arm(a, o, s, e, w, b1, b2, cap=1.06 if o['len'] > 0.8 else 1, wf=(54, 50, 38) if wf == (60, 56, 46) else wf)
    c, cs = o['long']
    up = U(seg(sub(s, e, -0.04), e, [72, 76, wf[0] + 4], b1), ell(*s, 37, 37))
    fo = seg(e, sub(e, w, 0.93), [wf[0] + 4, wf[1] + 4, wf[2] + 4], b2)
    bent(a, up, fo, e, c, cs, r=34)
    d, n = unit(e, w)
    q = np.array(sub(e, w, 0.93))
    h = wf[2] * 0.5 + 3
    a.both(
        poly([tuple(q - n * h), tuple(q + n * h), tuple(q + d * 15 + n * (h - 2)), tuple(q + d * 15 - n * (h - 2))]).buffer(2), o['cuff'], '{line}', 3
    )
    d1, n1 = unit(s, e)
    m = np.array(e)
    k = 1 if np.dot(n1, d) > 0 else -1
    for t in (-14, 6):
        a.line(curve([tuple(m + n1 * k * 30 + d1 * t), tuple(m + n1 * k * 12 + d1 * (t + 5)), tuple(m - n1 * k * 4 + d1 * (t + 3))]), cs, 4)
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


def raised(a, o, s, e, w, b=0, wf=(54, 50, 38)):
    """arm with the hand up: the forearm hides the sleeve"""
    arm(a, o, s, e, w, 0, b, cap=1.06 if o['len'] > 0.8 else 1, wf=wf)
    c, cs, cl = o['fore'], o['foreS'], '{skinLine}' if o['skin'] else '{line}'
    fo = seg(e, w, list(wf), b)
    a.fill(mv(fo, 7, 5).intersection(seg(s, sub(s, e, o['len'] * 0.7), [70, 70])), '{line}', 0.14)
    a.fill(fo, c)
    a.fill(cel(fo, -8, -4), cs)
    edges(a, fo.boundary.difference(Point(*e).buffer(wf[0] * 0.62).intersection(seg(s, e, [20, wf[0], wf[0] - 2]))), cl, LW)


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


def grass(a, f, o, outfit):
    N, H = (416, 476), (396, 796)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (424, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    c, cs = o['lap']
    lap = shape("300,860! 330,740 400,680 480,676 540,690 620,672 690,720 730,860!")
    piece(a, lap, c, cs, sh=(-10, -12))
    a.line(curve("536,692 520,760 520,850"), '{line}', 3.2)
    if outfit != 'track':
        for x0, x1 in ((390, 372), (452, 446), (600, 606), (654, 676)):
            a.line(curve([(x0, 720), ((x0 + x1) / 2, 780), (x1, 850)]), cs, 4.5)
    else:
        a.line(curve("640,690 690,740 712,850"), '{cloth}', 6)
    sleeved(a, o, sl, (286, 690), (440, 704), -6, -6)
    sleeved(f, o, (sr[0] + 4, sr[1] + 16), (610, 690), (548, 500), 8, -6)
    T = tf((548, 500), -14, 1.05)
    g = shape("-20,6! -27,-16 -28,-42 -20,-58 2,-62 22,-54 27,-34 24,-12 19,6!")
    f.both(T(g), '{skin}', '{skinLine}', 3.6)
    f.fill(T(cel(g, -5, -4)), '{skinShade}')
    for i, y in enumerate((-52, -38, -25, -13)):
        finger(f, T, [(4, y + 2), (-16, y - 1), (-30 + i * 2, y + 3)], [13, 13, 11])
    hand_flat(a, (442, 704), 6, 1)
    a.line(curve("500,706 484,660 492,612"), '#57a84a', 6)
    flower(a, 493, 600, 15)
    blades(f, ((170, 120), (236, 84), (300, 58), (620, 64), (676, 110)))
    flower(f, 214, 742, 12)
    flower(f, 664, 728, 11, '#ffe3ee')


def read(a, f, o, outfit):
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (426, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    sleeved(a, o, sl, (262, 700), (318, 676), -4, 0)
    sleeved(a, o, sr, (616, 700), (566, 676), 4, 0)
    f.both(box(LEFT, 772, RIGHT, 900), '{bat}', '{line}', 3.6)
    f.fill(box(LEFT, 790, RIGHT, 900), '{batShade}')
    f.line([(LEFT, 790), (RIGHT, 790)], '{line}', 3)
    # the book stands open before her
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
        for i, y in enumerate((-27, -9, 9, 26)):
            finger(f, T, [(-6, y), (14, y - 1), (36 - (6 if i in (0, 3) else 0), y)], [16, 16, 13])
        f.fill(T(U(*[ell(-7, y, 8, 6) for y in (-27, -9, 9, 26)])), '{skin}')


def fan(a, f, o, outfit):
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    h = (262, 570)
    o = dict(o, len=0.7)
    neckp(a, (426, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    raised(f, o, (sl[0] + 2, sl[1] + 4), (240, 716), h, -4)
    T = tf(h, -2)
    f.line(T([(0, -20), (0, -110)]), '{batShade}', 9)
    f.both(T(ell(0, -128, 44, 42)), '#e2373f', '#7d1524', 3.6)
    f.fill(T(ell(0, -128, 44, 42).difference(ell(-7, -135, 44, 42))), '#b81f33')
    f.fill(T(ell(-16, -144, 9, 13, 35)), '#ffffff', 0.85)
    f.fill(T(ell(-3, -156, 4, 5)), '#ffffff', 0.8)
    fist_side(f, (h[0], h[1] + 2), -2, 1, 1.05)
    raised(f, o, (sr[0] + 2, sr[1] + 8), (614, 716), (576, 590), 4)
    T = tf((576, 570), 5)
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
    fist_side(f, (574, 594), 5, -1, 1.05)


def sparkler(a, f, o, outfit):
    R = random.Random(5)
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    o = dict(o, len=0.7)
    p = (574, 478)
    arm(a, o, (sl[0] + 6, sl[1] + 4), (268, 700), (400, 790), -4, 0, cap=1.06)
    neckp(a, (426, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    raised(f, o, (sr[0] + 2, sr[1] + 8), (616, 724), (560, 618), 4)
    f.line([(556, 600), p], '{metal}', 6)
    f.line([(556, 600), p], '{line}', 2)
    f.defs.append(
        '<radialGradient id="sparkler-g0" gradientUnits="userSpaceOnUse" cx="%g" cy="%g" r="%g"><stop offset="0" stop-color="#fff3c4" stop-opacity="0.9"/><stop offset="0.4" stop-color="#ffcf5e" stop-opacity="0.42"/><stop offset="1" stop-color="#ffb347" stop-opacity="0"/></radialGradient>'
        % (p[0] * Z, p[1] * Z, 126 * Z)
    )
    f.raw('<circle cx="%g" cy="%g" r="%g" fill="url(#sparkler-g0)"/>' % (p[0] * Z, p[1] * Z, 126 * Z))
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
    fist_side(f, (560, 622), -8, -1, 1.05)


def breath(a, f, o, outfit):
    N, H = (420, 476), (414, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    neckp(a, (426, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    sc_ = lambda: shape("322,500 340,470 400,460 470,462 522,474 534,506 508,536 440,548 366,540 330,526")
    piece(a, mv(sc_(), 0, -11), '{accent}', '{accentShade}', line='{accentLine}', sh=(-6, -12))
    a.line(curve("336,495 400,509 470,507 526,487"), '{accentShade}', 5)
    for c in ("340,475 352,499 346,521", "384,453 398,489 392,531", "470,453 480,489 472,529", "512,463 524,489 514,519"):
        a.line(curve(c), '{cloth}', 6)
    sleeved(f, o, (sl[0], sl[1] + 14), (318, 716), (430, 590), -6, -4)
    sleeved(f, o, (sr[0] + 2, sr[1] + 14), (616, 700), (532, 588), 6, 4)
    for x, s, r in ((446, 1, 16), (520, -1, -16)):
        T = tf((x, 582), r, 1.08, s)
        g = shape("-26,14! -32,-16 -30,-52 -12,-76 10,-76 26,-56 28,-18 24,14!")
        th = ribbon("14,-12 34,-34 34,-56", [24, 24, 20])
        piece(f, T(U(g, th).buffer(3).buffer(-3)), '{accent}', '{accentShade}', line='{accentLine}', sh=(-7 * s, -6))
        f.both(T(shape("-29,8! 0,14 29,8! 28,28! 0,34 -28,28!")), '{cloth}', '{accentLine}', 3.2)
    for x, y, r, q in ((566, 452, 26, 0.9), (606, 436, 34, 0.85), (648, 410, 28, 0.7), (612, 404, 22, 0.75), (676, 378, 16, 0.55)):
        f.fill(ell(x, y, r, r * 0.8), '#ffffff', q)


def petal(a, f, o, outfit):
    N, H = (420, 476), (400, 806)
    sl, sr = sh(N, H, 1.0, 0.86)
    sleeved(a, o, (sl[0] + 6, sl[1]), (276, 690), (400, 790), -6, 0)
    neckp(a, (426, 500), (424, 440))
    coat(a, outfit, N, H, 1.0, 0.86, 20)
    sleeved(f, o, (sr[0] + 2, sr[1] + 8), (574, 704), (592, 606), 4, 4)
    hand_open(f, (592, 602), 24, 1, 1.2, 0.8)
    for x, y, q in ((612, 536, 20), (640, 560, 70), (590, 470, 130), (644, 430, 10), (606, 400, 60)):
        g = mv(rot(shape("0,-15! -11,-6 -10,8 0,15 10,8 11,-6"), q, (0, 0)), x, y)
        f.both(g, '#ffc6da', '#e58aad', 2.4)


E = 'fly'
N_ = 'normal'
MOMENTS={'catch-dive':(catch_dive,dict(at=(424,448),rotate=12,facing='right',hair=E)),'catch-stretch':(catch_stretch,dict(at=(424,448),rotate=7,facing='right',hair=E)),
 'pitch-follow':(pitch_follow,dict(at=(440,448),rotate=6,facing='right',hair=E)),
 'bat-hit':(bat_hit,dict(at=(450,448),rotate=-5,facing='left',hair=E,card=(108,88,606,757))),
 'bat-hit-left':(bat_hit_left,dict(at=(450,448),rotate=-5,facing='left',hair=E)),
 'bat-follow':(bat_follow,dict(at=(428,448),rotate=7,facing='left',hair=N_)),
 'catch-home':(catch_home,dict(at=(426,448),rotate=5,facing='right',hair=E)),
 'throw-two':(throw_two,dict(at=(424,448),rotate=-3,facing='right',hair=E)),
 'catch-fence':(catch_fence,dict(at=(410,448),rotate=-4,facing='right',hair=N_)),
 'run-third':(run_third,dict(at=(432,448),rotate=6,facing='right',hair=E,card=(112,88,606,757))),
 'leap':(leap,dict(at=(424,448),rotate=-5,facing='right',hair=E)),
 'cap':(cap_tip,dict(at=(424,448),rotate=-3,facing='right',hair=N_,bare=1,card=(100,84,606,757)))}
OUT = {k: ('match',) if k.endswith('-left') else ('match', 'practice') for k in MOMENTS}
_N={'leap':((424,476),(452,806),.9),'cap':((424,476),(420,806),.9),'bat-follow':((424,474),(446,806),1.0),'throw-two':((414,476),(486,796),.86),'run-third':((432,474),(326,800),.84)}


def number_of(pose):
    if pose not in _N:
        return None
    N, H, r = _N[pose]
    T, ang, _ = frame(N, H)
    q = {}
    for o, (x, y, k) in dict(match=(50 * r + 14, 424, 0.62), practice=(16, 330, 1.0)).items():
        p = T(Point(x, y)).coords[0]
        q[o] = dict(x=round(p[0] * Z), y=round(p[1] * Z), rotate=round(ang, 1), scale=[round(k * Z * 0.94, 2), round(k * Z, 2)])
    return q


CARD = {pose: (206, 48, 776, 970) for pose in ('pitch-windup', 'pitch-windup-left')}  # the piece of an older close-up that fits a card
QUIET={'grass':(grass,('track','summer','school'),dict(at=(424,448),rotate=5,facing='right',hair=N_)),'read':(read,('summer','school'),dict(at=(424,448),rotate=4,facing='right',hair=N_)),
 'fan':(fan,('festival',),dict(at=(424,448),rotate=-4,facing='right',hair=N_)),'sparkler':(sparkler,('festival',),dict(at=(424,448),rotate=5,facing='right',hair=N_)),'breath':(breath,('track','school'),dict(at=(424,448),rotate=-3,facing='right',hair=N_)),'petal':(petal,('school','summer','track'),dict(at=(424,448),rotate=-4,facing='right',hair=E))}
for k, (fn, os_, h) in QUIET.items():
    MOMENTS[k] = (fn, h)
    OUT[k] = os_


def figure(outfit, pose):
    a, f = Art(), Art()
    q = (WEAR[outfit], outfit) if pose in QUIET else (CLOTHES[outfit],)
    MOMENTS[pose][0](a, f, *q)
    return a, (f if f.el else None)
