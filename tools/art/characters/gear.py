"""Things for the figures of the moments: in their hands, on their heads and around them."""
from closeup import *
from acc import accessory
from hands import bigmitt, tf
import turn

Z = 1.5  # pixels of the parts for each unit
# Things beside her have to reach the edges of a whole screen.
LEFT, RIGHT = -480, 1333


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


def finger(a, T, c, w, nail=False):
    g = ribbon(c, w)
    a.both(T(g), '{skin}', '{skinLine}', 3.2)
    a.fill(T(cel(g, -4, -3, r=0.8)), '{skinShade}')


def grab(a, p, ang, s=1.0, f=1, l=40):
    """fingers bent over an edge, their middle joints uppermost; p = middle of the knuckles, they hang down at ang=0, the forefinger first"""
    T = tf(p, ang, s, f)
    fingers = [
        ribbon([(x * 0.97, top), (x * 1.05, (top + l) * 0.4), (x * 0.84, l - short)], [wide - 1, wide + 0.6, wide - 4])
        for x, top, short, wide in ((-24, -27, 5, 17), (-7.6, -32, 0, 17.4), (8.8, -30, 2, 16.8), (24, -23, 10, 15.2))
    ]
    whole = soft(U(*fingers), 1.4)
    below = box(-60, -7, 60, 90)  # round the joints no line parts them
    a.both(T(whole), '{skin}', '{skinLine}', 3.4)
    a.fill(T(U(*[cel(finger, -4, -3, r=0.8) for finger in fingers]).intersection(whole.buffer(-1.5)).intersection(below)), '{skinShade}')
    for one, other in zip(fingers, fingers[1:]):
        edges(a, T(other.boundary.intersection(one.buffer(0.4)).intersection(below)), '{skinLine}', 2.6)


def pinch(a, p, ang, s, held):
    """hand that holds something between its fingers and its thumb, pointing up at ang=0; p = wrist"""
    T = tf(p, ang, s)
    hand(a, T, shape("-16,6! -23,-12 -28,-34 -26,-62 0,-72 22,-62 27,-38 23,-14 16,6!"))
    for x in (-13, 0, 12):
        a.line(T([(x * 0.9, -40 - x * 0.3), (x, -66)]), '{skinLine}', 2.4)
    held()
    thumb = ribbon("13,-6 25,-26 20,-46 9,-60", [15, 19, 17, 13.4])
    a.fill(T(thumb), '{skin}')
    a.fill(T(cel(thumb, -4, -3, r=0.6)), '{skinShade}')
    edges(a, T(thumb.boundary.difference(shape("2,10! 0,-14 12,-24 40,-20 40,10!"))), '{skinLine}', 3.2)


def punch(a, p, ang, s=1.0, f=1):
    """fist close to the viewer; p = middle"""
    fist(a, tf(p, ang, s, f)(Point(0, 34)).coords[0], ang, f, s * 1.2)


def streak(a, p, q, r):
    """the trail of a ball from p to q"""
    d, m = unit(p, q)
    p, q = np.array(p, float), np.array(q, float)
    for k, o in ((0.96, 0.5), (0.6, 0.6)):
        a.fill(poly([tuple(p + (q - p) * (1 - k) * 0.6), tuple(q + m * r * k), tuple(q - m * r * k)]), '#ffffff', o)


def thing(a, drawn, p, ang, s=1.0, f=1):
    """an accessory that she doesn't wear: p = the center of the head that it was drawn for"""
    R = np.array([[math.cos(math.radians(ang)), -math.sin(math.radians(ang))], [math.sin(math.radians(ang)), math.cos(math.radians(ang))]])
    drawn.el = drawn.el[1:]  # without the shadow on the forehead
    a.lay(drawn, lambda P: (np.array(P, float) * [f * s, s]) @ R.T + np.array(p, float), ang, s)


def cap(a, *at):
    thing(a, accessory('cap'), *at)


def helmet(a, *at):
    thing(a, turn.helmet(), *at)


def trunk(a, o, N, H, l, r, dx, *limbs, marked=True):
    """a torso with the shadows of the arms in front of it"""
    T, _, _ = frame(N, H)
    torso(a, o, N, H, l, r, dx, marked)
    half = pts(SHIRT)
    P = T(shape([(x * (r if x > 0 else l), y, c) for x, y, c in half + [(-x, y, c) for x, y, c in half[::-1]]])).buffer(-2)
    S = [mv(U(seg(s, e, [78, 70, 58]), seg(e, w, [58, 54, 44])), 7, 17) for s, e, w in limbs]
    a.fill(U(*S).intersection(P), '{line}', 0.15)


def raised(a, o, s, e, w, b1=0, b2=0, wf=(66, 64, 42)):
    """a raised arm, which also lifts her shoulder"""
    d, _ = unit(s, e)
    arm(a, o, (s[0] - d[0] * 10, s[1] - 22), e, w, b1, b2, cap=1.1, wf=wf)


def akimbo(a, o, s, e, w, f):
    """an arm with the hand on her hip; f: 1 on the right of the picture, -1 on the left"""
    arm(a, o, s, e, w, 6 * f, 4 * f)
    hand_loose(a, w, 56 * f, f, thumb=None, s=1.2, long=0.74)


def legs(a, o, N, H, l, r, k1, k2, f1=None):
    """f1: the foot of a bent leg"""
    far = dict(h=(H[0] + 44, H[1] + 56), k=k1, wt=(146, 132, 112))
    if f1:
        far |= dict(f=f1, ws=(112, 100, 84))
    lower(a, o, N, H, l, r, far, dict(h=(H[0] - 44, H[1] + 56), k=k2, wt=(150, 134, 112)))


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
