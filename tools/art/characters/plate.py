"""The pitcher's view for each sky: the wall behind the plate, dugouts, raked earth and mown grass.

The game tints the pictures by the time of day. Shadows and puddles are drawn here.
"""
import math
import os
import random
from shapely.geometry import Polygon, box as strip
from geo import polys
from grounds import OUT, Picture, box, load, tree
from turf import area, grown, num, oval, puddle, tuft

FOOT, WIDTH, HEIGHT = 382, 1920, 960

# The length of the stand's shadow in meters, its darkness, and how much the sun warms the colors of the earth.
SKIES = {'': (2, 0.2, 0.3), '.afternoon': (3.6, 0.23, 0.34), '.evening': (5.6, 0.28, 0.4), '.cloudy': (1, 0.1, 0.12), '.rain': (1, 0.1, 0)}
DUGOUTS = (80, 460), (1400, 460)     # from the left, and how wide
PUDDLES = (420, 452, 120), (1560, 468, 130), (640, 520, 90), (1420, 536, 70), (160, 560, 130), (1800, 600, 110)


def spot(x, y):
    """a position in meters from the plate, y towards the mound"""
    far = 18.45 - y
    return 1090 + x * 1319 / far, 180 + 6384 / far


class Ground:
    def __init__(self, sky):
        self.reach, self.dark, self.warm = SKIES[sky]
        self.rains, self.r = sky == '.rain', random.Random(5)
        self.defs, self.parts = [], []

    def fill(self, d, color, op=1, more=''):
        self.parts.append('<path d="%s" fill="%s"%s%s/>' % (d, color, '' if op == 1 else ' opacity="%s"' % op, more))

    def line(self, d, color, width, op=1, more=''):
        self.fill(d, 'none', op, ' stroke="%s" stroke-width="%s"%s' % (color, width, more))

    def shade(self, *stops, kind='linear'):
        name = 's%d' % len(self.defs)
        way = 'x1="0" y1="0" x2="0" y2="1"' if kind == 'linear' else 'cx="0.5" cy="0.5" r="0.5"'
        drawn = ''.join('<stop offset="%s" stop-color="%s" stop-opacity="%s"/>' % (*stop, 1)[:3] for stop in stops)
        self.defs.append('<%sGradient id="%s" %s>%s</%sGradient>' % (kind, name, way, drawn, kind))
        return 'url(#%s)' % name

    def net(self):
        mesh = ''.join('M%d 60l264 264M%d 60l-264 264' % (x, x + 264) for x in range(-264, WIDTH, 22))
        self.line(mesh, '#F3FAFF', 1.2, 0.24)
        self.line('M0 62H%d' % WIDTH, '#DCE7F0', 3)
        posts = range(40, WIDTH, 240)
        self.fill(''.join(box(x, 60, 7, 264) for x in posts), '#DCE7F0')
        self.fill(''.join(box(x + 4, 60, 3, 264) for x in posts), '#8FA3B8')

    def wall(self):
        """the wall, open at the dugouts, because the players there are drawn behind it"""
        parts = list(zip([0] + [x + w for x, w in DUGOUTS], [x for x, _ in DUGOUTS] + [WIDTH]))
        pads = [x for a, b in parts for x in range(a, b, 80)]

        def along(y, h):
            return ''.join(box(a, y, b - a, h) for a, b in parts)

        self.fill(along(324, 58), self.shade((0, '#2F8059'), (0.3, '#2A7551'), (1, '#184E39')))
        # each pad is round at its edges
        self.fill(''.join(box(x + 4, 329, 26, 44) for x in pads), '#8FD0A8', 0.13)
        self.fill(''.join(box(x + 66, 326, 14, 56) for x in pads), '#0D3325', 0.22)
        self.line(''.join('M%d 326v56' % x for x in pads), '#103B2B', 2.4)
        self.line(''.join('M%s 328v52' % (x + 2.5) for x in pads), '#7CC29B', 1.4, 0.6)
        self.fill(along(372, 10), '#B98458', 0.3)       # dust that the wind has left
        self.fill(along(317, 8), self.shade((0, '#FFFFFF'), (1, '#C3D1DE')))
        self.fill(along(325, 4), '#0D3325', 0.35)

    def dugout(self, x, w):
        """a dugout: roof, rail, and the things of a team"""
        r = self.r
        self.fill(box(x, 312, w, 70), self.shade((0, '#081626', 0.75), (0.35, '#081626', 0.3), (1, '#081626', 0.12)))
        for at in range(x + w - 60, x + w - 12, 9):
            self.fill('M%s 378l1.6 -18q-1 -12 0 -20q2.4 -3 4.8 0q1 8 0 20l1.6 18z' % at, r.choice(('#D9A566', '#E7BE85', '#B97C45')))
        self.fill(box(x + 0.55 * w, 362, 24, 19), '#F0B63E')      # a cool drink
        self.fill(box(x + 0.55 * w - 1, 358, 26, 6), '#FFFFFF')
        self.fill(box(x, 364, w, 3.5), '#E3ECF4')
        self.fill(''.join(box(at, 364, 3.5, 18) for at in range(x, x + w + 1, 50)), '#C6D4E0')
        self.fill(box(x - 8, 300, w + 16, 14), self.shade((0, '#F7FAFD'), (0.45, '#DCE6EF'), (0.5, '#2E6CB5'), (1, '#24538E')))

    def earth(self):
        r = self.r
        colors = ('#C59C7C', '#D5AE8E', '#DDBB9E') if self.rains else ('#C08457', '#D39C6C', '#DFAE7F')
        self.fill(box(0, FOOT, WIDTH, HEIGHT - FOOT), self.shade(*zip((0, 0.25, 1), colors)))
        # soft patches, drier and damper
        for color, op in ('#8E5530', 0.18), ('#FFE3BD', 0.3):
            patch = self.shade((0, color, op), (1, color, 0), kind='radial')
            for _ in range(13):
                y = r.uniform(398, 660)
                self.fill(oval(r.uniform(0, WIDTH), y, 90 + (y - 360) * r.uniform(0.4, 1.2), 7 + (y - 380) * 0.13), patch)

        def ring(far, part=64):
            """the circles of the rake around the plate"""
            return [spot(far * c, far * s) for c, s in (self.turn(i / part) for i in range(part + 1)) if far * s < 10.5]

        broad = ''
        for far in range(5, 27, 3):
            broad += area(ring(far) + ring(far + 1.5)[::-1])
        self.fill(broad, '#FFE6C4', 0.13)
        fine, far = '', 3.9
        while far < 26:
            points, i = ring(far, 90), 0
            while i < len(points) - 3:
                n = r.randint(4, 16)
                seen = [q for q in points[i:i + n] if -40 < q[0] < WIDTH + 40]
                if len(seen) > 1 and r.random() < 0.72:
                    fine += 'M' + 'L'.join('%s %s' % (num(x), num(y)) for x, y in seen)
                i += n + 1
            far += 0.42 + far * 0.018
        self.line(fine, '#8A5128', 1.1, 0.2, ' stroke-linecap="round"')

    @staticmethod
    def turn(share):
        """on the side of the net, and on to both lines"""
        a = math.pi * (0.3 - 1.6 * share)
        return math.cos(a), math.sin(a)

    def shadows(self):
        """the wall and those behind it stand in the sun"""
        for soft in range(5):
            self.fill(box(0, FOOT, WIDTH, spot(0, self.reach - 13.2 + 0.16 * soft)[1] - FOOT), '#5B3020', round(self.dark / 4, 3))
        self.fill(box(0, FOOT, WIDTH, 5), '#3B2010', 0.3)

    def wear(self):
        """marks of feet and balls"""
        r = self.r
        steps = light = crumbs = ''
        beaten = (-1.1, 0, 0.5, 26), (1.1, 0, 0.5, 26), (0, -1.6, 0.6, 18), (-7, -6, 1.2, 20), (7, -6, 1.2, 20), (-4, 2.6, 1, 16), (4, 2.6, 1, 16), (0, -6, 6, 50)
        for x, y, spread, n in beaten:
            for _ in range(n):
                u, v = spot(x + r.gauss(0, spread), y + r.gauss(0, spread))
                size = (v - 180) / 346
                steps += oval(u, v, r.uniform(3, 8) * size, r.uniform(0.9, 1.8) * size)
                light += oval(u + 1, v + 1.7 * size, r.uniform(3, 7) * size, 0.7 * size)
        for _ in range(420):
            u, v = r.uniform(0, WIDTH), r.uniform(396, 640)
            crumbs += oval(u, v, r.uniform(0.7, 1.7), r.uniform(0.5, 1))
        self.fill(steps, '#7A4420', 0.26)
        self.fill(light, '#FFE8CC', 0.4)
        self.fill(crumbs, '#6B3B1C', 0.3)

    def lawn(self):
        r, side, low = self.r, 1.05, 10.5

        def half(y):
            return max(0, y - side)

        bow = [(x / 10, (4.1 ** 2 - x * x / 100) ** 0.5) for x in range(-12, 13)]
        rim = [(-half(low), low), (-half(3.5), 3.5), *bow, (half(3.5), 3.5), (half(low), low)]
        lawn = Polygon(rim)

        def mown(bands):
            return ''.join(area([spot(*q) for q in part.exterior.coords[:-1]]) for band in bands for part in polys(lawn.intersection(band)))

        self.fill(area([spot(*q) for q in rim]), self.shade((0, '#7FC06C'), (0.4, '#6FB662'), (1, '#62AB58')))
        self.fill(mown(strip(-14, 2 + 1.6 * i, 14, 2.8 + 1.6 * i) for i in range(7)), '#9BD584', 0.6)
        self.fill(mown(strip(-13 + 2.6 * i, 0, -11.7 + 2.6 * i, low) for i in range(11)), '#FFFFFF', 0.1)
        dark = light = ''
        for i in range(1500):
            y = r.uniform(3, 10)
            u, v = spot(r.uniform(-half(y), half(y)), y)
            h = (v - 180) / 346 * r.uniform(3, 5.5)
            if -5 < u < 1925 and v < 900 and y > 4.3:
                blade = 'M%s %sl%s -%s' % (num(u), num(v), num(r.uniform(-1.5, 1.5)), num(h))
                if i % 2:
                    dark += blade
                else:
                    light += blade
        self.line(dark, '#2F7A3C', 1.3, 0.28, ' stroke-linecap="round"')
        self.line(light, '#DDF5B4', 1.3, 0.34, ' stroke-linecap="round"')
        # the grass ends in tufts, a finger above the earth
        edge = [spot(*q) for q in rim]
        tufts = ''
        for (a, b), (c, d) in zip(edge, edge[1:]):
            n = max(1, int(((c - a) ** 2 + (d - b) ** 2) ** 0.5 / 5))
            for i in range(n):
                t = (i + r.random()) / n
                y = b + (d - b) * t
                tufts += tuft(a + (c - a) * t, y, (y - 180) / 346 * r.uniform(2, 4.4))
        self.line(''.join('M%s %sL%s %s' % tuple(num(v) for v in (*p, *q)) for p, q in zip(edge, edge[1:])), '#3F8A3E', 3, 0.5, ' stroke-linecap="round"')
        self.fill(tufts, '#4C9A48', 0.85)

    def chalk(self, d, width):
        self.line(d, '#FFFFFF', num(width * 2.4), 0.22, ' stroke-linejoin="round"')
        self.line(d, '#FFFFFF', num(width), 0.95, ' stroke-linejoin="round"')

    def lines(self):
        r = self.r
        dust = ''
        for side in -1, 1:
            strip = []
            for w in -1, 1:
                edge = [spot(side * y + w * (0.055 + r.uniform(-0.012, 0.012)), y) for y in [1.95 + i * 0.16 for i in range(51)]]
                strip += edge if w < 0 else edge[::-1]
            self.fill(area(strip), '#FFFFFF', 0.95)
            for _ in range(230):
                y = r.uniform(1.9, 9.5)
                u, v = spot(side * y + r.gauss(0, 0.13), y)
                dust += oval(u, v, r.uniform(0.6, 1.5) * v / 500, r.uniform(0.4, 0.9) * v / 500)
        for left in ((1050, 502), (968, 502), (948, 556), (1042, 556)), ((1130, 502), (1212, 502), (1232, 556), (1138, 556)):
            self.chalk(area(left), 3.2)
            for (a, b), (c, d) in zip(left, left[1:] + left[:1]):
                for _ in range(26):
                    t = r.random()
                    dust += oval(a + (c - a) * t + r.gauss(0, 3), b + (d - b) * t + r.gauss(0, 1.6), r.uniform(0.7, 1.8), r.uniform(0.5, 1))
        self.fill(dust, '#FFFFFF', 0.55)
        self.fill('M1064 543.5 1116 543.5 1112 530 1068 530z', '#5B3A24', 0.35)
        self.parts.append('<path d="M1065 541 1115 541 1111 528 1090 517 1069 528z" fill="#fff" stroke="#7D8CA5" stroke-width="1.2" stroke-linejoin="round"/>')

    def mound(self):
        r = self.r
        self.fill(oval(756, 736, 358, 76), '#2C7038', 0.4)
        tufts = ''
        for _ in range(520):
            a = r.uniform(0, math.tau)
            tufts += tuft(750 + 342 * math.cos(a), 725 + 71 * math.sin(a), r.uniform(3, 7))
        self.fill(tufts, '#5AA653')
        self.fill(oval(750, 724, 340, 70), self.shade((0, '#EFC698'), (0.45, '#DDA877'), (1, '#B97D50')))
        self.fill(oval(690, 706, 230, 36), self.shade((0, '#FFEBCB', 0.7), (1, '#FFEBCB', 0), kind='radial'))
        self.line(''.join(oval(750, 722 - i, 318 - 34 * i, 63 - 7.6 * i) for i in range(7)), '#8A5128', 1.3, 0.2)
        steps = crumbs = ''
        for x, y, n in ((750, 716, 26), (718, 690, 18), (790, 734, 18)):
            for _ in range(n):
                steps += oval(x + r.gauss(0, 36), y + r.gauss(0, 7), r.uniform(5, 13), r.uniform(1.5, 3.2))
        for _ in range(130):
            a, q = r.uniform(0, math.tau), r.random() ** 0.5
            crumbs += oval(750 + 325 * q * math.cos(a), 724 + 64 * q * math.sin(a), r.uniform(0.9, 2.2), r.uniform(0.7, 1.4))
        self.fill(steps, '#8A5128', 0.2)
        self.fill(crumbs, '#7A4420', 0.3)
        self.fill('M702 704h96v7h-96z', '#5B3A24', 0.35)
        self.parts.append('<rect x="704" y="696" width="92" height="11" rx="3" fill="#fff" stroke="#9AA8BC" stroke-width="1.5"/>')

    def water(self):
        banks = water = gleam = rings = ''
        r = self.r
        for x, y, w in PUDDLES:
            rim, flat = puddle(r, x, y, w)
            rim = [(a, y + (b - y) * 0.6) for a, b in rim]
            banks += area(grown(rim, x, y, 1.12))
            water += area(rim)
            gleam += 'M' + 'L'.join('%s %s' % (num(a), num(b)) for a, b in grown(rim, x, y, 0.88)[2:13])
            for _ in range(3):
                rings += oval(x + r.uniform(-0.5, 0.5) * w, y + r.uniform(-0.3, 0.3) * w * flat, w * 0.12, w * 0.025)
        self.fill(banks, '#5A3A26', 0.4)
        self.fill(water, self.shade((0, '#8FA5B8'), (1, '#C3D3DF')))
        self.line(rings, '#FFFFFF', 1.2, 0.6)
        self.line(gleam, '#FFFFFF', 1.6, 0.6, ' stroke-linecap="round"')

    def draw(self):
        self.net()
        self.wall()
        for place in DUGOUTS:
            self.dugout(*place)
        self.earth()
        self.shadows()
        self.fill(oval(1090, 522, 215, 50), self.shade((0, '#EFC79B', 0.9), (0.86, '#E6B888', 0.75), (1, '#E6B888', 0.5), kind='radial'))
        self.line(''.join(oval(1090, 522, 205 - 30 * i, 47.6 - 7 * i) for i in range(5)), '#8A5128', 1.1, 0.16)
        self.wear()
        if self.rains:
            self.water()
        self.lawn()
        self.lines()
        if self.warm:
            self.fill(oval(980, 560, 900, 190), self.shade((0, '#FFF4D6', self.warm), (1, '#FFF4D6', 0), kind='radial'))
        self.mound()
        return '<svg xmlns="http://www.w3.org/2000/svg" width="%d" height="%d" viewBox="0 0 %d %d"><defs>%s</defs>\n%s\n</svg>\n' % (
            WIDTH, HEIGHT, WIDTH, HEIGHT, ''.join(self.defs), '\n'.join(self.parts))


# Haze, stronger in front of distant trees.
NEAR = {'#1F6B45': '#2F7F55', '#2F9150': '#3F9D5C', '#63B852': '#6DBD5E', '#9AD765': '#9AD76C'}
FAR = {'#1F6B45': '#5FA07C', '#2F9150': '#77B488', '#63B852': '#93C88F', '#9AD765': '#ABD69C'}


def trees():
    """the background for grounds without their own view behind the plate"""
    p, S, r = Picture(''), load('school-ground'), random.Random(8)
    p.path('M0 214Q240 150 520 196T1010 176T1500 190T1920 168V300H0z', '#A9C9DB')
    for y, size, step, swap in (262, 0.72, 62, FAR), (330, 1.06, 118, NEAR):
        x = -20
        while x < WIDTH + 40:
            tree(p, S, r.choice('abcdefgh'), round(x), y + r.randint(-8, 8), round(size * r.uniform(0.86, 1.12), 2), swap=swap)
            x += step * r.uniform(0.75, 1.25)
    p.path(box(0, 296, WIDTH, 86), '#2C7C48')
    return '<svg xmlns="http://www.w3.org/2000/svg" width="%d" height="%d" viewBox="0 0 %d %d">%s</svg>\n' % (WIDTH, HEIGHT, WIDTH, HEIGHT, '\n'.join(p.el))


if __name__ == '__main__':
    open(os.path.join(OUT, 'behind-plate-trees.svg'), 'w').write(trees())
    for sky in SKIES:
        open(os.path.join(OUT, 'behind-plate%s.svg' % sky), 'w').write(Ground(sky).draw())
