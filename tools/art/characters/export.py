"""Draws the characters: export.py [regular expression on the names of the parts]

Without one it draws all parts and writes the JSON files, the grounds and the light of rare cards, too."""
import os, sys, re, runpy

sys.dont_write_bytecode = True
from multiprocessing import Pool
from head import *
from fronts import *
from backs import *
import badges, body as B, sd, acc, behind, below, turn, closeup, people, mascot, field, fly, moments, shoulder
from place import ART

OUT = os.path.join(ART, 'characters/parts')
SDS = (0.68, 0.62)
BS = (0.96, 0.97)
HEAD = (600, 220)
BODY = (600, 190)

# What is drawn: parts of standing figures, parts of small heads, small figures, parts of turned heads, posed figures, badges
BUST, SMALL_PART, SMALL, TURN, CLOSEUP, BADGE = range(6)
CANVAS = {BUST: (1200, 1600), SMALL_PART: (384, 512), SMALL: (384, 512), TURN: (1200, 1600), CLOSEUP: (1280, 1440), BADGE: (40, 40)}
# What girls are put together from. The rest belongs to grown-ups, who never turn their heads.
GIRLS = dict(
    back=sorted(BACKS)[:12],
    front=sorted(F)[:12],
    eyes=sorted(EYES)[:8],
    brows=sorted(BROWS)[:5],
    mouth=['mouth-01', 'mouth-02', 'mouth-03'],
    cheeks=['cheeks-0%d' % i for i in range(1, 6)],
)
EXPR = ['normal', 'laugh', 'sad', 'serious', 'surprised', 'blink']


def relative(d):
    """same path with relative commands, a third shorter; exact, since all numbers have one decimal"""
    t = lambda v: int(round(float(v) * 10))
    out = ''
    x = y = sx = sy = 0
    f = lambda v: ('%d' % (v // 10) if v % 10 == 0 else '%.1f' % (v / 10))
    for c, args in re.findall(r'([MLCZ])([^MLCZ]*)', d):
        n = [t(v) for v in args.split()]
        if c == 'M':
            x, y = sx, sy = n
            out += 'M' + f(x) + ' ' + f(y)
        elif c == 'Z':
            x, y = sx, sy
            out += 'Z'
        else:
            out += c.lower() + ' '.join(f(v - (x, y)[i % 2]) for i, v in enumerate(n))
            x, y = n[-2:]
    return out


def save(path, a, kind, place):
    p = os.path.join(OUT, path)
    os.makedirs(os.path.dirname(p), exist_ok=True)
    s = a.svg(*CANVAS[kind], place)
    if kind == BADGE:
        s = s.replace('viewBox="0 0', 'viewBox="-20 -20')
    # the same eyes and cheeks are there for all kinds of heads, and a page may show several
    s = re.sub(r'(?<= id=")|(?<=url\(#)', {SMALL_PART: 'sd-', TURN: 'turn-'}.get(kind, ''), s)
    open(p, 'w').write(re.sub(r'(?<= d=")[^"]*', lambda m: relative(m[0]), s))


def shadow(fid, sdm=False):
    S = build(fid)[4]
    F = FACE_SD if sdm else FACE
    g = F.intersection(mv(S, 0, 9)).difference(S.buffer(-3)).intersection(box(-200, -140, 200, 30))
    return Art().fill(g, '{skinShade}')


_P = ('rest', 'cheer', 'wave', 'folded', 'bow')
OTHERS = dict(suit=_P, apron=_P, samue=_P, kid=_P, coach=_P, work=_P + ('parcel',), school=('mic',), summer=('mic',))


def jobs():
    J = []
    for kind in (BUST, SMALL_PART):
        small = kind == SMALL_PART
        pre = 'sd' if small else 'bust'
        J.append((kind, pre + '/head/head-01.svg', 'face', (small,)))
        J.append((kind, pre + '/head/head-02.svg', 'face', (small, True)))
        for f in sorted(F):
            J.append((kind, pre + '/hair-front/%s.svg' % f, 'front', (f, small)))
            J.append((kind, pre + '/hair-front/%s.cap.svg' % f, 'front', (f, small, True)))
            J.append((kind, pre + '/hair-front/%s.shadow.svg' % f, 'shadow', (f, small)))
        for b in BACKS:
            J.append((kind, pre + '/hair-back/%s.svg' % b, 'back', (b, small)))
        for e in EYES:
            for x in EXPR:
                J.append((kind, pre + '/eyes/%s.%s.svg' % (e, x), 'eyes', (e, x, small)))
        for e in BROWS:
            for x in EXPR[:5]:
                J.append((kind, pre + '/brows/%s.%s.svg' % (e, x), 'brows', (e, x)))
        for e in GIRLS['mouth']:
            for x in EXPR[:5]:
                J.append((kind, pre + '/mouths/%s.%s.svg' % (e, x), 'mouth', (e, x)))
        for c in GIRLS['cheeks'] + ['cheeks-06', 'cheeks-07']:
            J.append((kind, pre + '/cheeks/%s.svg' % c, 'cheeks', (c, (15, 15) if small else None)))
        for k in acc.ACCESSORIES:
            J.append((kind, pre + '/accessories/%s.svg' % k, 'acc', (k, small)))
    for o in ('match', 'practice', 'school', 'track', 'summer', 'festival'):
        for p in ('rest', 'cheer', 'bat', 'glove', 'wave', 'folded', 'sit', 'bow'):
            J.append((BUST, 'bust/bodies/%s.%s.svg' % (o, p), 'body', (o, p)))
        for p in sd.POSES if o not in ('summer', 'festival') else sd.TOWN + ['run-1', 'run-2', 'run-3', 'run-4']:
            J.append((SMALL, 'sd/bodies/%s/%s.svg' % (o, p), 'sdbody', (o, p)))
    for o in field.OUTFITS:
        for p in field.P:
            J.append((SMALL, 'sd/bodies/%s/%s.svg' % (o, p), 'field', (o, p)))
    J.append((BUST, 'bust/props/bench.svg', 'bench', ()))
    for k in badges.BADGES:
        J.append((BADGE, 'badges/%s.svg' % k, 'badge', (k,)))
    for k in mascot.POSES:
        J.append((SMALL, 'mascot/%s.svg' % k, 'mascot', (k,)))
    for o, ps in OTHERS.items():
        for p in ps:
            J.append((BUST, 'bust/bodies/%s.%s.svg' % (o, p), 'body', (o, p)))
        for p in sd.TOWN if o in sd.OUT and o not in ('school', 'summer', 'track') else ():
            J.append((SMALL, 'sd/bodies/%s/%s.svg' % (o, p), 'sdbody', (o, p)))
    pre = 'turn'
    J.append((TURN, 'turn/head/head-01.svg', 'turnhead', ()))
    for f in GIRLS['front']:
        J.append((TURN, pre + '/hair-front/%s.svg' % f, 'front', (f,)))
        J.append((TURN, pre + '/hair-front/%s.cap.svg' % f, 'front', (f, False, True)))
        J.append((TURN, pre + '/hair-front/%s.shadow.svg' % f, 'shadow', (f, False)))
    for b in GIRLS['back']:
        J.append((TURN, pre + '/hair-back/%s.svg' % b, 'back', (b, b == 'back-08')))  # the plait has large links there, too
    for e in GIRLS['eyes']:
        for x in EXPR:
            J.append((TURN, pre + '/eyes/%s.%s.svg' % (e, x), 'eyes', (e, x, False)))
    for e in GIRLS['brows']:
        for x in EXPR[:5]:
            J.append((TURN, pre + '/brows/%s.%s.svg' % (e, x), 'brows', (e, x)))
    for e in GIRLS['mouth']:
        for x in EXPR[:5]:
            J.append((TURN, pre + '/mouths/%s.%s.svg' % (e, x), 'mouth', (e, x)))
    for c in GIRLS['cheeks']:
        J.append((TURN, pre + '/cheeks/%s.svg' % c, 'cheeks', (c, (19, 13))))
    for k in acc.ACCESSORIES:
        if k not in ('helmet', 'workcap', 'mustache', 'stubble'):
            J.append((TURN, pre + '/accessories/%s.svg' % k, 'acc', (k,)))
    J.append((TURN, pre + '/accessories/helmet.svg', 'turnhelmet', ()))
    for b in GIRLS['back']:
        J.append((TURN, 'turn/hair-behind/%s.svg' % b, 'shoulder', (b,)))
    for b in GIRLS['back']:
        J.append((TURN, 'turn/hair-fly/%s.svg' % b, 'fly', (b,)))
    for o in ('match', 'practice'):
        for p in closeup.F if o == 'match' else closeup.RIGHT:
            J.append((CLOSEUP, 'closeup/%s.%s.svg' % (p, o), 'closeup', (o, p)))
    for p, os_ in moments.OUT.items():
        for o in os_:
            J.append((CLOSEUP, 'closeup/%s.%s.svg' % (p, o), 'moment', (o, p)))
    for b in GIRLS['back']:
        J.append((SMALL_PART, 'sd/behind/hair/%s.svg' % b, 'hairb', (b,)))
    for k in ('turn', 'back'):
        J.append((SMALL_PART, 'sd/behind/head-%s.svg' % k, 'headb', (k,)))
    for k in ('bat', 'catch'):
        J.append((SMALL_PART, 'sd/behind/helmet-%s.svg' % k, 'helmetb', (k,)))
    for o in ('match', 'practice'):
        for p in behind.BP:
            J.append((SMALL, 'sd/bodies/%s/%s.svg' % (o, p), 'behind', (o, p)))
    return J


def stance(r, l):
    def f(P):
        x, y = P[:, 0], P[:, 1]
        d = np.maximum(0, y - 655)
        k = np.where(x > 0, r, -l) * np.minimum(1, np.abs(x) / 14.0)
        P[:, 0] = x + d * k
        P[:, 1] = np.where(y > 620, 620 + (y - 620) * 0.93, y)
        return P

    return f


def sitting(P):
    """moves shins and feet up to the seat"""
    x, y = P[:, 0].copy(), P[:, 1].copy()
    P[:, 0] = np.where(y > 940, x + np.sign(x) * 18, x)
    P[:, 1] = np.where(y > 940, np.where(y > 1000, 680 + (y - 1000) * 0.93, 680), y)
    return P


def bowing(P):
    y = P[:, 1].copy()
    P[:, 1] = np.where(y < 510, 510 - (510 - y) * 0.84, np.where(y > 620, 620 + (y - 620) * 0.93, y))
    return P


STANCE=dict(mic=stance(.05,.02),parcel=stance(.04,.04),wave=stance(.06,.03),folded=stance(.05,.05),sit=sitting,bow=bowing,rest=stance(.012,.012),cheer=stance(.085,.02),bat=stance(.02,.07),glove=stance(.06,.03))


def narrow_hair(P):
    """long hair of small figures falls closer to them, and not as far"""
    x, y = P[:, 0], P[:, 1]
    ax = np.abs(x)
    P[:, 0] = np.where(ax > 118, np.sign(x) * (118 + (ax - 118) * 0.62), x)
    P[:, 1] = np.where(y > 112, 112 + (y - 112) * 0.42, y)
    return P


def shorten(P):
    y = P[:, 1]
    P[:, 1] = np.where(y > 112, 112 + (y - 112) * 0.42, y)
    return P


def low_cap(P):
    P[:, 0] *= 0.965
    y = P[:, 1]
    P[:, 1] = np.where(y < -62, -62 + (y + 62) * 0.84, y)
    return P


def turned(fn, args):
    """how a part bends when its head turns"""
    if fn == 'shoulder':
        return None if args[0] in shoulder.TIED else turn.bend_back
    if fn == 'cheeks':
        return turn.bend_cheeks
    if fn in ('front', 'shadow'):
        return turn.bend_hair
    if fn == 'back':
        return turn.bend_back_m if args[0] in ('back-05', 'back-08') else turn.bend_back
    if fn in ('turnhead', 'turnhelmet', 'fly'):
        return turn.bend_back if args and args[0] == 'back-10' else None
    return turn.bend


def place(kind, fn, args):
    """where the part lies on its canvas, and how it is scaled and bent there"""
    if kind == BUST and fn in ('body', 'bench'):
        return Place((600, BODY[1] + 150 * (1 - BS[1])), BS, STANCE[args[1]] if args else None)
    if kind == BUST:
        return Place(HEAD)
    if kind == SMALL_PART:
        bend = narrow_hair if fn in ('back', 'hairb') else low_cap if fn == 'acc' and args[0] in ('cap', 'helmet', 'mask', 'workcap') else shorten
        # lines stay strong on small heads
        return Place((192, 240 - 98 * SDS[1]), SDS, bend, {'eyes': 1, 'brows': 1.2, 'mouth': 1.35}.get(fn, 1.25))
    if kind == SMALL:
        return Place((192, 484))
    if kind == TURN:
        return Place(HEAD, bend=turned(fn, args))
    if kind == CLOSEUP:
        size = closeup.K.get(args[1], moments.Z)
        return Place(scale=(size, size), lines=size)
    return Place()


DRAW = dict(
    face=face, eyes=eyes, brows=brows, mouth=mouth, cheeks=cheeks, front=front, shadow=shadow, back=back,
    acc=acc.accessory, body=people.figure, bench=B.bench, badge=badges.badge, mascot=mascot.figure,
    sdbody=lambda *args: sd.figure(*args)[0], field=field.figure, closeup=closeup.figure, moment=moments.figure,
    turnhead=turn.head, turnhelmet=turn.helmet, fly=fly.hair_fly, shoulder=shoulder.hair,
    behind=behind.figure, hairb=below.hair, headb=behind.head_b, helmetb=behind.helmet_b,
)


def run(job):
    kind, path, fn, args = job
    drawn = DRAW[fn](*args)
    # some come in two layers, with the head between them
    for a, suffix in zip(drawn if isinstance(drawn, tuple) else (drawn,), ('', '.over')):
        if a and a.el:
            save(path.replace('.svg', suffix + '.svg'), a, kind, place(kind, fn, args))
    return path


if __name__ == '__main__':
    J = jobs()
    if len(sys.argv) > 1:
        J = [j for j in J if re.search(sys.argv[1], j[1])]
    with Pool(8) as p:
        n = len(p.map(run, J, chunksize=2))
    print(n, 'parts')
    if len(sys.argv) == 1:
        for other in ('pack', 'grounds', 'shine'):
            runpy.run_path(os.path.join(os.path.dirname(os.path.abspath(__file__)), other + '.py'), run_name='__main__')
