"""What lies on the field of every ground: grass between the bases, raked rings, lanes worn by the runners, sun.

It takes its greens from the outfield, all else is white or dark and clear, so it fits every sky.
"""
import glob
import os
import random
import re
from place import ART

RAKED, PLAIN = 'opacity="0.13"', 'opacity="0.075"'

# Old grounds, where the infield is dirt.
DIRT = 'match-ground-2', 'match-ground-temple'


def num(v):
    return ('%.1f' % v).removesuffix('.0')


def spot(x, y):
    """a place in metres from the plate, y towards second base"""
    far = y + 15.55
    return 640 + x * 1387 / far, 239 + 5925 / far


def area(points):
    return 'M' + 'L'.join('%s %s' % (num(x), num(y)) for x, y in points) + 'z'


def lane(side):
    """from the plate to first or third base and on into the outfield"""
    near, far = [], []
    for y in (3, 5, 8, 12, 17, 23, 30, 38):
        near.append(spot(side * (y + 0.1), y))
        far.append(spot(side * (y - 1.5), y + 0.6))
    return area(near + far[::-1])


def oval(x, y, w, h):
    return 'M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0z' % tuple(num(v) for v in (x - w, y, w, h, 2 * w, w, h, 2 * w))


def edge(svg):
    """where dirt meets grass"""
    n = [float(v) for v in re.findall(r'-?[\d.]+', re.search(r'd="(M-827\.21 444\.66[^"]*)', svg)[1])]
    return [q for q in zip(n[::2], n[1::2]) if q[1] < 445]


def lawn(svg):
    """grass between the bases, in the colours that the outfield has under this sky"""
    top, side = 36.6, 2.2
    corner = (top - side) / 2
    grass = re.search(r'fill="([^"]*)"', svg[svg.index('d="M-1280 262h3840v458h-3840z"'):])[1]
    stripe = re.search(r'd="M-863\.1 434\.7[^>]*? fill="([^"]*)"', svg)[1]
    if grass.startswith('url'):
        grass = re.findall(r'stop-color="([^"]*)"', svg[svg.index('id="%s"' % grass[5:-1]):].split('</linearGradient>')[0])[-1]

    def half(y):
        return min(y - side, top - y)

    rows = [side + (top - side) * i / 14 for i in range(15)]
    outline = [spot(0, side), spot(corner, corner + side), spot(0, top), spot(-corner, corner + side)]
    yield 'lawn', area(outline), ' fill="%s"' % grass
    bands = ''
    for a, b in zip(rows[::2], rows[1::2]):
        middle = [corner + side] if a < corner + side < b else []
        ys = [a, *middle, b]
        bands += area([spot(half(y), y) for y in ys] + [spot(-half(y), y) for y in ys[::-1]])
    yield 'stripes', bands, ' fill="%s" opacity="0.7"' % stripe
    # mown both ways
    checks = ''
    for i in range(-9, 9, 2):
        a, b = i * 2, i * 2 + 2
        checks += area([spot(a, side + abs(a)), spot(b, side + abs(b)), spot(b, max(top - abs(b), side + abs(b))), spot(a, max(top - abs(a), side + abs(a)))])
    yield 'checks', checks, ' fill="#FFFFFF" opacity="0.1"'
    yield 'rim', area(outline), ' fill="none" stroke="#1F5A2C" stroke-width="2.4" opacity="0.3"'


def pieces(svg, grassy):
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
    if grassy:
        yield from lawn(svg)
    yield 'lanes', lane(1) + lane(-1), ' fill="#FFFFFF" opacity="0.17"'
    yield 'sun', oval(800, 452, 760, 118), ' fill="url(#turf-light)"'


def worn():
    """what a game leaves round the plate, over chalk and dirt"""
    r = random.Random(9)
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
    yield 'steps', steps, ' fill="#6E3A18" opacity="0.17"'
    yield 'crumbs', crumbs, ' fill="#5A3010" opacity="0.2"'
    yield 'chalk', chalk, ' fill="#FFFFFF" opacity="0.5"'


def line_below(arc):
    return 'M' + 'L'.join('%s %s' % (num(x), num(y + 4)) for x, y in arc)


# Lies over the near ground, last of all.
SHADE = '<path d="M-1280 600h3840v120h-3840z"'

LIGHT = (
    '<radialGradient id="turf-light" cx="0.5" cy="0.5" r="0.5"><stop offset="0" stop-color="#FFFFFF" stop-opacity="0.26"/>'
    '<stop offset="0.5" stop-color="#FFFFFF" stop-opacity="0.12"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient>'
)


def bare(svg):
    return re.sub(r'<path id="turf[^>]*/>\n?', '', svg).replace(LIGHT, '').replace(RAKED, PLAIN)


def draw(pieces):
    return ''.join('<path id="turf-%s" d="%s"%s/>\n' % piece for piece in pieces)


def lay(svg, grassy):
    svg = bare(svg)
    drawn = draw(pieces(svg, grassy))
    end = svg.index(SHADE)
    svg = svg[:end] + draw(worn()) + svg[end:]
    svg = svg.replace(PLAIN, RAKED).replace('</defs>', LIGHT + '</defs>', 1)
    place = svg.index('/>', svg.rindex(RAKED)) + 3  # below puddles, the circle round the plate and the mound
    return svg[:place] + drawn + svg[place:]


if __name__ == '__main__':
    for name in ('match-ground-*', 'stadium*', 'national-stadium*'):
        for file in glob.glob(os.path.join(ART, 'ui/backgrounds', name + '.svg')):
            svg = open(file).read()
            open(file, 'w').write(lay(svg, not os.path.basename(file).startswith(DIRT)))
