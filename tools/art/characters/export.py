"""Draws the characters: export.py [regular expression on the names of the parts]

Without one it draws all parts and writes the JSON files, the grounds and the light of rare cards, too."""
import os, sys, re, runpy

sys.dont_write_bytecode = True
from functools import partial
from multiprocessing import Pool
from head import *
from fronts import *
from backs import BACKS, back, cuts, style
from badges import BADGES, badge
from pieces import sloping
from acc import ACCESSORIES, accessory
import body, sd, behind, below, turn, closeup, people, mascot, field, fly, moments, shoulder
from place import ART

OUT = os.path.join(ART, 'characters/parts')
LARGE, SMALL, POSED = (1200, 1600), (384, 512), (1280, 1440)  # canvases: standing figures, small ones, those of the cut-ins

EXPRESSIONS = ['normal', 'laugh', 'sad', 'serious', 'surprised']
# Only for large figures. Expressions without their own drawing use another one.
LARGE_BROWS, LARGE_MOUTHS, FEELINGS = ['grin'], ['shout', 'gasp', 'wail', 'shy', 'grin', 'grit', 'tense'], ['tears', 'shy', 'tense']
LIKE = dict(shout='serious', gasp='surprised', wail='sad', tears='sad', shy='sad', grin='normal', grit='serious', tense='sad', wink='laugh')
ALL = dict(
    head=sorted(FACES),
    back=sorted(BACKS),
    front=sorted(F),
    eyes=sorted(EYES),
    brows=sorted(BROWS),
    mouth=sorted(MOUTHS),
    cheeks=['cheeks-%02d' % i for i in range(1, 15)],
    accessory=list(ACCESSORIES),
)
# Without the parts for adults.
GIRLS = dict(
    head=[k for k in ALL['head'] if k not in ('head-02', 'head-12', 'head-13')],
    back=[k for k in ALL['back'] if k != 'back-13'],
    front=[k for k in ALL['front'] if k not in ('front-13', 'front-14')],
    eyes=[k for k in ALL['eyes'] if k not in ('eyes-09', 'eyes-10', 'eyes-11')],
    brows=[k for k in ALL['brows'] if k not in ('brows-06', 'brows-07')],
    mouth=ALL['mouth'],
    cheeks=[k for k in ALL['cheeks'] if k not in ('cheeks-06', 'cheeks-07')],
    accessory=[k for k in ACCESSORIES if k not in ('workcap', 'mustache', 'stubble')],
)
_P = ('rest', 'cheer', 'wave', 'folded', 'bow')
OTHERS = dict(suit=_P, apron=_P, samue=_P, kid=_P, coach=_P, work=_P + ('parcel',), school=('mic',), summer=('mic',))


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


def shadow(fid, small=False, cap=False):
    """the shadow of the front hair on the forehead"""
    S = build(fid, small, cap)[4]
    skin = outline('head-01', small).intersection(box(-200, -140, 200, 30)).difference(S.buffer(-3))
    a = Art()
    if not small:
        a.fill(skin.intersection(mv(S, 5, 21)), '{skinShade}', 0.45)
    return a.fill(skin.intersection(mv(S, 0, 9) if small else mv(S, 2, 12)), '{skinShade}')


# A standing body is never straight: the hips move out above the standing leg, and the ribs a little the other way. Height and distance.
SWAY = np.array(curve([(-200, 0), (96, 0), (184, -9), (290, -18), (420, -2), (550, 41), (640, 47), (1000, 24), (1400, 0)]))


def aside(x, y, near):
    """turns her chest a little: the shoulder on this side is nearer to the viewer"""
    k = np.where(x * near > 0, 0.04, -0.11) * np.interp(y, (150, 220, 480, 620), (0, 1, 1, 0))
    return x + np.sign(x) * np.maximum(0, np.abs(x) - 38) * k


def stance(r, l, knee=26, heel=0, toes=(0.1, 0.1)):
    """r, l: how far each leg is spread. The leg that is spread less carries her weight, and the shoulder above it is lower.
    knee: how far the relaxed knee points to the side, heel: how high its heel is, toes: how far both feet turn out"""
    free = 1 if r > l else -1  # the side of the relaxed leg

    def f(P, sway=1):
        y = P[:, 1].copy()
        x = aside(P[:, 0], y, free)
        d = np.maximum(0, y - 655)
        side = np.minimum(1, np.abs(x) / 14.0)
        relaxed = np.where(x * free > 0, side, 0)
        bent = relaxed * knee * free * np.exp(-(((y - 1000) / 190) ** 2))
        turned = np.maximum(0, y - 1318) * np.where(x > 0, toes[0], -toes[1]) * side
        P[:, 0] = x + d * np.where(x > 0, r, -l) * side + bent + turned - free * sway * np.interp(y, *SWAY.T)
        tilt = np.interp(y, (230, 330, 540, 640, 760), (-0.17, -0.12, 0.1, 0.09, 0))
        raised = relaxed * heel * np.interp(y, (700, 1000, 1330, 1400), (0, 0.8, 1, 0))
        P[:, 1] = np.where(y > 620, 620 + (y - 620) * 0.93, y) + x * free * sway * tilt - raised
        return sloping(P, x, y)

    return f


def sitting(P):
    """moves the lower legs and feet up to the seat"""
    x, y = P[:, 0].copy(), P[:, 1].copy()
    P[:, 0] = np.where(y > 940, x + np.sign(x) * 18, x)
    P[:, 1] = np.where(y > 940, np.where(y > 1000, 680 + (y - 1000) * 0.93, 680), y)
    return P


def bowing(P):
    y = P[:, 1].copy()
    P[:, 1] = np.where(y < 510, 510 - (510 - y) * 0.84, np.where(y > 620, 620 + (y - 620) * 0.93, y))
    return P


# Idle poses.
AT_EASE = ('rest', 'hip', 'perky', 'akimbo', 'clasped', 'behind', 'pocket', 'elbow', 'bag', 'toss', 'mitt', 'shoulder', 'chin', 'nape')
# Variants of other poses, by the girl's idle pose.
WAYS = dict(
    wave={
        **dict.fromkeys(('toss', 'perky', 'akimbo'), 'wave-high'),
        **dict.fromkeys(('clasped', 'behind', 'elbow'), 'wave-shy'),
        **dict.fromkeys(('pocket', 'shoulder', 'nape'), 'wave-cool'),
    },
    glove={
        **dict.fromkeys(('toss', 'perky', 'akimbo'), 'glove-high'),
        **dict.fromkeys(('clasped', 'behind', 'elbow', 'chin', 'bag'), 'glove-chest'),
    },
    cheer={
        **dict.fromkeys(('toss', 'akimbo', 'hip'), 'cheer-high'),
        **dict.fromkeys(('clasped', 'behind', 'elbow', 'bag', 'rest'), 'cheer-both'),
    },
)
# Gestures while speaking, by expression and idle pose. Without an entry, the arms don't move.
GESTURES = dict(
    laugh={
        **dict.fromkeys(('hip', 'perky', 'bag', 'toss', 'mitt', 'rest'), 'offer'),
        **dict.fromkeys(('akimbo', 'clasped'), 'cheer-both'),
        **dict.fromkeys(('behind', 'chin'), 'please'),
        'nape': 'scratch',
    },
    serious={
        **dict.fromkeys(('hip', 'perky', 'mitt', 'chin', 'bag', 'rest'), 'point'),
        **dict.fromkeys(('toss', 'akimbo', 'shoulder'), 'cheer'),
        **dict.fromkeys(('clasped', 'behind'), 'cheer-both'),
        **dict.fromkeys(('pocket', 'elbow'), 'chin'),
    },
    shy={
        **dict.fromkeys(('toss', 'akimbo', 'perky', 'hip', 'mitt', 'shoulder', 'pocket', 'nape', 'rest'), 'scratch'),
        **dict.fromkeys(('clasped', 'behind', 'bag', 'chin', 'elbow'), 'please'),
    },
    sad=dict.fromkeys(('clasped', 'behind', 'bag', 'chin', 'perky'), 'please'),
    surprised=dict.fromkeys(('clasped', 'behind', 'bag', 'chin', 'akimbo'), 'cheer-both'),
)
GESTURES |= dict(tears=GESTURES['sad'], gasp=GESTURES['surprised'], shout=dict.fromkeys(('toss', 'akimbo', 'shoulder', 'hip', 'mitt', 'perky'), 'cheer'))
OWN_WAYS = sorted({way for ways in (WAYS | GESTURES).values() for way in ways.values()} - {'cheer', 'chin'})
# Only for those whose character they suit.
SPECIAL = ('peace', 'hurrah', 'yoke', 'hug')
STANCE = dict(
    rest=stance(0.075, -0.02, 20),
    hip=stance(0.13, -0.03, 30, toes=(0.5, 0.1)),
    perky=stance(-0.03, 0.06, 38, 34, toes=(0, 0.3)),
    akimbo=stance(0.13, 0.10, 10, toes=(0.4, 0.4)),
    clasped=stance(-0.024, -0.014, -16, 14, toes=(-0.2, -0.2)),
    behind=stance(-0.035, 0.0, -26, 38, toes=(0, -0.2)),
    pocket=stance(0.10, -0.03, 14, toes=(0.45, 0)),
    elbow=stance(-0.045, 0.03, 30, toes=(0, 0.45)),
    bag=stance(0.09, -0.03, 28, toes=(0.4, 0.1)),
    toss=stance(0.07, -0.03, 34, 32, toes=(0.3, 0)),
    rice=stance(0.10, -0.02, 28, toes=(0.4, 0)),
    halves=stance(0.10, -0.02, 28, toes=(0.4, 0)),
    mitt=stance(0.11, -0.03, 32, toes=(0.45, 0.1)),
    shoulder=stance(0.06, 0.13, 22, toes=(0.3, 0.45)),
    cheer=stance(0.14, 0.02, 30, toes=(0.4, 0.2)),
    bat=stance(-0.02, 0.12, 24, toes=(0.1, 0.4)),
    glove=stance(0.10, -0.02, 28, toes=(0.4, 0)),
    catch=stance(0.10, 0.04, 20, toes=(0.3, 0.2)),
    wave=stance(0.04, -0.03, 30, 34, toes=(0.2, 0)),
    **{
        'wave-high': stance(0.04, -0.03, 30, 34, toes=(0.2, 0)),
        'wave-shy': stance(-0.024, -0.014, -16, 14, toes=(-0.2, -0.2)),
        'wave-cool': stance(0.10, -0.03, 14, toes=(0.45, 0)),
        'glove-high': stance(0.06, 0.13, 22, toes=(0.3, 0.45)),
        'glove-chest': stance(-0.045, 0.03, 30, toes=(0, 0.45)),
        'cheer-high': stance(0.14, 0.02, 30, toes=(0.4, 0.2)),
        'cheer-both': stance(-0.035, 0.0, -26, 38, toes=(0, -0.2)),
    },
    chin=stance(-0.045, 0.03, 30, toes=(0, 0.45)),
    nape=stance(0.09, -0.03, 28, toes=(0.4, 0.1)),
    point=stance(0.06, 0.13, 22, toes=(0.3, 0.45)),
    please=stance(-0.035, 0.0, -26, 38, toes=(0, -0.2)),
    scratch=stance(0.09, -0.03, 28, toes=(0.4, 0.1)),
    offer=stance(-0.045, 0.03, 30, toes=(0, 0.45)),
    peace=stance(0.0, 0.07, 34, 34, toes=(0, 0.3)),
    hurrah=stance(-0.03, 0.06, 38, 34, toes=(0, 0.3)),
    yoke=stance(0.13, 0.10, 10, toes=(0.4, 0.4)),
    hug=stance(-0.024, -0.014, -16, 14, toes=(-0.2, -0.2)),
    folded=stance(0.03, 0.12, 20, toes=(0.2, 0.45)),
    sit=sitting,
    bow=bowing,
    mic=stance(0.05, -0.01),
    parcel=stance(0.05, 0),
)


def shorten(P):
    """hair and ribbons are shorter on small heads"""
    y = P[:, 1]
    P[:, 1] = np.where(y > 112, 112 + (y - 112) * 0.42, y)
    return P


def long_braid(P):
    """a short one looks like a glove"""
    y = P[:, 1]
    P[:, 1] = np.where(y > 112, 112 + (y - 112) * 0.8, y)
    return P


def narrow_hair(P):
    """long hair is narrower on small figures"""
    x = P[:, 0]
    ax = np.abs(x)
    P[:, 0] = np.where(ax > 118, np.sign(x) * (118 + (ax - 118) * 0.62), x)
    return shorten(P)


def low_cap(P):
    P[:, 0] *= 0.965
    y = P[:, 1]
    P[:, 1] = np.where(y < -62, -62 + (y + 62) * 0.84, y)
    return P


def flowing(P):
    """gives long hair some movement: it swings out below the head and back again, and its ends drift to the side"""
    d = np.maximum(0, P[:, 1] - 70)
    P[:, 0] += 15 * np.sin(d / 52) * np.minimum(1, d / 110) - 40 * (d / 340) ** 1.6
    return P


HEAD = Place((600, 220), bend=low)
FINE = 0.84  # factor for the lines of large bodies


def on_small(kind='', name=''):
    bend = shorten
    if kind == 'back':
        bend = long_braid if style(name) == 'back-08' else narrow_hair
    if name in ('cap', 'helmet', 'mask', 'workcap'):
        bend = low_cap
    lines = {'eyes': 1, 'brows': 1.2, 'mouth': 1.35}.get(kind, 1.25)  # small heads need stronger lines
    return Place((192, 240 - 98 * 0.62), (0.68, 0.62), bend, lines)


# Mouths are close to the nose, and flatter than they are drawn.
MOUTH = dict(at=(601, 219), scale=(1, 0.87))
INNER = dict.fromkeys(('eyes', 'brows', 'cheeks'), (HEAD.at[0], HEAD.at[1] + 3))  # parts that the crown doesn't affect


def on_large(kind, name):
    if kind == 'back':
        return lowered(flowing)
    # nobody holds her head quite straight
    bend = partial(turn.bend, s=12, skull=0)
    return Place(**MOUTH, bend=bend) if kind == 'mouth' else Place(INNER[kind], bend=bend) if kind in INNER else lowered(bend)


def lowered(bend=None):
    return Place(HEAD.at, bend=(lambda P: low(bend(P))) if bend else low)


TRAILING = [b for b in cuts('back-05', 'back-08') if b not in ('back-22', 'back-27')]  # hairstyles that hang to the right


TURNED = dict(front=turn.bend_hair, back=turn.bend_back, eyes=turn.bend_face, brows=turn.bend_face, cheeks=turn.bend_cheeks, mouth=turn.bend_mouth)


def on_turned(kind, name):
    bend = None if kind == 'head' else TURNED.get(kind, turn.bend)
    if name in TRAILING:
        bend = turn.bend_back_m
    if name == 'back-16':
        bend = turn.bend_shaggy
    if kind == 'back':
        drawn = bend
        bend = lambda P: flowing(drawn(P))
    return Place((HEAD.at[0], MOUTH['at'][1]), MOUTH['scale'], bend) if kind == 'mouth' else Place(INNER[kind], bend=bend) if kind in INNER else lowered(bend)


def heads(folder, place, have, small=False, blush=None):
    """all parts of a head from the front"""
    at = lambda path, kind, name, draw, *args: (f'{folder}/{path}', place(kind, name), draw, args)
    for h in have['head']:
        yield at(f'head/{h}', 'head', h, *((turn.head, h) if folder == 'turn' else (face, h, small)))
    for f in have['front']:
        yield at(f'hair-front/{f}', 'front', f, front, f, small)
        yield at(f'hair-front/{f}.cap', 'front', f, front, f, small, True)
        yield at(f'hair-front/{f}.shadow', 'front', f, shadow, f, small)
        if not small:
            yield at(f'hair-front/{f}.cap.shadow', 'front', f, shadow, f, small, True)
    for b in have['back']:
        # turned heads also use the large links of the braid
        yield at(f'hair-back/{b}', 'back', b, back, b, small or folder == 'turn' and style(b) == 'back-08')
    for e in have['eyes']:
        for x in EXPRESSIONS + ['blink'] + ['aside', 'wink'] * (not small):
            yield at(f'eyes/{e}.{x}', 'eyes', e, eyes, e, x, small, dict(sd=0, bust=0.035, turn=0.08)[folder])
    for x in EXPRESSIONS:
        for b in have['brows']:
            yield at(f'brows/{b}.{x}', 'brows', b, brows, b, x, small)
        for m in have['mouth']:
            yield at(f'mouths/{m}.{x}', 'mouth', m, mouth, m, x, small)
    if not small:
        for b in have['brows']:
            for x in LARGE_BROWS:
                yield at(f'brows/{b}.{x}', 'brows', b, brows, b, x, small)
        for m in have['mouth']:
            for x in LARGE_MOUTHS:
                yield at(f'mouths/{m}.{x}', 'mouth', m, mouth, m, x)
        for x in FEELINGS:
            yield at(f'feelings/{x}', 'cheeks', x, feeling, x)
    for c in have['cheeks']:
        yield at(f'cheeks/{c}', 'cheeks', c, cheeks, c, blush, small)
    for k in have['accessory']:
        if folder != 'turn' or k != 'helmet' and k not in turn.GLASSES:
            yield at(f'accessories/{k}', 'accessory', k, accessory, k, small)


def standing(bend=None):
    return Place((600, 190 + 150 * (1 - 0.97)), (0.96, 0.97), bend, lines=FINE)


def large():
    yield from heads('bust', on_large, ALL)
    yield from heads('turn', on_turned, ALL, blush=(19, 13))
    yield 'turn/accessories/helmet', HEAD, turn.helmet, ()
    for k, form in turn.GLASSES.items():
        yield f'turn/accessories/{k}', HEAD, turn.glasses, form
    for b in GIRLS['back']:
        yield f'turn/hair-fly/{b}', lowered(turn.bend_back if style(b) == 'back-10' else None), fly.hair_fly, (style(b),)
        yield f'turn/hair-behind/{b}', lowered(turn.bend_back if style(b) in shoulder.SHORT else None), shoulder.hair, (style(b),)
    poses = dict.fromkeys(
        ('match', 'practice', 'school', 'track', 'summer', 'festival'), (*AT_EASE, *OWN_WAYS, *SPECIAL, 'cheer', 'bat', 'glove', 'wave', 'folded', 'sit', 'bow')
    )
    for worn in (poses, dict(match=['catch'], practice=['catch'], school=['rice', 'halves']), OTHERS):
        for o in worn:
            for p in worn[o]:
                # adults stand with straight hips
                bend = partial(STANCE[p], sway=0.4) if worn is OTHERS and p != 'bow' else STANCE[p]
                yield f'bust/bodies/{o}.{p}', standing(bend), people.figure, (o, p)
    yield 'bust/props/bench', standing(), body.bench, ()


def small():
    yield from heads('sd', on_small, ALL, True, (15, 15))
    for b in GIRLS['back']:
        yield f'sd/behind/hair/{b}', on_small('back', b), below.hair, (style(b),)
    for k in ('turn', 'back'):
        yield f'sd/behind/head-{k}', on_small(), behind.head_b, (k,)
    for k in ('bat', 'catch', 'cap'):
        yield f'sd/behind/helmet-{k}', on_small(), behind.helmet_b, (k,)
    ground = Place((192, 484))
    for o in sd.OUT:
        town = sd.TOWN + sd.MOODS + ['run-1', 'run-2', 'run-3', 'run-4'] if o in ('summer', 'festival') else sd.TOWN
        for p in sd.POSES if o in ('match', 'practice', 'school', 'track') else town:
            yield f'sd/bodies/{o}/{p}', ground, sd.figure, (o, p)
    for o in field.OUTFITS:
        for p in field.P:
            yield f'sd/bodies/{o}/{p}', ground, field.figure, (o, p)
            if 'over' in field.P[p]:
                yield f'sd/bodies/{o}/{p}.over', ground, field.figure, (o, p, 'over')
    for o in ('match', 'practice'):
        for p in behind.BP:
            yield f'sd/bodies/{o}/{p}', ground, behind.figure, (o, p)
    for p in mascot.POSES:
        yield f'mascot/{p}', ground, mascot.figure, (p,)


def posed():
    size = lambda k, bend=None: Place(scale=(k, k), bend=bend, lines=k * FINE)
    for o, poses in (('match', closeup.POSES), ('practice', closeup.RIGHT)):
        for p in poses:
            yield f'closeup/{p}.{o}', size(closeup.scale(p)), closeup.figure, (o, p)
    for p, outfits in moments.OUT.items():
        for o in outfits:
            yield f'closeup/{p}.{o}', size(moments.Z, partial(moments.standing, p)), moments.figure, (o, p)


# path: canvas, place, function that draws it, its arguments
PARTS = {path: (canvas, *how) for canvas, parts in ((LARGE, large), (SMALL, small), (POSED, posed)) for path, *how in parts()}
PARTS |= {f'badges/{k}': ((40, 40), Place(), badge, (k,)) for k in BADGES}


def draw(path):
    canvas, place, figure, args = PARTS[path]
    drawn = figure(*args)
    # some come in two layers, with the head between them
    for a, suffix in zip(drawn if isinstance(drawn, tuple) else (drawn,), ('', '.over')):
        if a and a.el:
            save(path, suffix, a.svg(*canvas, place))


def save(path, suffix, svg):
    folder = path.split('/')[0]
    if folder == 'badges':
        svg = svg.replace('viewBox="0 0', 'viewBox="-20 -20')
    if folder in ('sd', 'mascot', 'badges'):
        svg = re.sub(r'\{\w+Ink\}', '{line}', svg)  # the darkest line, to be visible from a distance
    if folder in ('sd', 'turn'):
        # unique gradient ids, because a page may contain several kinds of heads with the same eyes and cheeks
        svg = re.sub(r'(?<= id=")|(?<=url\(#)', folder + '-', svg)
    file = os.path.join(OUT, path + suffix + '.svg')
    os.makedirs(os.path.dirname(file), exist_ok=True)
    open(file, 'w').write(re.sub(r'(?<= d=")[^"]*', lambda m: relative(m[0]), svg))


if __name__ == '__main__':
    wanted = [path for path in PARTS if len(sys.argv) < 2 or re.search(sys.argv[1], path)]
    with Pool(8) as p:
        p.map(draw, wanted, chunksize=2)
    print(len(wanted), 'parts')
    if len(sys.argv) == 1:
        for other in ('pack', 'grounds', 'away', 'turf', 'plate', 'shine', 'lens'):
            runpy.run_path(os.path.join(os.path.dirname(os.path.abspath(__file__)), other + '.py'), run_name='__main__')
