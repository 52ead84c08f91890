"""Draws the characters: export.py [regular expression on the names of the parts]

Without one it draws all parts and writes the JSON files, the grounds and the light of rare cards, too."""
import os, sys, re, runpy

sys.dont_write_bytecode = True
from multiprocessing import Pool
from head import *
from fronts import *
from backs import *
import body as B, sd, acc, behind, turn, closeup, people, mascot, field, fly, moments, shoulder
from place import ART

OUT = os.path.join(ART, 'characters/parts')
SDS = (0.68, 0.62)
BS = (0.96, 0.97)
HEAD = (600, 220)
BODY = (600, 190)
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


def save(path, a, w, h):
    p = os.path.join(OUT, path)
    os.makedirs(os.path.dirname(p), exist_ok=True)
    s = a.svg(w, h)
    if w == 40:
        s = s.replace('viewBox="0 0', 'viewBox="-20 -20')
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
    for sdm in (0, 1):
        pre = 'sd' if sdm else 'bust'
        J.append((sdm, pre + '/head/head-01.svg', 'face', (bool(sdm),)))
        J.append((sdm, pre + '/head/head-02.svg', 'face', (bool(sdm), True)))
        for f in sorted(F):
            J.append((sdm, pre + '/hair-front/%s.svg' % f, 'front', (f,)))
            J.append((sdm, pre + '/hair-front/%s.cap.svg' % f, 'frontcap', (f,)))
            J.append((sdm, pre + '/hair-front/%s.shadow.svg' % f, 'shadow', (f, bool(sdm))))
        for b in BACKS:
            J.append((sdm, pre + '/hair-back/%s.svg' % b, 'back', (b,)))
        for e in EYES:
            for x in EXPR:
                J.append((sdm, pre + '/eyes/%s.%s.svg' % (e, x), 'eyes', (e, x, bool(sdm))))
        for e in BROWS:
            for x in EXPR[:5]:
                J.append((sdm, pre + '/brows/%s.%s.svg' % (e, x), 'brows', (e, x)))
        for e in ('mouth-01', 'mouth-02', 'mouth-03'):
            for x in EXPR[:5]:
                J.append((sdm, pre + '/mouths/%s.%s.svg' % (e, x), 'mouth', (e, x)))
        for i in range(1, 8):
            J.append((sdm, pre + '/cheeks/cheeks-0%d.svg' % i, 'cheeks', ('cheeks-0%d' % i, bool(sdm))))
        for k in acc.ACC:
            J.append((sdm, pre + '/accessories/%s.svg' % k, 'acc', (k,)))
    for o in ('match', 'practice', 'school', 'track', 'summer', 'festival'):
        for p in ('rest', 'cheer', 'bat', 'glove', 'wave', 'folded', 'sit', 'bow'):
            J.append((0, 'bust/bodies/%s.%s.svg' % (o, p), 'body', (o, p)))
        for p in sd.POSES if o not in ('summer', 'festival') else sd.TOWN + ['run-1', 'run-2', 'run-3', 'run-4']:
            J.append((2, 'sd/bodies/%s/%s.svg' % (o, p), 'sdbody', (o, p)))
    for o in field.OUTFITS:
        for p in field.P:
            J.append((2, 'sd/bodies/%s/%s.svg' % (o, p), 'field', (o, p)))
    J.append((0, 'bust/props/bench.svg', 'bench', ()))
    for k in people.BADGES:
        J.append((5, 'badges/%s.svg' % k, 'badge', (k,)))
    for k in mascot.POSES:
        J.append((2, 'mascot/%s.svg' % k, 'mascot', (k,)))
    for o, ps in OTHERS.items():
        for p in ps:
            J.append((0, 'bust/bodies/%s.%s.svg' % (o, p), 'people', (o, p)))
        for p in sd.TOWN if o in sd.OUT and o not in ('school', 'summer', 'track') else ():
            J.append((2, 'sd/bodies/%s/%s.svg' % (o, p), 'sdbody', (o, p)))
    pre = 'turn'
    J.append((3, 'turn/head/head-01.svg', 'turnhead', ()))
    for f in sorted(F)[:12]:
        J.append((3, pre + '/hair-front/%s.svg' % f, 'front', (f,)))
        J.append((3, pre + '/hair-front/%s.cap.svg' % f, 'frontcap', (f,)))
        J.append((3, pre + '/hair-front/%s.shadow.svg' % f, 'shadow', (f, False)))
    for b in BACKS[:12]:
        J.append((3, pre + '/hair-back/%s.svg' % b, 'back', (b,)))
    for e in sorted(EYES)[:8]:
        for x in EXPR:
            J.append((3, pre + '/eyes/%s.%s.svg' % (e, x), 'eyes', (e, x, False)))
    for e in sorted(BROWS)[:5]:
        for x in EXPR[:5]:
            J.append((3, pre + '/brows/%s.%s.svg' % (e, x), 'brows', (e, x)))
    for e in ('mouth-01', 'mouth-02', 'mouth-03'):
        for x in EXPR[:5]:
            J.append((3, pre + '/mouths/%s.%s.svg' % (e, x), 'mouth', (e, x)))
    for i in range(1, 6):
        J.append((3, pre + '/cheeks/cheeks-0%d.svg' % i, 'cheeks', ('cheeks-0%d' % i, False)))
    for k in acc.ACC:
        if k not in ('helmet', 'workcap', 'mustache', 'stubble'):
            J.append((3, pre + '/accessories/%s.svg' % k, 'acc', (k,)))
    J.append((3, pre + '/accessories/helmet.svg', 'turnhelmet', ()))
    for b in BACKS[:12]:
        J.append((3, 'turn/hair-behind/%s.svg' % b, 'shoulder', (b,)))
    for b in BACKS[:12]:
        J.append((3, 'turn/hair-fly/%s.svg' % b, 'fly', (b,)))
    for o in ('match', 'practice'):
        for p in closeup.F if o == 'match' else closeup.RIGHT:
            J.append((4, 'closeup/%s.%s.svg' % (p, o), 'closeup', (o, p)))
    for p, os_ in moments.OUT.items():
        for o in os_:
            J.append((4, 'closeup/%s.%s.svg' % (p, o), 'moment', (o, p)))
    for b in BACKS[:12]:
        J.append((1, 'sd/behind/hair/%s.svg' % b, 'hairb', (b,)))
    for k in ('turn', 'back'):
        J.append((1, 'sd/behind/head-%s.svg' % k, 'headb', (k,)))
    for k in ('bat', 'catch'):
        J.append((1, 'sd/behind/helmet-%s.svg' % k, 'helmetb', (k,)))
    for o in ('match', 'practice'):
        for p in behind.BP:
            J.append((2, 'sd/bodies/%s/%s.svg' % (o, p), 'behind', (o, p)))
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


def run(j):
    sdm, path, fn, args = j
    W, H = (40, 40) if sdm == 5 else (384, 512) if sdm in (1, 2) else (1280, 1440) if sdm == 4 else (1200, 1600)
    if sdm == 0:
        OFF[:] = HEAD
        SCL[:] = [1, 1]
        WARP[0] = None
        if fn in ('body', 'people'):
            SCL[:] = BS
            WARP[0] = STANCE[args[1]]
            OFF[:] = [600, BODY[1] + 150 * (1 - BS[1])]
    if sdm == 1:
        OFF[:] = [192, 240 - 98 * SDS[1]]
        SCL[:] = SDS
        WARP[0] = (112, 0.42)
    if sdm == 1 and fn in ('back', 'hairb'):

        def wb(P):
            x, y = P[:, 0], P[:, 1]
            ax = np.abs(x)
            P[:, 0] = np.where(ax > 118, np.sign(x) * (118 + (ax - 118) * 0.62), x)
            P[:, 1] = np.where(y > 112, 112 + (y - 112) * 0.42, y)
            return P

        WARP[0] = wb
    if sdm == 1 and fn == 'acc' and args[0] in ('cap', 'helmet', 'mask', 'workcap'):

        def w(P):
            P[:, 0] *= 0.965
            y = P[:, 1]
            P[:, 1] = np.where(y < -62, -62 + (y + 62) * 0.84, y)
            return P

        WARP[0] = w
    if sdm == 3:
        OFF[:] = HEAD
        SCL[:] = [1, 1]
        WARP[0] = turn.bend
        if fn == 'shoulder':
            WARP[0] = turn.bend_back if args[0] in shoulder.LOOSE else None
        if fn == 'cheeks':
            WARP[0] = turn.bend_cheeks
        if fn in ('front', 'frontcap', 'shadow'):
            WARP[0] = turn.bend_hair
        if fn == 'back':
            WARP[0] = turn.bend_back_m if args[0] in ('back-05', 'back-08') else turn.bend_back
        if fn in ('turnhead', 'turnhelmet', 'fly'):
            WARP[0] = turn.bend_back if args and args[0] == 'back-10' else None
    if sdm == 4:
        OFF[:] = [0, 0]
        SCL[:] = [closeup.K.get(args[1], moments.Z)] * 2
        WARP[0] = None
    if sdm == 5:
        OFF[:] = [0, 0]
        SCL[:] = [1, 1]
        WARP[0] = None
    if sdm == 2:
        OFF[:] = [192, 484]
        SCL[:] = [1, 1]
        WARP[0] = None
    m = 1.0
    MODE[0] = {0: 'bust', 3: 'turn', 4: 'bust'}.get(sdm, 'sd')
    if sdm == 4:
        m = closeup.K.get(args[1], moments.Z)
    if sdm == 1:
        m = {'eyes': 1, 'brows': 1.2, 'mouth': 1.35}.get(fn, 1.25)
    if fn == 'frontcap':
        r = front(args[0], True)
    elif fn == 'shadow':
        r = shadow(*args)
    elif fn == 'back':
        r = back(*args)
    elif fn == 'body':
        r = B.body(*args)
    elif fn == 'sdbody':
        r = sd.figure(*args)[0]
    elif fn == 'field':
        r = field.figure(*args)
    elif fn == 'people':
        r = (people.figure if args[0] not in ('school', 'summer') else B.body)(*args)
    elif fn == 'badge':
        r = people.badge(*args)
    elif fn == 'mascot':
        r = mascot.figure(*args)
    elif fn == 'bench':
        SCL[:] = BS
        OFF[:] = [600, BODY[1] + 150 * (1 - BS[1])]
        r = B.bench()
    elif fn == 'closeup':
        r = closeup.figure(*args)
    elif fn == 'moment':
        r = moments.figure(*args)
    elif fn == 'turnhead':
        r = turn.head()
    elif fn == 'turnhelmet':
        r = turn.helmet()
    elif fn == 'fly':
        r = fly.hair_fly(*args)
    elif fn == 'shoulder':
        r = shoulder.hair(*args)
    elif fn == 'hairb':
        r = behind.hair_b(*args)
    elif fn == 'headb':
        r = behind.head_b(*args)
    elif fn == 'helmetb':
        r = behind.helmet_b(*args)
    elif fn == 'behind':
        r = behind.figure(*args)
    elif fn == 'acc':
        r = list(acc.accessory(*args).values())[0]
    else:
        r = globals()[fn](*args)
    rs = r if isinstance(r, tuple) else (r, None)
    for a, suf in zip(rs, ('', '.over')):
        if a is None:
            continue
        if m != 1:
            a.el = [re.sub(r'stroke-width="([\d.]+)"', lambda q: 'stroke-width="%.1f"' % (float(q[1]) * m), e) for e in a.el]
        save(path.replace('.svg', suf + '.svg'), a, W, H)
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
