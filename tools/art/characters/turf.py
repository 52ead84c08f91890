"""The details on the field of every ground: grass between the bases, raked circles, the worn paths of the runners, sunlight.

The greens come from the outfield, and everything else is transparent white or black, so it fits every sky.
"""
import glob
import math
import os
import random
import re
from place import ART

RAKED, PLAIN = 'opacity="0.13"', 'opacity="0.075"'


def num(v):
    return ('%.1f' % v).removesuffix('.0')


def spot(x, y):
    """a position in meters from the plate, y towards second base"""
    far = y + 15.55
    return 640 + x * 1387 / far, 239 + 5925 / far


def area(points):
    return 'M' + 'L'.join('%s %s' % (num(x), num(y)) for x, y in points) + 'z'


def lane(side):
    """from the plate to first or third base, outside the line"""
    near, far = [], []
    for y, width in (2, 0.4), (4, 0.8), (7, 0.9), (10, 0.7), (11.2, 0.2):
        near.append(spot(side * (y + 0.1), y))
        far.append(spot(side * (y + 0.1 + width), y))
    return area(near + far[::-1])


def oval(x, y, w, h):
    return 'M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0z' % tuple(num(v) for v in (x - w, y, w, h, 2 * w, w, h, 2 * w))


def edge(svg):
    """where dirt meets grass"""
    n = [float(v) for v in re.findall(r'-?[\d.]+', re.search(r'd="(M-827\.21 444\.66[^"]*)', svg)[1])]
    return [q for q in zip(n[::2], n[1::2]) if q[1] < 445]


# The grass between the bases in meters, small enough to keep first and third base visible.
TOP, SIDE, CORNER = 36.6, 2.2, 11.3


def half(y):
    """its extent to the left and right"""
    return min(y - SIDE, CORNER * (TOP - y) / (TOP - SIDE - CORNER))


def lawn(svg):
    """grass between the bases, in the colors that the outfield has under this sky"""
    grass = re.search(r'fill="([^"]*)"', svg[svg.index('d="M-1280 262h3840v458h-3840z"'):])[1]
    stripe = re.search(r'd="M-863\.1 434\.7[^>]*? fill="([^"]*)"', svg)[1]
    if grass.startswith('url'):
        grass = re.findall(r'stop-color="([^"]*)"', svg[svg.index('id="%s"' % grass[5:-1]):].split('</linearGradient>')[0])[-1]

    def end(x):
        return TOP - abs(x) * (TOP - SIDE - CORNER) / CORNER

    rows = [SIDE + (TOP - SIDE) * i / 14 for i in range(15)]
    outline = [spot(0, SIDE), spot(CORNER, CORNER + SIDE), spot(0, TOP), spot(-CORNER, CORNER + SIDE)]
    yield 'lawn', area(outline), ' fill="%s"' % grass
    bands = ''
    for a, b in zip(rows[::2], rows[1::2]):
        middle = [CORNER + SIDE] if a < CORNER + SIDE < b else []
        ys = [a, *middle, b]
        bands += area([spot(half(y), y) for y in ys] + [spot(-half(y), y) for y in ys[::-1]])
    yield 'stripes', bands, ' fill="%s" opacity="0.7"' % stripe
    # mown both ways
    checks = ''
    for i in range(-9, 9, 2):
        a, b = (max(-CORNER, min(x, CORNER)) for x in (i * 2, i * 2 + 2))
        if a < b:
            checks += area([spot(a, SIDE + abs(a)), spot(b, SIDE + abs(b)), spot(b, end(b)), spot(a, end(a))])
    yield 'checks', checks, ' fill="#FFFFFF" opacity="0.1"'
    yield 'rim', area(outline), ' fill="none" stroke="#1F5A2C" stroke-width="2.4" opacity="0.3"'


def is_earth(x, y):
    """whether a position in meters is on dirt, outside the mound and the circle around the plate"""
    far = math.hypot(x, y - 18.44)
    return far > 3.4 and math.hypot(x, y) > 4.6 and abs(x) >= half(y) + 0.3


def raked(r, arc):
    """the circles of the rake around the mound"""
    lines, far = '', 4.2
    while far < 44:
        turn, seen = r.uniform(0, math.tau), []
        end = turn + math.tau
        while turn < end:
            turn += 0.035
            x, y = far * math.sin(turn), 18.44 + far * math.cos(turn)
            u, v = spot(x, max(y, -11))
            if y > -11 and -420 < u < 1700 and v > height(arc, u) + 5 and is_earth(x, y) and r.random() > 0.06:
                seen.append((u, v))
                continue
            if len(seen) > 2:
                lines += 'M' + 'L'.join('%s %s' % (num(a), num(b)) for a, b in seen)
            seen = []
            turn += r.uniform(0, 0.16)
        far += r.uniform(0.6, 1) + far * 0.006
    return lines


def height(arc, x):
    """where the outfield ends"""
    return next((b + (d - b) * (x - a) / (c - a) for (a, b), (c, d) in zip(arc, arc[1:]) if a <= x <= c), 450)


def foot(x):
    """of the fence"""
    return 285 + 5.4 * ((x - 640) / 663) ** 2


def blades(r, arc):
    """single blades, in the sun and in the shade"""
    sunny, shady = [], []
    for i in range(1500):
        x = r.uniform(-300, 1580)
        y = r.uniform(foot(x) + 9, height(arc, x) - 2)
        (shady if i % 2 else sunny).append('M%s %sh%s' % (num(x), num(y), num(r.uniform(1.5, 6))))
    for i in range(1300):
        y = r.uniform(SIDE + 0.5, TOP - 1)
        x, y = spot(r.uniform(-half(y), half(y)), y)
        (shady if i % 2 else sunny).append('M%s %sl%s -%s' % (num(x), num(y), num(r.uniform(-0.6, 0.6)), num((y - 239) / 70)))
    return ''.join(sunny), ''.join(shady)


def tuft(x, y, h):
    return 'M%s %sl%s -%sl%s %sl%s -%sl%s %sz' % tuple(num(v) for v in (x - 0.9 * h, y + 1, 0.4 * h, h, 0.4 * h, 0.6 * h, 0.5 * h, 0.7 * h, 0.5 * h, 0.9 * h))


def fringe(r):
    """tufts round the grass between the bases"""
    tufts, corners = '', [spot(0, SIDE), spot(CORNER, CORNER + SIDE), spot(0, TOP), spot(-CORNER, CORNER + SIDE)]
    for (a, b), (c, d) in zip(corners, corners[1:] + corners[:1]):
        for _ in range(130):
            t = r.random()
            y = b + (d - b) * t
            tufts += tuft(a + (c - a) * t, y, (y - 239) / 60 * r.uniform(0.6, 1.2))
    return tufts


def pieces(svg, sky):
    r = random.Random(4)
    arc = edge(svg)
    tufts = ''
    for (a, b), (c, d) in zip(arc, arc[1:]):
        for _ in range(5):
            t = r.random()
            x, y, h = a + (c - a) * t, b + (d - b) * t, r.uniform(2.5, 5)
            tufts += 'M%s %sl%s -%s l1.6 %sl2 -%sl1.4 %sz' % tuple(num(v) for v in (x - 3, y + 1, 1.4, h, h * 0.6, h * 0.7, h * 0.8))
    scuffs = ''
    for x, y, w in ((425, 366, 44), (869, 366, 44), (72, 392, 52), (1192, 390, 52)):
        for _ in range(7):
            scuffs += oval(x + r.gauss(0, w * 0.6), y + r.gauss(0, 4), r.uniform(5, 13), r.uniform(0.9, 1.8))
    yield 'shade', line_below(arc), ' fill="none" stroke="#3B2414" stroke-width="7" opacity="0.13"'
    yield 'tufts', tufts, ' fill="#1F5A2C" opacity="0.3"'
    yield 'scuffs', scuffs, ' fill="#6E3A18" opacity="0.16"'
    for i in range(9):
        y = r.uniform(380, 660)
        yield 'dry%d' % i, oval(r.uniform(-100, 1380), y, (y - 250) * r.uniform(0.5, 1.1), (y - 250) * 0.07), ' fill="url(#turf-light)"'
    yield 'raked', raked(r, arc), ' fill="none" stroke="#6E3A18" stroke-width="0.9" stroke-linecap="round" opacity="0.2"'
    rains = sky == '.rain'
    if rains:
        yield from wet()
    yield from lawn(svg)
    if rains:
        drops = ''.join(oval(r.gauss(640, 230), r.uniform(380, 530), r.uniform(8, 34), r.uniform(0.6, 1.4)) for _ in range(70))
        yield 'dew', drops, ' fill="#EAF5F2" opacity="0.2"'
    yield 'fringe', fringe(r), ' fill="#3F8A3E" opacity="0.7"'
    sunny, shady = blades(r, arc)
    yield 'blades', sunny, ' fill="none" stroke="#F4FFC8" stroke-width="0.8" stroke-linecap="round" opacity="0.25"'
    yield 'shady', shady, ' fill="none" stroke="#1F5A2C" stroke-width="0.8" stroke-linecap="round" opacity="0.22"'
    xs = range(-1280, 2561, 80)
    for i in range(3):
        yield 'foot%d' % i, area([(x, foot(x)) for x in xs] + [(x, foot(x) + SHADOWS[sky] * (0.7 + 0.15 * i)) for x in xs[::-1]]), ' fill="#123A34" opacity="0.1"'
    yield 'lanes', lane(1) + lane(-1), ' fill="#FFFFFF" opacity="0.17"'
    yield 'sun', oval(800, 452, 760, 118), ' fill="url(#turf-light)"'


def hill(r):
    """the mound, raked and with a hole before the rubber"""
    yield 'crown', oval(622, 409, 84, 10), ' fill="url(#turf-light)"'
    yield 'turns', ''.join(oval(640, 413 - i * 0.5, 104 - 15 * i, 15.6 - 2.3 * i) for i in range(6)), ' fill="none" stroke="#6E3A18" stroke-width="0.8" opacity="0.2"'
    yield 'hole', ''.join(oval(640 + r.gauss(0, 13), 416 + r.gauss(0, 2), r.uniform(2, 5), r.uniform(0.5, 1.1)) for _ in range(26)), ' fill="#6E3A18" opacity="0.24"'


def worn():
    """what a game leaves round the plate, over chalk and dirt"""
    r = random.Random(9)
    yield from hill(r)
    rings = ''.join(oval(640, 648, w, w * 0.281) for w in range(120, 360, 34))
    steps = crumbs = chalk = ''
    for x, y, w, n in ((550, 620, 26, 16), (732, 620, 26, 16), (641, 668, 30, 12), (300, 560, 120, 12), (1000, 566, 120, 12), (180, 660, 130, 14), (1110, 660, 130, 14)):
        for _ in range(n):
            steps += oval(x + r.gauss(0, w), y + r.gauss(0, 9), r.uniform(5, 15), r.uniform(1.4, 3.2))
    for _ in range(150):
        crumbs += oval(r.uniform(-200, 1480), 560 + 160 * r.random() ** 0.7, r.uniform(1, 2.6), r.uniform(0.7, 1.5))
    for x, y, u, v in ((505, 594, 612, 594), (668, 594, 775, 594), (490, 641, 609, 641), (671, 641, 792, 641), (554, 592, 300, 528), (726, 592, 980, 528)):
        for _ in range(26):
            s = r.random()
            chalk += oval(x + (u - x) * s + r.gauss(0, 3), y + (v - y) * s + r.gauss(0, 3), r.uniform(0.8, 2.2), r.uniform(0.6, 1.3))
    yield 'rings', rings, ' fill="none" stroke="#FFFFFF" stroke-width="7" opacity="0.05"'
    yield 'turned', ''.join(oval(640, 648, w, w * 0.281) for w in range(137, 360, 34)), ' fill="none" stroke="#6E3A18" stroke-width="1" opacity="0.16"'
    yield 'steps', steps, ' fill="#6E3A18" opacity="0.17"'
    yield 'crumbs', crumbs, ' fill="#5A3010" opacity="0.2"'
    yield 'chalk', chalk, ' fill="#FFFFFF" opacity="0.5"'


# Where water stands in the rain: its middle and half its width. Nobody stands there.
PUDDLES = (330, 368, 46), (950, 367, 50), (-150, 470, 110), (1440, 480, 120), (196, 540, 88), (1098, 536, 96)


def puddle(r, x, y, w):
    """its outline, flat as the ground is seen at that height, with bays"""
    flat = 0.07 + 0.15 * (y - 360) / 300
    bays = [(n, r.uniform(0.05, 0.13), r.uniform(0, 6.28)) for n in (2, 3, 5)]
    rim = []
    for i in range(36):
        a = i * math.tau / 36
        far = w * (1 + sum(s * math.sin(n * a + t) for n, s, t in bays))
        rim.append((x + far * math.cos(a), y + far * flat * math.sin(a)))
    return rim, flat


def grown(rim, x, y, by):
    return [(x + (a - x) * by, y + (b - y) * by) for a, b in rim]


def wet():
    """soaked earth that mirrors a pale sky, and puddles with rings of rain"""
    r = random.Random(12)
    yield 'soil', 'M-827.2 444.7L-383.6 383.9L640 350L1663.6 383.9L2107.2 444.7L1500 760L-220 760z', ' fill="url(#turf-soaked)"'
    dark = gleam = banks = water = far = rings = lights = ''
    for _ in range(16):
        x, y = r.uniform(-200, 1480), r.uniform(392, 690)
        dark += area(puddle(r, x, y, r.uniform(60, 150))[0])
    for _ in range(46):
        y = r.uniform(372, 600)
        x, w = r.uniform(-300, 1580), r.uniform(20, 90)
        gleam += oval(x, y, w, 0.6 + (y - 360) / 160)
    for x, y, w in PUDDLES:
        rim, flat = puddle(r, x, y, w)
        banks += area(grown(rim, x, y, 1.13))
        water += area(rim)
        # what stands behind the fence is seen in it upside down
        far += area(grown(rim, x, y - w * flat * 0.34, 0.66))
        for _ in range(3):
            u, v, s = x + r.uniform(-0.6, 0.6) * w, y + r.uniform(-0.4, 0.5) * w * flat, r.uniform(0.07, 0.17) * w
            rings += oval(u, v, s, s * flat * 1.6) + oval(u, v, s * 0.45, s * flat * 0.7)
        lights += 'M' + 'L'.join('%s %s' % (num(a), num(b)) for a, b in grown(rim, x, y, 0.9)[2:13])
    yield 'damp', dark, ' fill="#4A3222" opacity="0.13"'
    yield 'gleam', gleam, ' fill="#EAF1F6" opacity="0.12"'
    yield 'banks', banks, ' fill="#3E2A1E" opacity="0.36"'
    yield 'puddles', water, ' fill="url(#turf-water)"'
    yield 'far', far, ' fill="#4F6676" opacity="0.34"'
    yield 'drops', rings, ' fill="none" stroke="#F4F8FB" stroke-width="1.2" opacity="0.6"'
    yield 'glints', lights, ' fill="none" stroke="#FFFFFF" stroke-width="1.6" stroke-linecap="round" opacity="0.55"'


def line_below(arc):
    return 'M' + 'L'.join('%s %s' % (num(x), num(y + 4)) for x, y in arc)


WATER = (
    '<linearGradient id="turf-soaked" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#6B4630" stop-opacity="0.12"/>'
    '<stop offset="0.5" stop-color="#6B4630" stop-opacity="0.34"/><stop offset="1" stop-color="#5F3C28" stop-opacity="0.46"/></linearGradient>'
    '<linearGradient id="turf-water" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#71879A"/>'
    '<stop offset="1" stop-color="#9FB3C2"/></linearGradient>'
)

# How far that of the fence falls, on the screen.
SHADOWS = {'': 7, '.afternoon': 11, '.evening': 17, '.cloudy': 5, '.rain': 5, '.night': 5}

# Follows on the circle round the plate.
MOUND = '<path d="M521.8 416.31'

# Lies over the near ground, last of all.
SHADE = '<path d="M-1280 600h3840v120h-3840z"'

LIGHT = (
    '<radialGradient id="turf-light" cx="0.5" cy="0.5" r="0.5"><stop offset="0" stop-color="#FFFFFF" stop-opacity="0.26"/>'
    '<stop offset="0.5" stop-color="#FFFFFF" stop-opacity="0.12"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient>'
)


def bare(svg):
    return re.sub(r'<path id="turf[^>]*/>\n?', '', svg).replace(LIGHT, '').replace(WATER, '').replace(RAKED, PLAIN)


def draw(pieces):
    return ''.join('<path id="turf-%s" d="%s"%s/>\n' % piece for piece in pieces)


def lay(svg, sky):
    svg, rains = bare(svg), sky == '.rain'
    drawn = draw(pieces(svg, sky))
    end = svg.index(SHADE)
    svg = svg[:end] + draw(worn()) + svg[end:]
    svg = svg.replace(PLAIN, RAKED).replace('</defs>', LIGHT + (WATER if rains else '') + '</defs>', 1)
    place = svg.index('/>', svg.rindex(RAKED)) + 3  # below the circle round the plate and the mound
    if rains:
        circle = svg.index(MOUND)
        svg = svg[:circle] + draw([('plate', oval(640, 648, 366, 103), ' fill="#6B4630" opacity="0.3"')]) + svg[circle:]
    return svg[:place] + drawn + svg[place:]


def strokes(r, n, top, bottom, shortest, longest):
    """flat ones, the nearer the longer"""
    drawn = ''
    for _ in range(n):
        y = r.uniform(top, bottom)
        drawn += 'M%s %sh%s' % (num(r.uniform(0, WIDE)), num(y), num(r.uniform(shortest, longest) * (0.6 + y / 300)))
    return drawn


# What a jump at the fence is seen on: a strip of earth, and the grass before it.
WIDE, STRIP, DEEP = 1880, 115, 445


def foot_of_fence():
    r = random.Random(7)
    rim = sprouts = mown = daisies = hearts = pebbles = scuffs = ''
    for x in range(0, WIDE, 7):
        rim += tuft(x + r.uniform(-3, 3), STRIP + 3, r.uniform(7, 17))
    for _ in range(150):
        y = r.uniform(STRIP + 16, DEEP)
        sprouts += tuft(r.uniform(0, WIDE), y, y / 16 * r.uniform(0.6, 1.2))
    for x in range(-900, 2800, 320):
        mown += area([(x, STRIP), (x + 160, STRIP), (940 + (x - 780) * 1.9, DEEP), (940 + (x - 940) * 1.9, DEEP)])
    for _ in range(26):
        x, y = r.uniform(0, WIDE), r.uniform(STRIP + 22, DEEP)
        w = 3 + y / 70
        daisies += ''.join(oval(x + w * math.cos(a) * 0.8, y + w * math.sin(a) * 0.5, w * 0.6, w * 0.45) for a in (0, 1.26, 2.51, 3.77, 5.03))
        hearts += oval(x, y, w * 0.45, w * 0.35)
    for _ in range(120):
        pebbles += oval(r.uniform(0, WIDE), r.uniform(16, STRIP - 6), r.uniform(1.5, 4), r.uniform(1, 2))
    for _ in range(34):
        scuffs += oval(r.uniform(0, WIDE), r.uniform(26, STRIP - 12), r.uniform(14, 46), r.uniform(2, 4.5))
    yield 'earth', 'M0 0h%sv%sh-%sz' % (WIDE, STRIP + 4, WIDE), ' fill="url(#earth)"'
    yield 'scuffs', scuffs, ' fill="#6E3A18" opacity="0.16"'
    yield 'raked', strokes(r, 150, 12, STRIP - 4, 40, 190), ' fill="none" stroke="#6E3A18" stroke-width="1.6" stroke-linecap="round" opacity="0.22"'
    yield 'pebbles', pebbles, ' fill="#F3D2AC" opacity="0.6"'
    yield 'grass', 'M0 %sh%sv%sh-%sz' % (STRIP, WIDE, DEEP - STRIP, WIDE), ' fill="url(#grass)"'
    yield 'mown', mown, ' fill="#FFFFFF" opacity="0.12"'
    yield 'rim', rim, ' fill="#5FB04A"'
    yield 'sunny', strokes(r, 260, STRIP + 8, DEEP, 10, 36), ' fill="none" stroke="#F4FFC8" stroke-width="2.4" stroke-linecap="round" opacity="0.3"'
    yield 'shady', strokes(r, 260, STRIP + 8, DEEP, 10, 36), ' fill="none" stroke="#1F5A2C" stroke-width="2.4" stroke-linecap="round" opacity="0.2"'
    yield 'sprouts', sprouts, ' fill="#2F7A38" opacity="0.45"'
    yield 'daisies', daisies, ' fill="#FFFFFF"'
    yield 'hearts', hearts, ' fill="#FFD24A"'


def draw_foot_of_fence():
    slopes = ''.join('<linearGradient id="%s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="%s"/><stop offset="1" stop-color="%s"/></linearGradient>' % slope
                     for slope in (('earth', '#B97B4C', '#D49D6D'), ('grass', '#7CCB5F', '#55A945')))
    with open(os.path.join(ART, 'ui/backgrounds/fence-foot.svg'), 'w') as file:
        file.write('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 %s %s" width="%s" height="%s"><defs>%s</defs>\n%s</svg>\n'
                   % (WIDE, DEEP, WIDE, DEEP, slopes, draw(foot_of_fence())))


if __name__ == '__main__':
    draw_foot_of_fence()
    for name in ('match-ground-*', 'stadium*', 'national-stadium*'):
        for file in glob.glob(os.path.join(ART, 'ui/backgrounds', name + '.svg')):
            svg, sky = open(file).read(), os.path.splitext(os.path.splitext(file)[0])[1]
            open(file, 'w').write(lay(svg, sky))
