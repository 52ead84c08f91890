"""Moments of a match. Each draws the body, and into `f` what lies before the head."""
from gear import *


def pitch_follow(a, f, o):
    N, H = (444, 474), (318, 790)
    sl, sr = sh(N, H, 1.0, 0.84)
    A = (sl, (366, 672), (548, 590))
    arm(a, o, (sr[0] - 6, sr[1] + 4), (694, 672), (640, 772), 4, 4)
    mitt_back(a, (640, 768), -62, -1, 1.25)
    legs(a, o, N, H, 1.0, 0.9, (560, 1000), (250, 1060))
    neckp(a, (454, 500), (440, 440))
    trunk(a, o, N, H, 1.0, 0.84, 24, A, marked=False)
    arm(a, o, *A, -10, -6, wf=(62, 64, 50))
    hand_open(a, (544, 592), 74, 1, 1.3, 0.9)
    streak(a, (566, 540), (628, 414), 29)
    baseball(a, (628, 414), 30, 30)


def bat_hit(a, f, o):
    # both arms are stretched, and the barrel comes towards the viewer
    N, H = (478, 482), (396, 804, -18)
    sl, sr = sh(N, H, 0.84, 1.0)
    legs(a, o, N, H, 0.88, 1.0, (640, 1050), (250, 1060))
    neckp(a, (472, 508), (454, 444))
    trunk(a, o, N, H, 0.84, 1.0, -24)
    burst(a, (154, 532), 88)
    T = batT((304, 712), -146)
    g = ribbon([(-20, 0), (0, 0), (60, 0), (110, 0), (160, 0), (200, 0), (226, 0)], [19, 19, 25, 41, 59, 72, 76], caps='')
    end = ell(226, 0, 15, 38)
    whole = U(g, end)
    a.fill(T(whole), '{bat}')
    a.fill(T(whole.difference(mv(whole, 0, 24)).buffer(-1).buffer(1)), '{batShade}')
    a.fill(T(ribbon([(110, 10), (180, 28)], [1, 9, 1])), '#ffffff', 0.55)
    a.line(T(whole), '{line}', 3.8)
    a.both(T(end), '{bat}', '{line}', 3)
    a.fill(T(ell(228, 0, 7, 20)), '{batShade}', 0.6)
    a.both(T(g.intersection(box(-60, -40, 70, 40))), '{belt}', '{line}', 3.6)
    a.both(T(ell(-26, 0, 8, 17)), '{belt}', '{line}', 3.4)
    grasp(a, o, sr, (456, 722), T, 60, 6, 0, wf=(58, 62, 50))
    grasp(a, o, sl, (296, 632), T, 6, 2, 0, wf=(56, 60, 48))
    baseball(a, (150, 532), 36, 30)


def bat_follow(a, f, o):
    N, H = (424, 474), (446, 806, 12)
    sl, sr = sh(N, H, 0.84, 1.0)
    legs(a, o, N, H, 0.88, 1.0, (560, 1080), (330, 1080))
    neckp(a, (420, 500), (428, 440))
    trunk(a, o, N, H, 0.84, 1.0, -24)
    T = bat2(f, (576, 800), -80, 430)
    grasp(f, o, sr, (672, 640), T, 66, -8, 4)
    arm(f, o, (sl[0], sl[1] + 2), (222, 470), (300, 318), 8, -4)
    g = lambda q: mv(rot(q, -28, (0, 0)), 300, 316)
    h = shape("-19,8! -24,-20 -16,-44 10,-60 60,-72 96,-72 104,-64 96,-56 70,-48 40,-34 26,-14 19,8!")
    hand(f, g, h, (-4, -7))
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
    N, H = (414, 476), (486, 796, 18)
    sl, sr = sh(N, H, 1.0, 0.86)
    legs(a, o, N, H, 1.0, 0.9, (680, 1030), (380, 1060))
    neckp(a, (420, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.86, 22)
    # the ball is far behind her head, and the glove shows where it is to go
    arm(a, o, sr, (600, 648), (612, 556), -6, -4)
    glove(a, (608, 558), 16, 1.08, 1, False)
    arm(a, o, sl, (186, 536), (188, 366), -6, 6, wf=(56, 56, 44))
    hand_ball(a, (188, 364), -8, s=1.34)


def catch_fence(a, f, o):
    N, H = (414, 476), (392, 806, 14)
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
    hand_open(a, (206, 326), -14, 1, 1.1)
    lower(a, o, N, H, 0.95, 0.95, dict(h=(120, 680), k=(-80, 640), f=(-330, 610), wt=(136, 126, 110)), dict(h=(120, 730), k=(-80, 800), f=(-330, 850), wt=(140, 130, 110)))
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
    hand_open(a, (200, 476), -16, 1, 1.1)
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
    punch(a, (588, 556), -14, 1.12)


def leap(a, f, o):
    N, H = (424, 476), (452, 806, 15)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (600, 900), (330, 980), (520, 1120))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    raised(a, o, sl, (172, 492), (184, 332), -8, 6)
    fist(a, (184, 330), 6, 1, 1.4)
    raised(a, o, sr, (632, 404), (672, 246), 6, -8)
    hand_open(a, (672, 244), 14, -1, 1.4, 1.2)


def cap_tip(a, f, o):
    N, H = (424, 476), (420, 806, -15)
    sl, sr = sh(N, H, 1.0, 0.9)
    arm(a, o, (sr[0] - 4, sr[1]), (612, 656), (470, 736), 6, 4)
    legs(a, o, N, H, 1.0, 0.92, (520, 1080), (340, 1080))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    raised(a, o, sl, (176, 446), (146, 286), -6, 10)
    pinch(a, (146, 288), -10, 1.3, lambda: cap(a, (140, 270), -30, 0.78))
