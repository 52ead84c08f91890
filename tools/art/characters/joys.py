"""What a victory or a danger overcome makes of them. As in feelings.py."""
from gear import *
from hands import TWO_FINGERS


def stand(a, o, H):
    """legs and neck of who stays on the ground; tells where neck and shoulders are"""
    N = (424, 478)
    legs(a, o, N, H, 1.0, 0.94, (570, 1080), (290, 1080))
    neckp(a, (428, 502), (424, 440))
    return N, sh(N, H, 1.0, 0.92)


def cap_wave(a, f, o):
    # for everybody in the stands
    H = (440, 806, -14)
    N, (sl, sr) = stand(a, o, H)
    A = (sr, (616, 690), (484, 624))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    raised(a, o, sl, (168, 492), (168, 352), -6, 8)
    pinch(a, (168, 354), 4, 1.3, lambda: cap(a, (122, 352), 8, 0.8))
    arm(a, o, *A, 8, 4)
    hand_loose(a, (484, 624), 112, -1, s=1.2)


def peace(a, f, o):
    # two fingers beside her eye
    H = (396, 806, 11)
    N, (sl, sr) = stand(a, o, H)
    A = (sl, (194, 654), (224, 492))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    akimbo(a, o, sr, (640, 674), (518, 774), 1)
    arm(f, o, *A, -6, 6, wf=(58, 56, 44))
    fist(f, (225, 490), 14, 1, 1.3, TWO_FINGERS)


def giggle(a, f, o):
    # she laughs more than she wants to
    H = (400, 806, 11)
    N, (sl, sr) = stand(a, o, H)
    A, B = (sl, (318, 708), (372, 520)), (sr, (612, 698), (462, 748))
    trunk(a, o, N, H, 1.0, 0.92, 16, A, B)
    arm(a, o, *B, 8, 4)
    hand_flat(a, (464, 748), 176, -1)
    arm(f, o, *A, -4, 4)
    hand_loose(f, (373, 518), 210, 1, s=1.25)


def low_fist(a, f, o):
    # that is enough for her
    H = (386, 806, 11)
    N, (sl, sr) = stand(a, o, H)
    arm(a, o, (sr[0] - 4, sr[1] + 4), (634, 678), (608, 812), 6, 4)
    mitt_back(a, (606, 800), 190, 1, 1.25)
    A = (sl, (198, 668), (312, 646))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    arm(a, o, *A, -8, 4, wf=(60, 60, 50))
    fist_back(a, A[2], 74, -1, 1.42)


def high_five(a, f, o):
    # a team-mate's hand comes from the right of the picture
    H = (388, 806, 15)
    N, (sl, sr) = stand(a, o, H)
    trunk(a, o, N, H, 1.0, 0.92, 16)
    akimbo(a, o, sl, (190, 668), (290, 778), -1)
    burst(a, (752, 214), 62, 11, 8)
    mate = Art()
    arm(mate, o, (1280, 700), (974, 476), (822, 296), 8, -6, wf=(66, 66, 46))
    hand_open(mate, (822, 294), -32, -1, 1.4, 0.5)
    for part in mate.el:
        part.paint = part.paint.replace('{skin', '{mateSkin')
    a.add(mate)
    raised(a, o, sr, (644, 440), (696, 296), 6, -6)
    hand_open(a, (696, 294), 26, 1, 1.4, 0.5)


def mask_up(a, f, o):
    # now one may see how glad the catcher is
    H = (440, 806, 10)
    N, (sl, sr) = stand(a, o, H)
    trunk(a, o, N, H, 1.0, 0.92, 16)
    raised(a, o, sr, (652, 438), (692, 296), 6, -6)
    protector(a, N, H, 1.0, 0.92, 16)
    akimbo(a, o, sl, (196, 670), (322, 774), -1)
    bigmitt(a, (692, 294), 10, 1.25)


def relief(a, f, o):
    # both hands on her heart: it was close
    H = (410, 806, 11)
    N, (sl, sr) = stand(a, o, H)
    A, B = (sl, (230, 690), (366, 596)), (sr, (612, 694), (482, 600))
    trunk(a, o, N, H, 1.0, 0.92, 16, A, B)
    for limb, k in ((B, -1), (A, 1)):
        arm(a, o, *limb, -8 * k, 4 * k, wf=(62, 62, 46))
    fist(a, (484, 592), -36, -1, 1.25)
    hand_loose(a, (370, 588), 236, 1, s=1.25)


def glove_wave(a, f, o):
    # it has done its work for today
    H = (404, 806, 14)
    N, (sl, sr) = stand(a, o, H)
    A = (sl, (208, 674), (214, 536))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    arm(a, o, *A, -6, 4, wf=(58, 56, 46))
    fist(a, (214, 534), 8, 1, 1.35)
    raised(a, o, sr, (672, 500), (700, 364), 6, -8)
    glove(a, (700, 362), 10, 1.25, 1, False)


def muscle(a, f, o):
    # that is where it came from
    H = (430, 806, -14)
    N, (sl, sr) = stand(a, o, H)
    A = (sr, (534, 698), (350, 604))
    trunk(a, o, N, H, 1.0, 0.92, 16, A)
    raised(a, o, sl, (152, 556), (196, 408), -10, -10, wf=(74, 72, 46))
    fist(a, (198, 406), 18, 1, 1.45)
    arm(a, o, *A, 6, 6)
    hand_loose(a, (350, 604), 116, -1, s=1.25)


def pose(rotate, **more):
    return dict(at=(424, 448), rotate=rotate, facing='right', hair='normal', **more)


JOYS = {
    'cap-wave': (cap_wave, pose(-7, bare=1)),
    'peace': (peace, pose(9)),
    'giggle': (giggle, pose(6)),
    'low-fist': (low_fist, pose(8)),
    'high-five': (high_five, pose(8)),
    'mask-up': (mask_up, pose(-8, gear='mask')),
    'glove-wave': (glove_wave, pose(8)),
    'muscle': (muscle, pose(-9, gear='helmet')),
    'relief': (relief, pose(8)),
}
