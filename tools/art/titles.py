#!/usr/bin/env python3
"""Draws the badge of each title in Epithet.csv: a shape for its rarity, with a thing or the shirt numbers of two girls."""
import csv, json, math, os, re

CONTENT = os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content')
MIDDLE = 64


def read(name):
    return open(os.path.join(CONTENT, name), encoding='utf-8')


def rows(table):
    return list(csv.DictReader(read('master/%s.csv' % table)))


def num(*values):
    return ' '.join(re.sub(r'\.0$', '', '%.1f' % v) for v in values)


CLOTH = {
    1: (['#7FDDA4', '#2E9C62'], '#1B6E43'),
    2: (['#7FC0FF', '#2373DA'], '#164E9E'),
    3: (['#FFE486', '#F3A516'], '#B56C00'),
    4: (json.load(read('art/ui/tokens.json'))['rarity']['UR']['frame'], '#5B33B0'),
}


class Badge:
    def __init__(s):
        s.parts, s.gradients = [], []

    def ink(s, colors, corner=False):
        """from edge to edge, or from corner to corner of the badge"""
        name = 'g%d' % len(s.gradients)
        stops = ''.join('<stop offset="%.3g" stop-color="%s"/>' % (i / (len(colors) - 1), c) for i, c in enumerate(colors))
        to = 'x2="128" y2="128" gradientUnits="userSpaceOnUse"' if corner else 'x2="0" y2="1"'
        s.gradients.append('<linearGradient id="%s" x1="0" y1="0" %s>%s</linearGradient>' % (name, to, stops))
        return 'url(#%s)' % name

    def path(s, d, fill='none', stroke=None, width=0, opacity=None, at=None):
        line = ' stroke="%s" stroke-width="%s" stroke-linecap="round" stroke-linejoin="round"' % (stroke, num(width)) if stroke else ''
        s.parts.append(
            '<path d="%s" fill="%s"%s%s%s/>'
            % (d, fill, line, '' if opacity is None else ' opacity="%g"' % opacity, ' transform="%s"' % at if at else '')
        )

    def save(s, title):
        defs = '<defs>%s</defs>' % ''.join(s.gradients) if s.gradients else ''
        with open(os.path.join(CONTENT, 'art/ui/titles/%s.svg' % title), 'w', encoding='utf-8') as file:
            file.write(
                '<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">%s%s</svg>\n' % (defs, ''.join(s.parts))
            )


def disc(x, y, r):
    return 'M%s a%s 0 1 0 %s 0a%s 0 1 0 %s 0z' % (num(x - r, y), num(r, r), num(2 * r), num(r, r), num(-2 * r))


def polygon(points):
    return 'M' + 'L'.join(num(*p) for p in points) + 'z'


def around(n, r, y, turn=-90, x=MIDDLE):
    angles = [math.radians(turn + 360 * i / n) for i in range(n)]
    return [(x + r * math.cos(a), y + r * math.sin(a)) for a in angles]


def star(n, outer, inner, y):
    return [p for pair in zip(around(n, outer, y), around(n, inner, y, -90 + 180 / n)) for p in pair]


def soft(points, r):
    """a polygon with round corners"""
    d = ''
    for i, q in enumerate(points):
        ends = points[i - 1], points[(i + 1) % len(points)]
        k = min(r, *(math.dist(q, end) * 0.45 for end in ends))
        before, after = ([q[j] + (end[j] - q[j]) * k / math.dist(q, end) for j in (0, 1)] for end in ends)
        d += ('L' if d else 'M') + num(*before) + 'Q' + num(*q, *after)
    return d + 'z'


def stitches(points, gap=9, length=5):
    """a seam along a closed line"""
    line = points + points[:1]
    total = sum(math.dist(a, b) for a, b in zip(line, line[1:]))

    def at(t):
        for a, b in zip(line, line[1:]):
            part = math.dist(a, b)
            if t <= part:
                return [a[k] + (b[k] - a[k]) * t / part for k in (0, 1)]
            t -= part
        return line[-1]

    starts = [total * i / round(total / gap) for i in range(round(total / gap))]
    return ''.join('M%sL%s' % (num(*at(t)), num(*at(min(total, t + length)))) for t in starts)


def ribbons(badge):
    ends = [polygon([(MIDDLE + s * x, y) for x, y in ((4, 84), (36, 80), (43, 121), (27, 113), (15, 124))]) for s in (1, -1)]
    for d in ends:
        badge.path(d, '#D9364A', '#FFFFFF', 7)
    for d in ends:
        badge.path(d, badge.ink(['#B32238', '#E8485B']), '#8E1A2C', 1.6)


def laurel(badge):
    for side in (1, -1):
        for i in range(5):
            t = math.radians(80 - 25 * i)
            c, n = math.cos(t), math.sin(t)
            turn = math.degrees(math.atan2(-c * 0.9 + n * 0.42, n * 0.9 + c * 0.42))
            badge.path(
                'M-3 0q8 -10 21 0q-13 10 -21 0z',
                badge.ink(['#FFF0A8', '#F2B72E']),
                '#8A5F14',
                1.6,
                at='translate(%s) scale(%d 1) translate(%s) rotate(%s)' % (num(MIDDLE, 60), side, num(55 * c, 55 * n), num(turn)),
            )
    top = polygon(star(5, 9.5, 4.75, 13.5))
    badge.path(top, '#FFFFFF', '#FFFFFF', 5)
    badge.path(top, '#FFD34D', '#8A5F14', 1.8)


def shape(badge, rarity):
    """the more a title is worth, the richer: patch, home plate, rosette, star with laurel. Where its thing lies: y and radius"""
    y, r = {1: (63, 31), 2: (56, 32), 3: (56, 31), 4: (59, 31)}[rarity]
    if rarity == 1:
        d, seam = soft(around(40, 51, y), 3), around(60, 43.5, y)
    if rarity == 2:
        d = soft([(14, 15), (114, 15), (114, 72), (64, 117), (14, 72)], 12)
        seam = [(22, 23), (106, 23), (106, 68.5), (64, 106), (22, 68.5)]
    if rarity == 3:
        d, seam = ''.join(disc(*p, 12) for p in around(14, 42, y)) + disc(MIDDLE, y, 42), around(60, 41, y)
        ribbons(badge)
    if rarity == 4:
        d, seam = soft(star(12, 57, 46, y), 5), around(60, 41, y)
    fill, line = CLOTH[rarity]
    badge.path(d, '#0B1C38', '#0B1C38', 9, 0.16, 'translate(0 4)')
    badge.path(d, '#FFFFFF', '#FFFFFF', 8)
    badge.path(d, line, line, 2)
    badge.path(d, badge.ink(fill, corner=rarity == 4))
    badge.path(stitches(seam), stroke='#FFFFFF', width=2.2, opacity=0.8)
    if rarity == 4:
        laurel(badge)
    return y, r


def thing(badge, name, y, r):
    badge.path(disc(MIDDLE, y, r + 2), '#FFFFFF', opacity=0.92)
    picture = re.sub(r'^.*?<svg[^>]*>|</svg>\s*$', '', read('art/ui/items/%s.svg' % name).read(), flags=re.S)
    picture = re.sub(r'(id="|url\(#)', r'\1m-', picture)  # its gradients keep names of their own
    k = r * 2.16 / 128
    badge.parts.append('<g transform="translate(%s) scale(%.3f)">%s</g>' % (num(MIDDLE - 64 * k, y - 64 * k), k, picture))


def pair(badge, girls, kit):
    """their numbers in the colors of their hair, tied by a red thread"""
    for girl, (x, y) in zip(girls, ((40, 44), (88, 64))):
        hair, text = kit['palettes']['hair'][girl['look']['hair']], str(girl['number'])
        badge.path(disc(x, y, 29), '#FFFFFF')
        badge.path(disc(x, y, 25.4), badge.ink([hair['hairLight'], hair['hair']]), hair['hairLine'], 2.4)
        k, width = 0.36 if len(text) > 1 else 0.42, len(text) * 61 - 9
        for style in (('none', hair['hairLine'], 15), ('#FFFFFF', None, 0)):
            for i, c in enumerate(text):
                badge.path(kit['digits'][c], *style, at='translate(%s) scale(%g)' % (num(x - width * k / 2 + i * 61 * k, y - 42 * k), k))
    for color, width in (('#FFFFFF', 7), ('#E0364C', 3.2)):
        badge.path('M30 76Q42 100 62 92Q78 86 72 98', stroke=color, width=width)
    badge.path('M64 106q-13 -9 -11 -17q4 -8 11 -1q7 -7 11 1q2 8 -11 17z', '#F0526A', '#FFFFFF', 3)


kit = json.load(read('art/characters/kit.json'))
people = {int(c['id'][1:]): c for c in json.load(read('art/characters/characters.json'))}
pairs = {row['epithetId']: [people[int(row[who + 'ProfileId'])] for who in ('primary', 'secondary')] for row in rows('BuddyLevelEpithet')}
for title in rows('Epithet'):
    badge = Badge()
    place = shape(badge, int(title['rarity']))
    if title['id'] in pairs:
        pair(badge, pairs[title['id']], kit)
    else:
        thing(badge, title['badgeImage'], *place)
    badge.save(title['id'])
