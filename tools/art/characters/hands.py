"""Hands of the standing figures, and what they hold."""
from pieces import *


def bat(a, p, ang, long=1):
    """wooden bat held at p, barrel pointing along ang"""
    T = lambda g: mv(rot(sc(g, long, 1), ang, (0, 0)), *p)
    g = ribbon([(-46, 0), (0, 0), (60, 0), (140, 0), (210, 0), (286, 0), (300, 0)], [15, 14, 17, 24, 33, 36, 34], caps='round')
    a.fill(T(g), '{bat}')
    a.fill(T(g.difference(mv(g, 0, -9)).buffer(-1).buffer(1)), '{batShade}')
    a.fill(T(ribbon([(150, -5), (260, -9)], [1, 4, 1])), '#ffffff', 0.5)
    a.line(T(g), '{line}', 3.4)
    gr = g.intersection(box(-60, -40, 52, 40))
    a.both(T(gr), '{belt}', '{line}', 3.4)
    for x in (-30, -14, 34, 46):
        a.line(T([(x, -6), (x + 6, 6)]), '{metal}', 2)
    a.both(T(ell(-50, 0, 6, 12)), '{belt}', '{line}', 3.2)
    a.fill(T(ell(226, 0, 13, 8)), '{batShade}', 0.7)


def bag(a):
    """for spikes and glove, on a strap over her shoulder"""
    strap = ribbon("-74,170 -90,226 -104,300 -124,372 -160,452 -176,500", [15, 16, 16, 14])
    a.both(strap, '{accent}', '{accentLine}', 3.2)
    g = shape("-232,506! -216,490 -180,486 -130,490 -112,500! -104,560 -106,622! -124,638 -180,642 -226,634 -240,620! -242,560")
    piece(a, g, '{team1}', '{team1Shade}', sh=(-14, -12), extra=ribbon("-214,494 -206,530 -214,560", [14, 8, 0.5], caps=''))
    a.fill(LineString(curve("-250,584 -174,592 -96,582")).buffer(9).intersection(g.buffer(-1.6)), '{cloth}')
    a.line("-224,512 -172,504 -118,514", '{line}', 3)
    a.both(shape("-186,498! -166,498! -168,520! -184,520!"), '{metal}', '{line}', 2.4)


def mitt(a, p, ang, f=1, size=1):
    """open glove with the ball in it; p = wrist"""
    T = lambda g: mv(rot(sc(g, f * size, size), ang, (0, 0)), *p)
    g = shape(
        "-26,10! -38,-12 -46,-42 -44,-70 -35,-90 -23,-94 -14,-84! -10,-97 2,-104 13,-97 16,-86! 24,-94 34,-88 39,-74 40,-58! 50,-60 60,-48 57,-26 46,-6 30,12!"
    )
    piece(a, T(g), '{glove}', '{gloveShade}', sh=(-9, -6))
    pal = shape("-24,-14 -30,-38 -22,-60 2,-66 24,-58 32,-36 24,-14 0,-6")
    a.fill(T(pal), '{gloveShade}', 0.75)
    for l in ("-14,-84 -14,-70 -12,-60", "16,-86 15,-72 12,-62", "40,-58 36,-48 32,-40"):
        a.line(T(curve(l)), '{line}', 2.8)
    for l in ("22,-76 34,-68", "22,-66 37,-57"):
        a.line(T(curve(l)), '{gloveLace}', 3)
    a.line(T(curve("-30,0 0,6 34,0")), '{gloveLace}', 3.2)
    c = ell(0, -38, 20, 20)
    a.fill(T(c), BALL)
    a.fill(T(cel(c, -6, -5)), BALL_SHADE)
    for s in (1, -1):
        l = curve([(s * 15, -52), (s * 7, -38), (s * 15, -24)])
        a.line(T(l), '{stitch}', 2.2)
        for q in l[4:-3:5]:
            a.line(T([(q[0] - 3, q[1] - 1.5), (q[0] + 3, q[1] + 1.5)]), '{stitch}', 1.6)
    a.line(T(c), '{line}', 3)


SIZE = 1.1  # of all hands, beside the units they are drawn in


def tf(p, ang, s=1.0, f=1):
    return lambda g: mv(rot(sc(g, f * s, s), ang, (0, 0)), *p)


def baseball(a, p, r=21, ang=0):
    c = ell(0, 0, r, r)
    T = lambda g: mv(rot(g, ang, (0, 0)), *p)
    a.fill(mv(c, *p), BALL)
    a.fill(mv(cel(c, -6, -5), *p), BALL_SHADE)
    for s in (1, -1):
        l = curve([(s * r * 0.78, -r * 0.72), (s * r * 0.36, 0), (s * r * 0.78, r * 0.72)])
        a.line(T(l), '{stitch}', 2.4)
        for q in l[4:-3:5]:
            a.line(T([(q[0] - 3, q[1] - 1.5), (q[0] + 3, q[1] + 1.5)]), '{stitch}', 1.8)
    a.line(mv(c, *p), '{line}', 3.4)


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


def fist(a, p, ang, flip=1, s=1.0, up=()):
    """raised fist, palm side to the viewer, pointing up at ang=0; p = wrist; up: fingers that are stretched"""
    T = tf(p, ang, s * SIZE, flip)
    # from the little one on: from its middle joint, which is uppermost, to the tip in her palm
    fingers = [
        ribbon([(x + lean, top), (x, (top - 24) / 2), (x * 0.94, -23)], [wide - 1, wide + 0.8, wide - 2])
        for x, top, lean, wide in ((-19.6, -42, -2, 13), (-7, -49, -1, 14.4), (6.8, -51, 0, 15), (20.4, -47, 1, 14.8))
    ]
    fingers = fingers[: len(fingers) - len(up)]
    stretched = [ribbon(finger, [15, 14, 13.4, 10.4]) for finger in up]
    thumb = ribbon("15,-2 27,-14 22,-28 8,-33 %s" % ("-12,-31" if len(up) > 1 else "-6,-32"), [16, 20, 17.6, 15, 11.4])
    palm = shape("-13,8! -17,-3 -24,-13 -27,-26 -25,-40 0,-45 25,-40 28,-27 26,-12 18,-2 13,8!")
    whole = soft(U(palm, thumb, *fingers), 1.2)
    hand(a, T, U(whole, *stretched), (-5, -4))
    a.fill(T(U(mv(thumb, -1, 5), *[cel(finger, -3, -4, r=0.6) for finger in fingers]).intersection(whole.buffer(-1.5)).difference(thumb)), '{skinShade}')
    for finger in fingers:
        edges(a, T(finger.boundary.intersection(whole.buffer(-1.6))), '{skinLine}', 2.4)
    a.fill(T(thumb.buffer(-1)), '{skin}')
    edges(a, T(thumb.boundary.difference(shape("9,-20! 40,-24! 40,20! 2,20!"))), '{skinLine}', 2.8)


def fist_back(a, p, ang, flip=1, s=1.0):
    """fist that is turned to herself, so one sees its back and the knuckles, which point up at ang=0; p = wrist"""
    T = tf(p, ang, s * SIZE, flip)
    fingers = [ribbon([(x * 0.94, -34), (x, top)], [wide, wide]) for x, top, wide in ((-19.6, -46, 13.4), (-6.8, -52, 14.6), (6.8, -53, 15), (20.2, -48, 14.8))]
    thumb = ribbon("13,-4 26,-16 33,-32 27,-47", [17, 18.5, 16.5, 12.4])
    back = shape("-13,8! -17,-4 -25,-18 -27,-40 0,-48 27,-42 26,-18 17,-4 13,8!")
    hand(a, T, soft(U(back, thumb, *fingers), 1.2), (-5, -4))
    for x, y in ((-13.4, -51), (0, -55), (13.6, -53)):
        a.line(T(curve([(x, y), (x * 0.98, y + 7), (x * 0.94, y + 15)])), '{skinLine}', 2.4)
    edges(a, T(thumb.boundary.intersection(U(back, *fingers).buffer(-1)).difference(box(-40, -20, 40, 20))), '{skinLine}', 2.8)


def clenched(a, p, ang, flip=1, s=1.0):
    """round something that goes up through it, such as a bat; the forefinger is uppermost, p = wrist"""
    T = tf(p, ang, s * SIZE, flip)
    fingers = [
        ribbon([(-15, y + 4), (2, y), (end, y + 2.5)], [wide - 1, wide + 0.4, wide - 1.4])
        for y, end, wide in ((-50, 17, 14.6), (-37, 21, 14.8), (-24, 19.5, 14.2), (-12.4, 14, 12.6))
    ]
    thumb = ribbon("17,-42 20,-54 8,-62 -7,-60", [14, 15.5, 14.5, 12.4])
    hand(a, T, U(shape("-12,8! -19,-4 -27,-20 -27,-44 -16,-56 4,-56 20,-44 22,-16 13,8!"), thumb, *fingers), (-5, -4))
    for finger in fingers[::-1]:
        a.fill(T(finger.buffer(-1)), '{skin}')
        a.fill(T(cel(finger, -3, -4, r=0.6)), '{skinShade}')
        edges(a, T(finger.boundary.difference(box(-40, -80, -11, 20))), '{skinLine}', 2.6)
    a.fill(T(thumb.buffer(-1)), '{skin}')
    edges(a, T(thumb.boundary.difference(ell(19, -42, 9, 8))), '{skinLine}', 2.8)


PALM = shape("-12,-4! -14,10 -18,25 -19,39 -11,50 8,50 17,40 18,25 15,10 12,-4!")
WRIST = box(-40, -20, 40, 2)  # no line parts the hand from its arm
# of a hand that does nothing, from the little one to the forefinger, which lies before the others
LOOSE = (
    ("12,33 20,51 20,67", [12.6, 11.6, 8.8]),
    ("6,39 13,64 12,85", [13.4, 12.6, 9.2]),
    ("-2,41 2,69 -1,94", [14, 13, 9.4]),
    ("-10,35 -14,61 -16,84", [14.2, 13.2, 9.6]),
)


def hand_loose(a, p, ang, flip=1, thumb="-8,6 -19,18 -26,34 -27,50", s=1.0, long=1.0):
    """the back of a hand, pointing down at ang=0, with the thumb towards her; p = wrist"""
    T = lambda g: tf(p, ang, s * SIZE, flip)(sc(g, 1, long))
    fingers = [ribbon(*finger) for finger in LOOSE]
    whole = soft(U(PALM, *fingers), 1.5)
    a.fill(T(whole), '{skin}')
    a.fill(T(cel(whole, -5, -3)), '{skinShade}')
    for i, finger in enumerate(fingers[1:], 1):
        edges(a, T(finger.boundary.intersection(U(*fingers[:i]).buffer(-0.6)).difference(PALM)), '{skinLine}', 2.4)
    edges(a, T(whole.boundary.difference(WRIST)), '{skinLine}', 3.4)
    if thumb:
        thumb = ribbon(thumb, [17, 16, 13, 9.4])
        a.fill(T(thumb), '{skin}')
        edges(a, T(thumb.boundary.difference(shape("-14,-20! 20,-20! 20,34! -5,32 -9,18 -15,4"))), '{skinLine}', 3)


# From the little finger on: where it begins, bends and ends, and how far it turns out when she spreads them.
OPEN = (
    ("-18,-36 -27,-57 -30,-75", [14.4, 13.2, 10], -11),
    ("-7,-42 -13,-72 -13,-97", [15, 13.8, 10.4], -6),
    ("6,-43 5,-76 8,-104", [15.4, 14.2, 10.6], 0),
    ("18,-38 22,-67 29,-91", [15.2, 14, 10.6], 6),
)


def hand_open(a, p, ang, flip=1, s=1.0, spread=1.0):
    """open hand, palm to the viewer, pointing up at ang=0; p = wrist"""
    T = tf(p, ang, s * SIZE, flip)
    fingers = [rot(ribbon(way, wide), out * (spread - 1), pts(way)[0][:2]) for way, wide, out in OPEN]
    thumb = ribbon("8,-8 24,-18 37,-32 49,-47", [25, 21, 16, 11])
    palm = shape("-12,6! -15,-7 -23,-22 -25,-38 0,-46 25,-39 23,-24 15,-8 12,6!")
    g = soft(U(soft(U(palm, thumb), 9), *fingers), 1.6)
    hand(a, T, g, (-5, -3), 1)
    for one, other in zip(fingers, fingers[1:]):  # where they touch
        edges(a, T(other.boundary.intersection(one.buffer(2.6)).intersection(g.buffer(-1.8)).difference(palm.buffer(2))), '{skinLine}', 2.4)
    a.line(T(curve("1,-5 0,-18 7,-29 20,-35")), '{skinLine}', 2.2)
    a.line(T(curve("-16,-33 -6,-36 4,-34")), '{skinShade}', 2.6)


def hand_ball(a, p, ang, flip=1, s=1.1):
    """two fingers over the ball and the thumb below it, which is nearest to the viewer; the palm faces picture left, p = wrist"""
    T = tf(p, ang, s * SIZE, flip)
    middle = ribbon("21,-34 37,-60 33,-88 13,-102 -5,-100", [17, 16, 15.4, 14.4, 11.4])
    forefinger = ribbon("22,-38 31,-60 25,-81 7,-92 -9,-88", [17, 16.4, 15.6, 14.4, 11.6])
    thumb = ribbon("-7,-6 -22,-22 -31,-41 -24,-58", [20, 19, 16, 12.4])
    palm = shape("-13,8! -18,-6 -20,-24 -12,-42 8,-48 29,-44 29,-30 25,-14 18,-3 13,8!")
    hand(a, T, soft(U(palm, thumb, middle), 1.2), (-5, -4))
    baseball(a, tuple(T(Point(-2, -67)).coords[0]), 26.5 * s, ang - 20 * flip)
    folded = [ribbon([(20, y), (6, y - 3), (end, y + 3)], [14, 14.6, 12]) for y, end in ((-33, -9), (-20, -7))]
    thumb_root = shape("3,12! -28,12! -25,-14 -15,-23 -6,-24 3,-16!")
    for finger, root, width in (*[(f, box(13, -80, 60, 20), 2.6) for f in folded], (forefinger, ell(22, -36, 9.4, 9), 3.2), (thumb, thumb_root, 3.2)):
        a.fill(T(finger.buffer(-1)), '{skin}')
        a.fill(T(cel(finger, -4, -4, r=0.6).difference(root)), '{skinShade}')
        edges(a, T(finger.boundary.difference(root)), '{skinLine}', width)


def mitt_back(a, p, ang, f=1, s=1.0):
    """glove seen from the back of the hand"""
    T = lambda g: mv(rot(sc(g, f * s, s), ang, (0, 0)), *p)
    th = shape("20,8! 44,-6 58,-32 52,-54 38,-56 28,-38 22,-16")
    piece(a, T(th), '{glove}', '{gloveShade}', sh=(-6, -5))
    g = shape("-28,14! -42,-12 -50,-46 -46,-78 -34,-94 -22,-92 -14,-104 0,-108 12,-100 22,-96 34,-84 38,-54 34,-20 28,14!")
    piece(a, T(g), '{glove}', '{gloveShade}', sh=(-9, -6))
    for l in ("-22,-90 -20,-62 -16,-38", "0,-104 2,-70 2,-40", "20,-94 20,-66 18,-42"):
        a.line(T(curve(l)), '{line}', 3)
    a.line(T(curve("-44,-58 -8,-52 36,-60")), '{gloveLace}', 3.2)
    a.both(T(shape("-29,-2! 0,4 29,-2! 28,16! 0,21 -28,16!")), '{gloveLace}', '{line}', 3.2)


# ------------------------------------------------------------ at the end of an arm: elbow, wrist, side (1 = picture right)
def down(a, e, w, f):
    hand_loose(a, w, 4 * f, f)


def lap(a, e, w, f):
    hand_loose(a, w, 44 * f, f)


def clasp(a, e, w, f):
    hand_loose(a, w, 26 * f, f)


def on_hip(a, e, w, f):
    """round her side, with the thumb behind her"""
    hand_loose(a, w, 46 * f, f, thumb=None, long=0.72)


def clasped(a, e, w, f):
    """one hand on the other, before her"""
    hand_loose(a, w, 62 * f, f)


# A palm that is turned to the viewer has its thumb on the side of her head.
def raised(a, e, w, f):
    fist(a, sub(e, w, 1.02), 6 * f, -f, 1.12)


def pumped(a, e, w, f):
    fist(a, sub(e, w, 1.02), -14 * f, -f, 1.06)


TWO_FINGERS = ("6,-38 2,-68 -4,-95", "18,-36 23,-64 30,-88")


def saluting(a, e, w, f):
    """two fingers at her temple: a greeting of those who don't say much"""
    fist(a, sub(e, w, 1.02), -22 * f, -f, 1.1, ("6,-38 5,-68 5,-97", "18,-36 20,-66 20,-91"))


def victorious(a, e, w, f):
    """two fingers spread"""
    fist(a, sub(e, w, 1.02), 8 * f, -f, 1.12, TWO_FINGERS)


def pointing(a, e, w, f):
    """up, as who explains something"""
    fist(a, sub(e, w, 1.02), 2 * f, -f, 1.1, ("18,-36 19,-64 17,-92",))


def pondering(a, e, w, f):
    """with the bent forefinger at her chin"""
    fist(a, sub(e, w, 1.02), -16 * f, -f, 1.08, ("18,-36 24,-56 13,-70",))


def offering(a, e, w, f):
    hand_open(a, sub(e, w, 0.99), 52 * f, -f, 1.14, 0.6)


def entwined(a, e, w, f):
    """one hand round the other, below her chin"""
    clenched(a, sub(e, w, 1.02), -34 * f, -f, 1.06)


def around(a, e, w, f):
    clenched(a, sub(e, w, 1.02), 4 * f, -f, 1.08)


def in_mitt(a, e, w, f):
    mitt(a, sub(e, w, 0.96), -4, -1, 1.24)


def on_neck(a, e, w, f):
    """round the bat behind her neck"""
    fist(a, sub(e, w, 1.02), -4 * f, -f, 1.1)


def with_ball(a, e, w, f):
    hand_ball(a, sub(e, w, 0.98), 14 * f, -f, 1.12)


def with_mitt(a, e, w, f):
    mitt_back(a, w, 180 + along(e, w) - 12 * f, f, 1.22)


def on_mitt(a, e, w, f):
    hand_loose(a, w, along(e, w), f, thumb=None)


def behind_head(a, e, w, f):
    """which hides the fingers"""
    hand_loose(a, w, along(e, w) - 22 * f, -f)


def spread(a, e, w, f):
    """as who is about to hop"""
    hand_loose(a, w, -56 * f, f, thumb=None, long=0.9)


def rice_ball(a, T):
    """from which somebody has bitten; T puts its middle where it belongs"""
    bite = U(ell(7, -42, 12, 11), ell(24, -29, 12, 11), ell(36, -12, 9, 9), box(6, -60, 60, -34))
    whole = shape("0,-46 17,-34 38,6 34,28 0,33 -34,28 -38,6 -17,-34")
    piece(a, T(whole.difference(bite)), BALL, BALL_SHADE, sh=(-7, -5))
    piece(a, T(shape("-15,2! 15,2! 16,33! -16,33!")), '{belt}', '{line}', sh=(-4, -3), w=3)
    a.fill(T(ell(5, -19, 7, 6)), '#f0768a')
    for x, y in ((-16, -12), (-24, 12), (25, 8), (4, -10)):
        a.line(T([(x - 4, y), (x + 2, y - 3)]), BALL_SHADE, 3)


def in_fingers(a, T, food):
    """on the palm, with the fingers round one side and the thumb on the other; food draws it as T lays it there"""
    hand(a, T, shape("-16,6! -24,-10 -42,-22 -50,-44 0,-60 46,-44 40,-22 24,-10 16,6!"))
    food(a, lambda g: T(mv(g, 0, -66)))
    for y, end in ((-71, -27), (-59, -23), (-47, -24), (-35, -29)):
        finger = ribbon([(-49, y - 1), (end, y + 2)], [14, 13])
        a.both(T(finger), '{skin}', '{skinLine}', 3)
        a.fill(T(cel(finger, 3, -4, r=0.6)), '{skinShade}')
    thumb = ribbon("26,-22 44,-32 45,-48 30,-56", [19, 18, 15, 12])
    a.fill(T(thumb.buffer(-1)), '{skin}')
    edges(a, T(thumb.boundary.difference(ell(24, -19, 15, 14))), '{skinLine}', 3)


def salted_rice_ball(a, T):
    piece(a, T(shape("0,-46 17,-34 38,6 34,28 0,33 -34,28 -38,6 -17,-34")), BALL, BALL_SHADE, sh=(-7, -5))
    piece(a, T(shape("-15,2! 15,2! 16,33! -16,33!")), '{belt}', '{line}', sh=(-4, -3), w=3)


def torn_rice_ball(a, T, larger):
    """one of both parts, torn from top to bottom"""
    torn = shape("-50,-60! 18,-60! 14,-34 5,-24 11,-12 3,0 10,12 4,24 8,44! -50,44!")
    part = torn if larger else box(-60, -60, 60, 60).difference(torn)
    whole = shape("0,-46 17,-34 38,6 34,28 0,33 -34,28 -38,6 -17,-34")
    piece(a, T(whole.intersection(part)), BALL, BALL_SHADE, sh=(-7, -5))
    piece(a, T(shape("-21,0! 25,0! 26,33! -22,33!").intersection(part)), '{belt}', '{line}', sh=(-4, -3), w=3)


def with_rice_ball(a, e, w, f):
    in_fingers(a, tf(w, 6 * f, 1.02, f), lambda a, T: salted_rice_ball(a, lambda g: T(mv(sc(g, 1.34, 1.34), 0, -12))))


def with_larger_half(a, e, w, f):
    """held out to somebody"""
    in_fingers(a, tf(w, 16 * f, 1.2, f), lambda a, T: torn_rice_ball(a, lambda g: T(mv(sc(g, -1.4, 1.4), -15, -14)), True))


def with_smaller_half(a, e, w, f):
    in_fingers(a, tf(w, -22 * f, 0.98, f), lambda a, T: torn_rice_ball(a, lambda g: T(mv(sc(g, 1.5, 1.4), -24, -14)), False))


def ready_to_catch(a, e, w, f):
    bigmitt(a, sub(e, w, 0.96), -4, 0.92, ball=False)


def waving(a, e, w, f):
    hand_open(a, sub(e, w, 0.98), 10 * f, -f, 1.14)


def hailing(a, e, w, f):
    hand_open(a, sub(e, w, 0.98), 6 * f, -f, 1.18, 1.4)


def shyly_waving(a, e, w, f):
    hand_open(a, sub(e, w, 0.98), -2 * f, -f, 1.04, 0.4)


def along(e, w):
    """by how much a hand turns that points where the arm does"""
    return math.degrees(math.atan2(e[0] - w[0], w[1] - e[1]))


def on_arm(a, e, w, f):
    """round the other arm"""
    hand_loose(a, w, along(e, w) - 16 * f, f, "-6,6 -21,18 -30,33 -31,50")


def holding(a, e, w, f):
    """her other elbow, round which the fingers end"""
    hand_loose(a, w, along(e, w) - 6 * f, f, "-6,6 -20,16 -31,28 -36,44", long=0.74)


def in_pocket(a, e, w, f):
    T = tf(w, along(e, w), 1, f)
    palm = PALM.intersection(box(-40, -20, 40, 34))
    a.fill(T(palm), '{skin}')
    a.fill(T(cel(palm, -5, -3)), '{skinShade}')
    edges(a, T(palm.boundary.difference(WRIST)), '{skinLine}', 3.4)
    a.line(T(curve("-30,36 0,37 29,28")), '{line}', 3.8)
    thumb = ribbon("-7,10 -19,24 -25,46", [17, 15.5, 12])
    a.fill(T(thumb), '{skin}')
    edges(a, T(thumb.boundary.difference(shape("-13,-20! 20,-20! 20,32! -6,32 -8,20 -13,8"))), '{skinLine}', 3)


def microphone(a, e, w, f):
    T = lambda g: mv(rot(g, -24, (0, 0)), w[0] - 8, w[1] - 28)
    piece(a, T(ribbon([(0, 30), (0, -50)], [15, 21])), '{belt}', '{line}', sh=(-4, -2))
    a.both(T(box(-13, -56, 13, -46).buffer(1)), '{accent}', '{line}', 3)
    piece(a, T(ell(0, -70, 19, 20)), '{metal}', '{clothShade}', sh=(-6, -5))
    for q in (-8, 0, 8):
        a.line(T([(q - 6, -84 + abs(q) * 0.5), (q + 6, -56 - abs(q) * 0.4)]), '{clothShade}', 2.2)
    clenched(a, sub(e, w, 1.0), -24, -1)


def parcel(a, e, w, f):
    """with both hands on it"""
    piece(a, shape("-104,318! -84,300! 84,300! 104,318!"), '{gloveLace}', '{bat}', sh=(-2, -4))
    piece(a, box(-104, 318, 104, 448), '{bat}', '{batShade}', sh=(-12, -8))
    a.fill(box(-16, 320, 16, 446), '{gloveLace}')
    a.fill(box(-13, 302, 13, 316), '{gloveLace}')
    a.both(box(34, 356, 88, 396), '{cloth}', '{line}', 2.6)
    for y in (366, 376, 386):
        a.line([(41, y), (80 if y < 386 else 64, y)], '{clothShade}', 3.4)
    for s in (1, -1):
        M = SIDES[s < 0]
        a.both(M(shape("98,388 114,392 121,412 116,440 100,450! 98,420")), '{skin}', '{skinLine}', 3.2)
        for y, tip in ((396, 82), (410, 76), (424, 77), (437, 84)):
            a.both(M(ribbon([(107, y), (94, y - 2), (tip, y)], [14, 14, 10.5])), '{skin}', '{skinLine}', 2.8)
        a.fill(M(shape("103,392! 112,394 117,412 113,438 103,442!")), '{skin}')


def unseen(a, e, w, f):
    pass


RAISED = {'fist': raised, 'ball': with_ball, 'rice ball': with_rice_ball, 'larger half': with_larger_half, 'smaller half': with_smaller_half, 'bat': around, 'glove': in_mitt, 'mitt': ready_to_catch, 'open': waving, 'high': hailing, 'shy': shyly_waving, 'pumped': pumped, 'salute': saluting, 'finger': pointing, 'victory': victorious, 'on neck': on_neck, 'thought': pondering, 'offered': offering, 'entwined': entwined, 'mic': microphone, 'parcel': parcel, 'behind parcel': unseen}
BEFORE = RAISED | {'on shoulder': around, 'crossed': on_arm, 'round mitt': on_arm, 'on mitt': on_mitt, 'behind head': behind_head, 'hold': holding, 'hidden': unseen, 'strap': around}  # these lie before the sleeve
HANDS = BEFORE | {'down': down, 'in mitt': with_mitt, 'lap': lap, 'clasp': clasp, 'clasped': clasped, 'hip': on_hip, 'out': spread, 'back': unseen, 'pocket': in_pocket}
JOINED = ('down', 'out', 'lap', 'clasp', 'clasped', 'hip', 'pocket')  # these go on where a bare arm ends
SLEEVED = BEFORE.keys() - {'glove', 'mitt', 'parcel', 'behind parcel', 'hidden'}  # these come out of a cuff that lies before their wrist
CROSSING = ('crossed', 'hold')
