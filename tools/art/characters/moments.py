"""Moments for the rare cards: close-ups composed for the card's frame, with the hands and gloves inside it.
Units as in closeup.py; the card shows 606 x 757 of them from (122, 88)."""
from plays import *
from calm import *
from feelings import *
from rarest import RAREST
from joys import JOYS

FRAME = (122, 88, 606, 757)


def head(rotate, x=424, facing='right', hair='fly', **more):
    return dict(at=(x, 448), rotate=rotate, facing=facing, hair=hair, **more)


PLAYS = {
    'catch-dive': (catch_dive, head(12)),
    'catch-stretch': (catch_stretch, head(7)),
    'pitch-follow': (pitch_follow, head(6, 440)),
    'bat-hit': (bat_hit, head(4, 456, 'left', card=(108, 88, 606, 757))),
    'bat-follow': (bat_follow, head(7, 428, 'left', 'normal')),
    'catch-home': (catch_home, head(5, 426)),
    'throw-two': (throw_two, head(-5, card=(102, 74, 640, 800))),
    'catch-fence': (catch_fence, head(-4, 410, hair='normal')),
    'run-third': (run_third, head(6, 432, bare=1, card=(112, 88, 606, 757))),
    'leap': (leap, head(-5, card=(112, 66, 650, 812))),
    'cap': (cap_tip, head(-6, hair='normal', bare=1, card=(50, 50, 650, 812))),
}
CALM = {
    'grass': (grass, head(5, hair='normal')),
    'read': (read, head(8, hair='normal')),
    'fan': (fan, head(-8, hair='normal')),
    'sparkler': (sparkler, head(8, hair='normal')),
    'breath': (breath, head(-6, hair='normal')),
    'petal': (petal, head(-8)),
}
# Seen in matches only, with all that their arms do.
FEELINGS = {
    'bat-flip': (bat_flip, head(7, 428, 'left', 'normal', gear='helmet')),
    'bat-away': (bat_away, head(9, 432, 'left', gear='helmet')),
    'slump': (slump, dict(at=(404, 512), rotate=-13, facing='left', hair='normal', gear='helmet')),
    'stroll': (stroll, head(-7, 430, 'left', 'normal', gear='helmet')),
    'sprint': (sprint, head(6, 446, gear='helmet', hair='normal')),
    'fist-pump': (fist_pump, head(8, 426)),
    'show-ball': (show_ball, head(-8, hair='normal')),
    'on-knees': (on_knees, dict(at=(496, 524), rotate=13, facing='right', hair='normal')),
    'towel': (towel, head(9, hair='normal', bare=1)),
    'challenge': (challenge, head(-7, 436, 'left', 'normal', gear='helmet')),
    'to-heart': (to_heart, head(9, hair='normal')),
    'to-bench': (to_bench, head(-8, 430, 'left', 'normal')),
    'shake': (shake, head(-7, 430, 'left', 'normal')),
    'brim': (brim, head(10, hair='normal')),
    'tear': (tear, head(7, hair='normal')),
    'hug': (hug, head(11, hair='normal', bare=1)),
    'fist-up': (fist_up, head(5, 418, gear='helmet', hair='normal')),
    'arms-wide': (arms_wide, head(8, 436, gear='helmet')),
    'both-fists': (both_fists, head(8, gear='helmet', hair='normal')),
    'wipe': (wipe, head(8, hair='normal')),
}
MOMENTS = PLAYS | CALM | FEELINGS | RAREST | JOYS
# The clothes in which each is drawn.
OUT = dict.fromkeys(PLAYS, ('match', 'practice')) | dict.fromkeys([*FEELINGS, *RAREST, *JOYS], ('match',)) | {
    'eat': ('practice',),
    'grass': ('track', 'summer', 'school'),
    'read': ('summer', 'school', 'track'),
    'fan': ('festival',),
    'sparkler': ('festival',),
    'breath': ('track', 'school'),
    'petal': ('school', 'summer', 'track'),
}
# Who holds a glove or the ball while she looks at somebody, and the hand she throws with.
HANDS = dict.fromkeys(('throw-two', 'show-ball', 'to-sky', 'into-glove', 'fist-pump', 'roar', 'on-knees', 'tear', 'wipe', 'catch-jump', 'mask-up', 'low-fist', 'glove-wave'), 'R') | {'fingertips': 'L'}
CARD = {pose: (206, 48, 776, 970) for pose in ('pitch-windup', 'pitch-windup-left')}  # the piece of an older close-up that fits a card
# Neck, hips and width of those whose chest shows the number.
CHEST = {
    'leap': ((424, 476), (452, 806, 15), 0.9),
    'cap': ((424, 476), (420, 806, -15), 0.9),
    'bat-follow': ((424, 474), (446, 806, 12), 1.0),
    'throw-two': ((414, 476), (486, 796, 18), 0.86),
    'run-third': ((432, 474), (326, 800), 0.84),
}

# Those who stand lower one shoulder, the left one where it is less than zero, and put their weight on the hip below it.
STANDING = dict.fromkeys(
    ('deck', 'challenge', 'to-sky', 'roar', 'muscle', 'stroll', 'show-ball', 'to-bench', 'shake', 'cap', 'petal', 'fan', 'mask-up', 'cap-wave'), 0.13
) | dict.fromkeys(
    ('peace', 'both-fists', 'fist-up', 'arms-wide', 'fist-pump', 'to-heart', 'into-glove', 'giggle', 'low-fist', 'high-five', 'glove-wave',
     'sparkler', 'eat', 'fingertips', 'relief', 'wipe', 'bat-flip', 'bat-away', 'towel', 'brim', 'tear'), -0.13
)


def standing(pose, P):
    """no head moves, and above the waist straight things stay straight"""
    x, y = P[:, 0] - 424, P[:, 1].copy()
    low = STANDING.get(pose, 0)
    P[:, 0] += low * np.interp(y, (560, 800), (0, 260))
    P[:, 1] += low * x * np.interp(y, (620, 800, 1000), (1, -0.7, 0))
    return P


def number_of(pose):
    if pose not in CHEST:
        return None
    N, H, r = CHEST[pose]
    T, _, _ = frame(N, H)
    q = {}
    for o, (x, y, k) in dict(match=(50 * r + 8, 424, 0.54), practice=(16, 330, 1.0)).items():
        p = standing(pose, np.array(T(Point(x, y)).coords))[0]
        q[o] = dict(x=round(p[0] * Z), y=round(p[1] * Z), rotate=round(level(T, x, y), 1), scale=[round(k * Z * 0.94, 2), round(k * Z, 2)])
    return q


def figure(outfit, pose):
    a, f = Art(), Art()
    q = (dict(WEAR[outfit]), outfit) if pose in CALM else (dict(CLOTHES[outfit]),)
    MOMENTS[pose][0](a, f, *q)
    return a, (f if f.el else None)
