"""Moments that the rarest cards show, and some of them matches. As in plays.py."""
from gear import *
from hands import rice_ball


def bag(a, p, s=1.0):
    """a base, as somebody sees it who lies before it"""
    T = lambda g: mv(sc(g, s, s), *p)
    piece(a, T(shape("-120,-14! -84,-52! 92,-52! 124,-14! 124,26! -120,26!")), '{cloth}', '{clothShade}', sh=(-4, -14))
    a.line(T([(-118, -13), (122, -13)]), '{line}', 3)


def slide_hand(a, f, o):
    # headfirst, with one hand on the base
    N, H = (398, 486), (160, 640)
    sl, sr = sh(N, H, 0.95, 0.95)
    arm(a, o, (sl[0] + 4, sl[1] + 8), (214, 470), (292, 330), -6, 6)
    fist(a, (294, 322), 14, 1, 1.2)
    lower(a, o, N, H, 0.95, 0.95, dict(h=(110, 640), k=(-80, 590), wt=(136, 126, 110)), dict(h=(112, 690), k=(-90, 750), wt=(140, 130, 110)))
    A = (sr, (500, 716), (640, 706))
    neckp(a, (410, 498), (430, 440))
    trunk(a, o, N, H, 0.95, 0.95, 16, A)
    bag(f, (752, 790), 1.15)
    arm(f, o, *A, 8, -4, wf=(62, 66, 50))
    hand_open(f, (636, 706), 98, 1, 1.42, 1.1)
    dust(f, [(180, 820, 60), (300, 836, 46), (520, 838, 52), (620, 850, 34)])


def throw_leap(a, f, o):
    # both feet have left the ground
    N, H = (424, 476), (500, 790)
    sl, sr = sh(N, H, 1.0, 0.86)
    arm(a, o, (sr[0] - 4, sr[1] + 4), (664, 584), (706, 456), -4, 4)
    glove(a, (708, 454), 18, 1.0, 1, False)
    far = dict(h=(548, 846), k=(700, 980), f=(540, 1120), wt=(146, 132, 106), ws=(108, 96, 78), calf=0.5, shoe=(100, 1))
    near = dict(h=(456, 846), k=(330, 1010), f=(150, 1000), wt=(150, 134, 108), ws=(108, 96, 78), calf=0.5, shoe=(150, 1))
    lower(a, o, N, H, 1.0, 0.9, far, near)
    neckp(a, (430, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.86, 22)
    raised(a, o, sl, (186, 444), (184, 296), -6, 6)
    hand_ball(a, (184, 294), -12, s=1.4)


def deck(a, f, o):
    # next at bat, which lies behind her neck
    N, H = (424, 476), (432, 812, -11)
    sl, sr = sh(N, H, 1.0, 0.94)
    arm(a, o, (sl[0] + 6, sl[1] + 4), (210, 662), (200, 520), -4, -4, wf=(60, 58, 46))
    arm(a, o, (sr[0] - 6, sr[1] + 4), (640, 674), (656, 540), 4, 4, wf=(60, 58, 46))
    bat2(a, (730, 528), 184, 630)
    grab(a, (198, 484), 4, 1.1, l=34)
    grab(a, (658, 514), 4, 1.1, -1, l=26)
    legs(a, o, N, H, 1.0, 0.94, (560, 1080), (310, 1080))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.94, 14)


def tag(a, f, o):
    # the ball waits where the runner has to pass
    N, H = (414, 478), (268, 770)
    sl, sr = sh(N, H, 1.0, 0.86)
    A, B = (sr, (610, 680), (664, 780)), (sl, (386, 650), (530, 746))
    legs(a, o, N, H, 1.0, 0.9, (560, 880), (300, 1040), (430, 1110))
    neckp(a, (428, 500), (436, 440))
    trunk(a, o, N, H, 1.0, 0.86, 22)
    protector(a, N, H, 1.0, 0.86, 22)
    arm(f, o, *A, 6, 4, wf=(62, 62, 52))
    bigmitt(f, (650, 770), 108, 1.4)
    arm(f, o, *B, -10, 4, wf=(62, 64, 52))
    hand_open(f, (532, 748), 92, -1, 1.3, 0.6)


def shade(a, f, o):
    # the ball comes out of the sun
    N, H = (424, 480), (396, 808)
    sl, sr = sh(N, H, 1.0, 0.88)
    legs(a, o, N, H, 1.0, 0.92, (560, 1080), (270, 1080))
    neckp(a, (430, 504), (420, 440))
    trunk(a, o, N, H, 1.0, 0.88, 20)
    akimbo(a, o, sl, (192, 668), (288, 780), -1)
    raised(f, o, sr, (674, 450), (680, 280), 8, -8)
    glove(f, (680, 262), -72, 1.26, 1, False)


def roar(a, f, o):
    # the fist is as near as the batter is far
    N, H = (424, 480), (448, 808, -11)
    sl, sr = sh(N, H, 1.0, 0.88)
    arm(a, o, (sr[0] - 4, sr[1] + 4), (640, 676), (610, 812), 6, 4)
    mitt_back(a, (606, 800), 190, 1, 1.3)
    legs(a, o, N, H, 1.0, 0.92, (600, 1080), (320, 1080))
    neckp(a, (430, 506), (424, 440))
    A = (sl, (196, 672), (206, 520))
    trunk(a, o, N, H, 1.0, 0.88, 20, A)
    arm(a, o, *A, -8, 4, wf=(62, 64, 50))
    fist(a, (207, 518), 8, 1, 1.45)


def to_sky(a, f, o):
    # one finger: one out more
    N, H = (424, 478), (406, 806, -15)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (560, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    A = (sr, (620, 700), (486, 736))
    trunk(a, o, N, H, 1.0, 0.9, 18, A)
    arm(a, o, *A, 8, 4)
    mitt_back(a, (496, 734), -70, -1, 1.25)
    raised(a, o, sl, (196, 432), (184, 268), -6, 6)
    fist(a, (184, 266), -3, 1, 1.4)
    T = tf((184, 266), -3, 1.4)
    finger(a, T, [(19, -34), (20, -66), (19, -94)], [15, 14.5, 12])
    a.fill(T(ell(19, -34, 5.6, 9)), '{skin}')


def into_glove(a, f, o):
    # the next one may come
    N, H = (424, 478), (424, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.94)
    legs(a, o, N, H, 1.0, 0.94, (570, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    A, B = (sl, (216, 690), (352, 664)), (sr, (620, 698), (556, 704))
    trunk(a, o, N, H, 1.0, 0.94, 14, A, B)
    arm(a, o, *B, 8, 0)
    glove(a, (566, 716), -62, 1.2, 1, False)
    arm(a, o, *A, -8, 4, wf=(62, 64, 54))
    fist_back(a, A[2], 84, -1, 1.42)


def eat(a, f, o):
    N, H = (424, 478), (414, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.92)
    legs(a, o, N, H, 1.0, 0.94, (560, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    A, B = (sl, (240, 716), (392, 600)), (sr, (622, 716), (520, 600))
    trunk(a, o, N, H, 1.0, 0.92, 16, A, B)
    arm(f, o, *A, -8, 4)
    arm(f, o, *B, 8, -4)
    rice_ball(f, tf((458, 520), 4, 1.85))
    for x, k in ((398, 1), (518, -1)):
        T = tf((x, 598), 10 * k, 1.2, k)
        g = shape("-22,4 -28,-16 -24,-44 -8,-56 12,-52 22,-34 16,-12 2,4")
        hand(f, T, g, (-5, -4))
        for y in (-44, -30, -16):
            finger(f, T, [(-2, y), (14, y - 3), (28 - abs(y + 30) * 0.2, y - 2)], [13, 13, 11])


def fingertips(a, f, o):
    # what she holds there is no fastball
    N, H = (424, 478), (380, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (560, 1080), (260, 1080))
    neckp(a, (428, 502), (424, 440))
    A, B = (sr, (628, 692), (618, 596)), (sl, (204, 682), (244, 600))
    trunk(a, o, N, H, 1.0, 0.9, 18, A, B)
    arm(a, o, *B, -6, 0, wf=(62, 64, 50))
    mitt_back(a, (240, 612), -8, -1, 1.2)
    arm(f, o, *A, 6, 0, wf=(62, 64, 50))
    hand_ball(f, (618, 600), 6, -1, 1.36)


RAREST = {
    'slide-hand': (slide_hand, dict(at=(430, 448), rotate=9, facing='right', hair='fly', gear='helmet')),
    'throw-leap': (throw_leap, dict(at=(424, 448), rotate=-6, facing='right', hair='fly')),
    'deck': (deck, dict(at=(424, 448), rotate=-9, facing='right', hair='normal', gear='helmet')),
    'tag': (tag, dict(at=(436, 448), rotate=8, facing='right', hair='normal')),
    'shade': (shade, dict(at=(420, 448), rotate=-10, facing='right', hair='fly')),
    'roar': (roar, dict(at=(424, 448), rotate=-8, facing='right', hair='normal')),
    'to-sky': (to_sky, dict(at=(424, 448), rotate=-8, facing='right', hair='normal')),
    'into-glove': (into_glove, dict(at=(424, 448), rotate=8, facing='right', hair='normal')),
    'eat': (eat, dict(at=(424, 440), rotate=7, facing='right', hair='normal')),
    'fingertips': (fingertips, dict(at=(424, 448), rotate=8, facing='right', hair='normal')),
}
