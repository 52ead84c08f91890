"""What a play does to those who made it. Each draws the body, and into `f` what lies before the head."""
from gear import *


def turning_bat(a, p, ang):
    """a bat in the air, with the way it turns"""
    for r, t in ((150, 0), (126, 18)):
        for side in (0, 180):
            c = [(p[0] + math.cos(math.radians(ang + side + t + i * 9)) * r, p[1] + math.sin(math.radians(ang + side + t + i * 9)) * r) for i in range(2, 8)]
            a.fill(ribbon(c, [1, 9, 1]), '#ffffff', 0.85)
    d = math.radians(ang)
    bat2(a, (p[0] - math.cos(d) * 140, p[1] - math.sin(d) * 140), ang, 310)


def bat_flip(a, f, o):
    # she has let go of it, and shows everybody how far the ball goes
    N, H = (424, 476), (470, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (620, 1040), (330, 1080))
    neckp(a, (424, 500), (428, 440))
    trunk(a, o, N, H, 1.0, 0.9, -18)
    akimbo(a, o, sl, (204, 672), (346, 776), -1)
    arm(a, o, sr, (642, 654), (696, 528), 8, -8)
    hand_open(a, (698, 524), 20, -1, 1.3)
    turning_bat(a, (646, 276), -68)


def bat_away(a, f, o):
    # a swing with all she has: she leans back and looks after the ball
    N, H = (486, 486), (380, 806, 11)
    sl, sr = sh(N, H, 0.86, 1.0)
    hold = wrap(a, f, o, sl, sr, (284, 516), -27, ((220, 640), (458, 668)), "850,500 800,660 650,786 446,800 276,730 180,610 176,480")
    legs(a, o, N, H, 0.9, 1.0, (620, 1030), (200, 1080))
    neckp(a, (480, 508), (460, 444))
    trunk(a, o, N, H, 0.86, 1.0, -26, marked=False)
    hold()


def slump(a, f, o):
    # all that holds her is the bat
    N, H = (452, 548), (548, 860)
    sl, sr = sh(N, H, 0.9, 1.0)
    legs(a, o, N, H, 0.9, 1.0, (640, 1090), (430, 1100))
    neckp(a, (452, 566), (414, 508), 56)
    T = bat2(a, (326, 736), 93, 400)
    arm(a, o, (sl[0] + 6, sl[1] + 6), (232, 706), (306, 738), -4, 0)
    A = (sr, (516, 744), (358, 792))
    trunk(a, o, N, H, 0.9, 1.0, -24, A)
    arm(a, o, *A, 6, 4)
    grip(a, T, 0, -1)
    grip(a, T, 50, 1)


def sprint(a, f, o):
    N, H = (446, 474), (290, 780)
    sl, sr = sh(N, H, 1.0, 0.84)
    for y, x, n in ((396, 20, 190), (540, -20, 150), (690, -20, 120)):
        a.fill(ribbon([(x, y), (x + n * 0.6, y), (x + n, y)], [1, 8, 1]), '#ffffff', 0.8)
    arm(a, o, (sr[0] - 10, sr[1] + 6), (660, 640), (718, 500), 4, 4, wf=(60, 60, 48))
    fist(a, (722, 492), 16, -1, 1.25)
    legs(a, o, N, H, 1.0, 0.9, (640, 880), (110, 1040), (560, 1130))
    neckp(a, (452, 500), (440, 440))
    trunk(a, o, N, H, 1.0, 0.84, 24)
    arm(a, o, sl, (180, 600), (226, 752), -8, 4, wf=(62, 62, 50))
    punch(a, (240, 782), 150, 1.15)


def fist_pump(a, f, o):
    # the elbow goes back, the knee comes up
    N, H = (424, 490), (352, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.88)
    arm(a, o, (sr[0] - 4, sr[1] + 4), (628, 680), (676, 544), 6, 4)
    mitt_back(a, (677, 540), 16, 1, 1.3)
    legs(a, o, N, H, 1.0, 0.92, (636, 890), (270, 1090), (590, 1150))
    neckp(a, (430, 510), (424, 440))
    A = (sl, (188, 650), (306, 640))
    trunk(a, o, N, H, 1.0, 0.88, 20, A)
    arm(a, o, *A, -8, 4, wf=(60, 60, 50))
    fist_back(a, A[2], 76, -1, 1.42)


def show_ball(a, f, o):
    # everybody may see that it has not touched the ground
    N, H = (424, 476), (404, 806, -11)
    sl, sr = sh(N, H, 1.0, 0.9)
    legs(a, o, N, H, 1.0, 0.92, (540, 1080), (270, 1060))
    neckp(a, (428, 500), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    akimbo(a, o, sl, (174, 664), (296, 776), -1)
    raised(f, o, sr, (656, 434), (676, 278), 6, -6)
    glove(f, (676, 278), 6, 1.3)


def on_knees(a, f, o):
    # bent over, with both hands on her knees
    N, H = (452, 560), (236, 770)
    sl, sr = sh(N, H, 0.95, 0.86)
    legs(a, o, N, H, 0.95, 0.9, (610, 850), (400, 900), (560, 1150))
    arm(a, o, (sr[0] - 10, sr[1] + 8), (638, 700), (610, 812), 4, 0)
    mitt_back(a, (610, 800), 184, 1, 1.15)
    neckp(a, (466, 574), (486, 520), 56)
    trunk(a, o, N, H, 0.95, 0.86, 22)
    arm(a, o, sl, (318, 704), (388, 850), 6, 0)
    hand_flat(a, (384, 846), 34)


def challenge(a, f, o):
    # the bat points at whoever stands opposite
    N, H = (436, 476), (470, 806, -11)
    sl, sr = sh(N, H, 0.9, 1.0)
    legs(a, o, N, H, 0.9, 1.0, (620, 1080), (360, 1080))
    neckp(a, (432, 500), (436, 440))
    trunk(a, o, N, H, 0.9, 1.0, -22)
    akimbo(a, o, sr, (676, 658), (586, 778), 1)
    T = bat2(a, (196, 556), -104, 370)
    arm(a, o, sl, (296, 668), (230, 556), 4, 0)
    grip(a, T, 14, -1)


def stroll(a, f, o):
    # the bat is no longer needed
    N, H = (428, 476), (446, 806, -11)
    sl, sr = sh(N, H, 0.9, 1.0)
    T = bat2(a, (676, 760), 118, 350)
    legs(a, o, N, H, 0.9, 1.0, (600, 1080), (310, 1060))
    neckp(a, (426, 500), (430, 440))
    trunk(a, o, N, H, 0.9, 1.0, -22)
    arm(a, o, sl, (212, 660), (206, 512), -6, 4)
    fist(a, (206, 510), 8, 1, 1.3)
    arm(a, o, sr, (650, 622), (650, 740), 6, 0)
    grip(a, T, 14, -1)


def to_heart(a, f, o):
    # a fist on the club's badge
    N, H = (424, 478), (378, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.92)
    legs(a, o, N, H, 1.0, 0.94, (560, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    A = (sl, (214, 682), (326, 614))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    akimbo(a, o, sr, (636, 678), (500, 772), 1)
    arm(a, o, *A, -8, 4, wf=(60, 60, 48))
    fist_back(a, A[2], 64, -1, 1.36)


def to_bench(a, f, o):
    # this one was for those over there
    N, H = (430, 478), (450, 806, -11)
    sl, sr = sh(N, H, 0.94, 1.0)
    legs(a, o, N, H, 0.94, 1.0, (560, 1080), (290, 1080))
    neckp(a, (430, 502), (430, 440))
    trunk(a, o, N, H, 0.94, 1.0, -16)
    akimbo(a, o, sr, (666, 664), (570, 776), 1)
    arm(a, o, sl, (248, 584), (158, 512), -4, 4)
    fist(a, (160, 514), -62, 1, 1.25)
    T = tf((160, 514), -62, 1.25)
    finger(a, T, [(19, -34), (20, -66), (19, -94)], [15, 14.5, 12])
    a.fill(T(ell(19, -34, 5.6, 9)), '{skin}')


def shake(a, f, o):
    # to the other captain, whatever the score
    N, H = (430, 478), (452, 806, -11)
    sl, sr = sh(N, H, 0.94, 1.0)
    arm(a, o, sr, (640, 676), (528, 778), 6, 4)  # its hand is behind her back
    legs(a, o, N, H, 0.94, 1.0, (560, 1080), (300, 1080))
    neckp(a, (430, 502), (430, 440))
    trunk(a, o, N, H, 0.94, 1.0, -8)
    arm(f, o, sl, (262, 690), (128, 672), -6, 4)
    hand_open(f, (130, 672), -84, 1, 1.25, 0.3)


def brim(a, f, o):
    # nobody needs to see how glad she is
    N, H = (424, 480), (380, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.9)
    arm(a, o, (sl[0] + 4, sl[1] + 4), (196, 668), (156, 806), -8, 4)
    hand_loose(a, (156, 806), 38, -1, s=1.2)
    legs(a, o, N, H, 1.0, 0.92, (540, 1080), (330, 1080))
    neckp(a, (430, 504), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    arm(f, o, sr, (676, 464), (606, 332), 8, -6, wf=(62, 60, 48))
    fist(f, (606, 334), -34, -1, 1.2)


def glove_down(a, o, elbow, wrist, glove):
    # her other arm goes to her face, from the shoulder that comes back
    N, H = (424, 480), (382, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.9)
    arm(a, o, (sr[0] - 4, sr[1] + 4), elbow, wrist, 6, 4)
    mitt_back(a, glove, 186, 1, 1.25)
    legs(a, o, N, H, 1.0, 0.92, (540, 1080), (330, 1080))
    neckp(a, (430, 504), (424, 440))
    trunk(a, o, N, H, 1.0, 0.9, 18)
    return sl


def to_face(a, f, o, s, e, w, b1, b2, wf):
    """an arm whose hand is before her face, while hair lies on its sleeve"""
    arm(a, o, s, e, w, b1, b2, wf=wf)
    arm(f, o, sub(s, e, 0.8), e, w, b1, b2, 'fore', wf=wf)


def tear(a, f, o):
    # it is only the dust
    sl = glove_down(a, o, (634, 682), (604, 806), (602, 796))
    to_face(a, f, o, sl, (190, 550), (350, 440), -8, 6, (58, 56, 46))
    fist(f, (352, 438), 44, 1, 1.2)


def towel(a, f, o):
    # nobody shall see her face
    N, H = (424, 478), (414, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.92)
    legs(a, o, N, H, 1.0, 0.94, (560, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    A, B = (sl, (236, 716), (350, 520)), (sr, (650, 716), (566, 516))
    trunk(a, o, N, H, 1.0, 0.92, 16, A, B)
    cloth = shape("344,318! 380,296 452,284 524,294 564,314! 576,420 556,520 572,646! 516,664 460,650 400,668 336,650! 354,520 338,420")
    piece(f, cloth, '{cloth}', '{clothShade}', sh=(-16, -8))
    for y in (598, 618):
        f.line(ribbon(curve([(330, y), (400, y + 16), (460, y - 2), (516, y + 14), (580, y - 2)]), [7, 7]).intersection(cloth.buffer(-3)), '{team1}', 3)
    for fold in ("376,468 412,452 440,462", "378,492 416,500 436,540", "380,516 404,544 410,592", "542,470 520,440 514,400", "540,494 506,500 484,524", "538,516 514,548 512,594"):
        f.fill(ribbon(curve(fold), [7, 4, 1]), '{clothShade}')
    for limb, x, k in ((A, 352, 1), (B, 564, -1)):
        arm(f, o, *limb, -8 * k, 4 * k)
        fist(f, (x, 518), 14 * k, k, 1.25)


def hug(a, f, o):
    # her arms are round whoever stands at the right of the picture
    N, H = (424, 480), (396, 806)
    sl, sr = sh(N, H, 1.0, 0.84)
    arm(a, o, (sr[0] - 6, sr[1] + 4), (622, 612), (722, 540), 6, -4)
    hand_flat(a, (720, 541), 10, -1)
    legs(a, o, N, H, 1.0, 0.92, (560, 1080), (270, 1080))
    neckp(a, (430, 504), (424, 440))
    trunk(a, o, N, H, 1.0, 0.84, 26)
    arm(f, o, sl, (410, 716), (634, 676), -10, -6, wf=(66, 66, 52))
    hand_flat(f, (628, 678), -14)


def fist_up(a, f, o):
    # she stands on second base, and everybody shall see it
    N, H = (424, 478), (466, 806, 15)
    sl, sr = sh(N, H, 1.0, 0.92)
    legs(a, o, N, H, 1.0, 0.94, (610, 1070), (320, 1080))
    neckp(a, (428, 502), (424, 440))
    trunk(a, o, N, H, 1.0, 0.92, 16)
    akimbo(a, o, sl, (200, 674), (346, 778), -1)
    raised(a, o, sr, (638, 416), (662, 246), 6, -6)
    fist(a, (662, 244), 6, -1, 1.4)


def arms_wide(a, f, o):
    # on her way home she flies
    N, H = (430, 478), (376, 800, 13)
    sl, sr = sh(N, H, 1.0, 0.9)
    for y, x, n in ((450, 10, 130), (760, -20, 180), (850, 20, 130)):
        a.fill(ribbon([(x, y), (x + n * 0.6, y), (x + n, y)], [1, 8, 1]), '#ffffff', 0.8)
    arm(a, o, (sr[0] - 6, sr[1] + 2), (640, 520), (752, 430), 4, -6, wf=(58, 56, 44))
    hand_open(a, (754, 428), 52, -1, 1.3, 1.2)
    legs(a, o, N, H, 1.0, 0.92, (650, 900), (250, 1060), (600, 1150))
    neckp(a, (436, 502), (430, 440))
    trunk(a, o, N, H, 1.0, 0.9, 20)
    arm(a, o, sl, (226, 622), (136, 668), -4, 6, wf=(62, 62, 50))
    hand_open(a, (136, 668), -106, 1, 1.35, 1.2)


def both_fists(a, f, o):
    # she did what she had been sent for
    N, H = (424, 480), (388, 806, 11)
    sl, sr = sh(N, H, 1.0, 0.94)
    legs(a, o, N, H, 1.0, 0.94, (560, 1080), (300, 1080))
    neckp(a, (428, 504), (424, 440))
    A, B = (sl, (184, 640), (186, 476)), (sr, (610, 704), (560, 606))
    trunk(a, o, N, H, 1.0, 0.94, 14, A, B)
    for limb, k in ((B, -1), (A, 1)):
        arm(a, o, *limb, -6 * k, 4 * k, wf=(58, 58, 48))
        fist(a, limb[2], 10 if limb is A else 24, k, 1.35)


def wipe(a, f, o):
    # her cap is off, and an arm goes over her forehead
    sl = glove_down(a, o, (634, 682), (610, 800), (608, 792))
    to_face(a, f, o, sl, (182, 410), (346, 314), -8, 4, (60, 58, 46))
    fist(f, (348, 313), 62, 1, 1.25)
