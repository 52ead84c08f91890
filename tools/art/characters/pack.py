"""Writes kit.json and characters.json and reports accessory conflicts."""
import json, math, sys

sys.dont_write_bytecode = True
from body import turned
from geo import Place
from digits import digit_shape
import sd, chars, badges, behind, closeup, others, mascot, field, moments
from export import AT_EASE, GESTURES, OTHERS, OWN_WAYS, GIRLS, LIKE, SPECIAL, STANCE, TRAILING, WAYS, standing
from backs import cuts
from acc import CLIPS, GLASSES
from place import ART

ROOT = ART + '/characters/'
EX = ['normal', 'laugh', 'sad', 'serious', 'surprised']
ov = cuts('back-07', 'back-08', 'back-11')
BUNS = cuts('back-10')
# Under a helmet, high hair is replaced by a low tie.
LOW = {b: low for high, low in (('back-05', 'back-11'), ('back-06', 'back-07'), ('back-10', 'back-02')) for b in cuts(high)}
heads={k:dict(x=192+p['head'][0],y=484+p['head'][1],rotate=p['head'][2],face=p['face'],facing='right' if p['view'] or k=='bat' or k=='swing-1' else 'front') for k,p in sd.POSES.items()}
heads.update(
    {k: dict(x=192 + p['head'][0], y=484 + p['head'][1], rotate=p['head'][2], face=p['face'], facing=field.FACING[k]) for k, p in field.P.items()}
)
SUNK = 18  # how far large heads sit below their joint: no neck looks long
kit = dict(
    version=1,
    bust=dict(
        canvas=[1200, 1600],
        anchor=dict(neck=[600, 331], sunk=SUNK, ground=[600, 1503]),
        arms=dict(
            **{k: dict(tilt=v) for k, v in dict(hip=7, perky=-7, akimbo=5, clasped=-8, behind=-8, pocket=-5, bag=8, toss=6, mitt=6, shoulder=5).items()},
            **{k: dict(tilt=v) for k, v in dict(rest=5, cheer=7, bat=-6, glove=6, wave=8, mic=4, parcel=-4, rice=7, halves=-5).items()},
            **{k: dict(tilt=v) for k, v in {'elbow': 7, 'folded': -5, 'catch': 4, 'chin': 7, 'nape': -8}.items()},
            **{k: dict(tilt=v) for k, v in {'wave-high': 8, 'wave-shy': 9, 'wave-cool': -7, 'cheer-high': 7, 'cheer-both': -7, 'glove-high': 7, 'glove-chest': 7, 'point': 5, 'offer': 8, 'please': 7, 'scratch': -7, 'peace': -8, 'hurrah': 6, 'yoke': 5, 'hug': 8}.items()},
            sit=dict(ground=1221, prop='bench'),
            bow=dict(head=[0, 84], expression='blink'),
        ),
        ease=AT_EASE,
        ways=WAYS,
        gestures=GESTURES,
        builds=list(chars.BUILDS.values()),
        face=dict(eye=[49, 229], brow=[53, 167], mouth=286, turned=26),
        crops={
            'card': [375, -22, 449, 562],
            'card-r': [356, -38, 488, 610],
            'card-sr': [332, -49, 536, 670],
            'card-wide': [254, -22, 692, 562],
            'standing': [30, 0, 1140, 1520],
            'card-standing': [30, -80, 1140, 1600],
            'stage': [0, -42, 1200, 842],
            'story': [-45, -58, 1290, 973],
            'story-far': [-45, -58, 1290, 1290],
            'picture': [3, -98, 1194, 702],
        },
        order=[
            'hairBack', 'body', 'number', 'hairBackOver', 'head', 'hairShadow', 'cheeks', 'mouth', 'eyes', 'face-accessories', 'hairFront', 'brows',
            'top-accessories',
        ],
    ),
    sd=dict(
        canvas=[384, 512],
        anchor=dict(ground=[192, 484], chin=[192, 240]),
        face=dict(eye=[35, 179], brow=[36, 144], mouth=226, turned=0),
        order=[
            'hairBack', 'body', 'hairBackOver', 'head', 'hairShadow', 'cheeks', 'mouth', 'eyes', 'face-accessories', 'hairFront', 'brows',
            'top-accessories',
        ],
        poses=heads,
        animations=dict(
            walk=['walk-1', 'walk-2', 'walk-3', 'walk-4'],
            run=['run-1', 'run-2', 'run-3', 'run-4'],
            swing=['bat', 'swing-1', 'swing-2', 'swing-3'],
            pitch=['pitch-1', 'pitch-2', 'pitch-3', 'pitch-4'],
            **field.ANIM,
        ),
    ),
    paths=dict(
        hairBack='{set}/hair-back/{back}.svg', hairBackOver='{set}/hair-back/{back}.over.svg', head='{set}/head/{head}.svg',
        hairShadow='{set}/hair-front/{front}.shadow.svg', hairShadowUnderCap='{set}/hair-front/{front}.cap.shadow.svg', hairFront='{set}/hair-front/{front}.svg',
        hairFrontUnderCap='{set}/hair-front/{front}.cap.svg', cheeks='{set}/cheeks/{cheeks}.svg', eyes='{set}/eyes/{eyes}.{expression}.svg',
        brows='{set}/brows/{brows}.{expression}.svg', mouth='{set}/mouths/{mouth}.{expression}.svg', accessory='{set}/accessories/{accessory}.svg',
        feeling='{set}/feelings/{expression}.svg',
        bustBody='bust/bodies/{outfit}.{arms}.svg', sdBody='sd/bodies/{outfit}/{pose}.svg', sdOver='sd/bodies/{outfit}/{pose}.over.svg',
    ),
    parts=dict(
        head=GIRLS['head'],
        back=GIRLS['back'],
        backWithOver=ov,
        backOnRight=TRAILING,
        **{k:GIRLS[k] for k in ('front','eyes','brows','mouth','cheeks')},
        accessories=dict(
            cap=dict(layer='top', cutsHair=True, excludes=[*BUNS, 'ribbon', 'hairband', 'visor'], back=dict.fromkeys(BUNS, 'back-02')),
            visor=dict(layer='top', excludes=[*BUNS, 'ribbon', 'hairband', 'cap', 'front-05', 'front-12', 'front-20']),
            ribbon=dict(layer='top', excludes=[*BUNS, 'cap', 'visor', 'hairband']),
            hairband=dict(layer='top', excludes=[*BUNS, 'cap', 'visor', 'front-05', 'front-20', 'ribbon']),
            hairpin=dict(layer='top', excludes=['front-09', 'front-18']),
            headband=dict(layer='top', excludes=[*BUNS, 'ribbon', 'hairband', *CLIPS]),
            **{k: dict(layer='top', excludes=['front-09', 'front-18']) for k in CLIPS},
            helmet=dict(
                layer='top',
                cutsHair=True,
                excludes=['ribbon', 'hairband', 'visor', 'cap', 'hairpin'],
                back=LOW,
            ),
            mask=dict(
                layer='top',
                cutsHair=True,
                excludes=['ribbon', 'hairband', 'visor', 'cap', 'hairpin', 'helmet'],
                back=LOW,
            ),
            **{k: dict(layer='face', excludes=[]) for k in GLASSES},
        ),
        outfits=['match', 'practice', 'school', 'track', 'summer', 'festival'],
        arms=[*AT_EASE, *SPECIAL, 'cheer', 'bat', 'glove', 'wave', 'folded', 'sit', 'bow'],
        expressions=EX,
        like=LIKE,
        extraEyes=['blink'],
    ),
    numbers=dict(
        digitBox=[52, 84],
        gap=9,
        match=dict(fill='{number}', stroke='{numberEdge}'),
        practice=dict(fill='{cloth}', stroke='{team1Shade}'),
    ),
    digits={str(n):Place().path(digit_shape(n)) for n in range(10)},
    palettes=dict(fixed=chars.FIXED, hair=chars.HAIR, eye=chars.EYE, skin=chars.SKIN, accent=chars.ACCENT, team=chars.TEAM),
)
for k in ('cheer', 'bat', 'glove', 'wave', 'toss', 'shoulder', 'catch', 'rice', 'halves', 'mic', 'chin', *OWN_WAYS, *SPECIAL):
    kit['bust']['arms'].setdefault(k, {})['raised'] = True  # otherwise hair would hide the hand


def number_at(pose, x, y, scale):
    """the position of a standing girl's number, which follows her chest"""
    (x0, y0), (x1, y1) = (standing(STANCE[pose]).point(*turned(pose, [(x + aside, y)])[0]) for aside in (-20, 20))
    rotate = math.degrees(math.atan2(y1 - y0, x1 - x0))
    return dict(x=round((x0 + x1) / 2), y=round((y0 + y1) / 2), rotate=round(rotate, 1), scale=[scale, scale])


HIDDEN = dict(match=('elbow', 'hug', 'chin', 'folded', 'mitt', 'sit', 'catch', 'bow'), practice=('catch', 'bow', 'please', 'hug'))  # by arms, gear or a bow
for outfit, where in dict(match=(43, 420, 0.6), practice=(0, 288, 0.84)).items():
    for k in STANCE:
        if k not in HIDDEN[outfit]:
            kit['bust']['arms'].setdefault(k, {}).setdefault('number', {})[outfit] = number_at(k, *where)
heads['sleep']['flatten'] = heads['headfirst']['flatten'] = heads['catch-down']['flatten'] = {
    'from': 150,
    'scale': [1.12, 0.6],
    'not': cuts('back-05', 'back-10'),
}  # long hair lies on the floor
kit['behind'] = dict(
    canvas=[384, 512],
    anchor=dict(ground=[192, 484], chin=[192, 240]),
    order=['body', 'number', 'head', 'hair', 'helmet'],
    outfits=['match', 'practice'],
    poses={k:dict(x=192+p['head'][0],y=484+p['head'][1],rotate=p['head'][2],head='back' if p.get('catcher') or p.get('cap') else 'turn',
        helmet='catch' if p.get('catcher') else 'cap' if p.get('cap') else 'bat',number=behind.NUM.get(k)) for k,p in behind.BP.items()},
    animations=dict(
        swing=['behind-bat', 'behind-swing-1', 'behind-swing-2', 'behind-swing-3', 'behind-swing-4'],
        run=['behind-run-1', 'behind-run-2'],
        bunt=['behind-bat-bunt-1', 'behind-bat-bunt-2'],
        throw=['behind-throw-1', 'behind-throw-2'],
        chase=['behind-chase-1', 'behind-chase-2'],
    ),
)
# How far hair trails behind a moving small figure, for each unit below the head.
SWAY = {
    'run-1': -0.2, 'run-2': -0.1, 'run-3': -0.2, 'run-4': -0.1,
    'catch-dive': -0.3, 'catch-dive-miss': -0.3,
    'run-glove-1': -0.2, 'run-glove-2': -0.1, 'run-glove-3': -0.2, 'run-glove-4': -0.1,
    'walk-1': -0.05, 'walk-2': 0.02, 'walk-3': -0.05, 'walk-4': 0.02,
    'swing-2': -0.1, 'swing-3': 0.14, 'pitch-3': -0.08, 'pitch-4': -0.2, 'pitch-plate-3': 0.08, 'pitch-plate-4': -0.14,
    'behind-swing-1': 0.06, 'behind-swing-2': -0.14, 'behind-swing-3': -0.26, 'behind-swing-4': 0.16,
    'behind-run-1': -0.2, 'behind-run-2': -0.08, 'behind-chase-1': -0.2, 'behind-chase-2': -0.08,
}
for k, v in SWAY.items():
    (kit['behind']['poses'] if k.startswith('behind') else heads)[k]['sway'] = v
kit['paths'].update(
    behindBody='sd/bodies/{outfit}/{pose}.svg',
    behindHead='sd/behind/head-{head}.svg',
    behindHair='sd/behind/hair/{back}.svg',
    behindHelmet='sd/behind/helmet-{helmet}.svg',
)
kit['closeup'] = dict(
    canvas=[1280, 1440], neck=[600, 331], body=1.07, order=['hairBack', 'body', 'number', 'hairBackOver', 'head'], outfits=['match', 'practice'], poses={}
)


FACE = 0.95  # the size of a head in relation to the body


def large_pose(head, scale, number):
    return dict(
        x=round(head['at'][0] * scale),
        y=round(head['at'][1] * scale + SUNK),
        rotate=head['rotate'],
        scale=round(scale * FACE, 3),
        facing=head['facing'],
        gear=head.get('gear'),
        hair=head['hair'],
        number=number,
    )


poses = kit['closeup']['poses']
for k, h in closeup.HEAD.items():
    poses[k] = large_pose(h, closeup.scale(k), closeup.number_at(k))
for k, b in moments.CARD.items():
    poses[k]['card'] = list(b)
for k, (_, h) in moments.MOMENTS.items():
    poses[k] = large_pose(h, moments.Z, moments.number_of(k))
    if k not in moments.FEELINGS | moments.RAREST | moments.JOYS:
        poses[k]['card'] = [round(v * moments.Z) for v in h.get('card', moments.FRAME)]
    if h.get('bare'):
        poses[k]['bare'] = True
for k, hand in moments.HANDS.items():
    poses[k]['hand'] = hand
kit['paths'].update(turnHairFly='turn/hair-fly/{back}.svg', closeupOver='closeup/{pose}.{outfit}.over.svg')
kit['paths'].update(closeupBody='closeup/{pose}.{outfit}.svg', prop='bust/props/{prop}.svg', turnHairBehind='turn/hair-behind/{back}.svg')
kit['sd']['town'] = sd.TOWN  # poses that every outfit has
kit['badges'] = dict(
    list=[*badges.BADGES, *badges.DRAWN],
    team=dict(
        shiomi='wave', kirimine='peak', hoshifuri='star', hayabusa='feather', sunset='fish', forest='gear', violet='wisteria', night='moon',
        crimson='sun', harbour='anchor', sprout='sprout', canola='butterfly', bell='bell', blossom='cherry', brook='boat', magnolia='magnolia',
        paddy='rice', starlit='planet', rabbit='rabbit', honey='bee', mist='cloud',
    ),
)
kit['people'] = dict(
    head=['head-02', 'head-12', 'head-13'],
    back=['back-13'],
    front=['front-13', 'front-14'],
    eyes=['eyes-09', 'eyes-10', 'eyes-11'],
    brows=['brows-06', 'brows-07'],
    cheeks=['cheeks-06', 'cheeks-07'],
    outfits={k:list(v) for k,v in OTHERS.items()},
    mascot=dict(
        canvas=[384, 512],
        crops=dict(card=[62, 26, 260, 325], standing=[0, 0, 384, 512], stage=[0, 0, 384, 269], picture=[-12, -20, 408, 240]),
        poses=mascot.POSES,
    ),
)
kit['parts']['accessories'].update(
    workcap=dict(kit['parts']['accessories']['cap']), mustache=dict(layer='face', excludes=[]), stubble=dict(layer='face', excludes=[])
)
for k in ('cap', 'visor', 'helmet', 'mask'):
    kit['parts']['accessories'][k]['excludes'] = kit['parts']['accessories'][k]['excludes'] + ['workcap', 'headband', *CLIPS]
kit['paths'].update(badge='badges/{badge}.svg', mascot='mascot/{pose}.svg')
json.dump(kit, open(ROOT + 'kit.json', 'w'), ensure_ascii=False, indent=1)
C = chars.characters()
open(ROOT + 'characters.json', 'w').write('[\n' + ',\n'.join(json.dumps(c, ensure_ascii=False) for c in C) + '\n]\n')
O = others.people()
open(ROOT + 'others.json', 'w').write('[\n' + ',\n'.join(json.dumps(c, ensure_ascii=False) for c in O) + '\n]\n')
# compatibility check
acc = kit['parts']['accessories']
for c in C:
    l = c['look']
    for a in l['accessories']:
        bad = set(acc[a]['excludes']) & ({l['back'], l['front']} | set(l['accessories']))
        if bad:
            print('CONFLICT', c['id'], c['name'], a, bad)
    for k, g in (('hair', 'hair'), ('eye', 'eye'), ('skin', 'skin'), ('accent', 'accent')):
        assert l[k] in kit['palettes'][g], (c['id'], l[k])
