"""Grounds of schools that live elsewhere: by the harbour, on a temple hill, below snowy mountains, in the city.

Their landmarks are beside the scoreboard, because scores, buttons and players cover the rest.
"""
import random
from grounds import LAND, LIT, Picture, at, box, defs_of, evening, field, infield, light, line, load, num, other, own, rain, rgbhex, hexrgb, sky, tree

HALF = 0.42
GROUND = 262


def between(far):
    return lambda h: rgbhex([a + (b - a) * HALF for a, b in zip(hexrgb(h), hexrgb(far(h)))])


LAND |= {'.afternoon': between(evening), '.cloudy': between(rain)}
SHARE_LIT = {'': 0, '.afternoon': 0.05, '.evening': 0.45, '.cloudy': 0.12, '.rain': 0.3}

PINE = {'#1F6B45': '#24584A', '#2F9150': '#35785A', '#63B852': '#5C9C66', '#9AD765': '#8ABF7C'}


class School:
    """One of the grounds under one sky."""

    wall = ('#E6DDCD', '#BFB3A0', '#9C8F7C')
    cap = ('#8A5A3C', '#C08A5E')
    board = ('#A8744E', '#7A5036')
    grass = dict(fill=[(0, '#68B457'), (0.1, '#62AC52'), (1, '#62AC52')], stripe='#84C666', op=0.6, track='#CFA272')

    def __init__(self, time):
        self.p, self.r, self.S = Picture(time), random.Random(11), load('school-ground')

    def draw(self, name):
        p, F = self.p, load('stadium')
        if p.time == '.cloudy':
            S = load('match-ground-1.cloudy')
            p.copy(S[1:17], defs_of(S), raw=True)
        else:
            sky(p)
        self.land()
        top, base = field(p, F, self.grass, self.board, lambda p: p.path('M552 72v-8a4 4 0 0 1 4 -4h168a4 4 0 0 1 4 4v8z', self.board[1]))
        self.fence(top, base)
        infield(p, F)
        light(p)
        p.save('match-ground-' + name)

    def fence(self, top, base):
        p, (light_, dark, joints) = self.p, self.wall
        p.path(line(top) + 'L' + line(base[::-1])[1:] + 'z', p.gradient([(0, light_), (1, dark)]))
        p.path(''.join('M%s %sL%s %s' % (x, num(at(top, x) + 9), x, num(at(base, x))) for x in range(40, 1281, 80)), stroke=joints, stroke_width='2', op=0.7)
        p.path(line([(x, y + 4) for x, y in top]), stroke=self.cap[0], stroke_width='9', stroke_linejoin='round')
        p.path(line([(x, y + 1) for x, y in top]), stroke=self.cap[1], stroke_width='2.6')
        p.path(line([(x, y + 1) for x, y in base]), stroke='#5C9247', stroke_width='3.4', op=0.8)

    def windows(self, x, y, w, h, cols, rows, share=0.62, glass=('#5F9FD0', '#A9D8F0')):
        panes = lit = ''
        sx, sy = w / cols, h / rows
        for i in range(cols * rows):
            q = box(x + sx * (i % cols + (1 - share) / 2), y + sy * (i // cols + (1 - share) / 2), sx * share, sy * share)
            if self.r.random() < SHARE_LIT[self.p.time]:
                lit += q
            else:
                panes += q
        self.p.path(panes, self.p.gradient([(0, glass[0]), (1, glass[1])]))
        if lit:
            self.p.path(lit, LIT[0] if self.p.time == '.evening' else '#E9DCB4', raw=True)

    def trees(self, *places):
        for kind, x, size, colors in places:
            tree(self.p, self.S, kind, x, 264, size, swap=colors)

    def hills(self, d, color):
        self.p.path(d, color)


class Harbour(School):
    wall, cap, board = ('#EAF2F8', '#B9CBDA', '#8FA6BA'), ('#2C6FB5', '#8FC4E6'), ('#E9F1F7', '#2C6FB5')

    def boat(self, x, y, s, hull):
        p = self.p
        p.path('M%s %sh%sl%s %sh%sz' % (num(x), num(y), num(58 * s), num(-7 * s), num(13 * s), num(-44 * s)), hull)
        p.path(box(x + 14 * s, y - 13 * s, 20 * s, 13 * s), '#FFFFFF')
        p.path(box(x + 18 * s, y - 9 * s, 12 * s, 5 * s), '#5F9FD0')
        p.path('M%s %sv%s' % (num(x + 42 * s), num(y), num(-34 * s)), stroke='#5D7391', stroke_width=num(2.2 * s))
        p.path('M%s %sl%s %sh%sz' % (num(x + 43 * s), num(y - 33 * s), num(13 * s), num(28 * s), num(-13 * s)), '#FFE9A8')

    def crane(self, x, top):
        p = self.p
        p.path(
            'M%s %sl12 -%s h8l12 %sM%s %sh20M%s %sl-54 -8M%s %sl44 6v16M%s %sl-52 -8l58 -18l48 20'
            % (x, GROUND, GROUND - top, GROUND - top, x + 6, 190, x + 16, top + 8, x + 16, top + 8, x + 16, top + 8),
            stroke='#D9574A',
            stroke_width='4.4',
            stroke_linejoin='round',
        )
        p.path(box(x + 6, top + 4, 20, 16), '#F4F8FC')
        p.path('M%s %sv44' % (x - 32, top + 1), stroke='#5D7391', stroke_width='1.6')
        p.path(box(x - 42, top + 45, 20, 12), '#F2B13F')

    def land(self):
        p = self.p
        p.path('M-20 202Q60 176 150 184T330 190Q400 186 470 202zM1010 202Q1090 174 1180 178T1300 188V202z', '#7FB0C4')
        p.path(box(-20, 200, 1320, 70), p.gradient([(0, '#3F93CF'), (1, '#7CC4E6')]))
        p.path(''.join('M%s %sh%s' % (num(self.r.uniform(0, 1280)), num(self.r.uniform(205, 250)), num(self.r.uniform(12, 40))) for _ in range(60)),
               stroke='#E4F5FD', stroke_width='1.6', stroke_linecap='round', op=0.7)
        self.boat(352, 204, 0.8, '#2C6FB5')
        self.crane(452, 118)
        self.boat(1176, 196, 1.1, '#D9574A')
        self.boat(60, 200, 1, '#3E8F6E')
        # the lighthouse on its rock
        p.path('M772 262Q778 226 806 222Q836 224 846 262z', '#7B8794')
        p.path('M792 226L797 122H819L824 226z', p.gradient([(0, '#FFFFFF'), (1, '#E3EBF2')]))
        p.path('M795.5 152L794.3 176H821.7L820.5 152zM793 202L792 226H824L823 202z', '#D9574A')
        p.path('M814 122L818 226H824L819 122z', '#1B2A4A', op=0.12)
        p.path(box(792, 118, 32, 5), '#3E5576')
        p.path(box(799, 103, 18, 15), '#FFF3C4')
        p.path('M799 103h18M808 103v15', stroke='#3E5576', stroke_width='2')
        p.path('M795 104Q808 84 821 104z', '#D9574A')
        # a white school with blue roofs like sails
        p.path(box(852, 150, 250, 112), p.gradient([(0, '#FFFFFF'), (1, '#E2EBF3')]))
        self.windows(858, 156, 238, 100, 14, 4)
        p.path(''.join(box(852, y, 250, 3) for y in (178, 203, 228)), '#BFD0DF')
        p.path('M846 152Q880 122 936 124V152zM940 152Q974 126 1022 128V152zM1026 152Q1060 130 1108 132V152z', '#2C6FB5')
        p.path('M852 149Q884 126 934 127M946 149Q978 130 1020 131M1032 149Q1064 134 1106 135', stroke='#8FC4E6', stroke_width='2')
        for x, y in ((742, 84), (840, 96), (868, 88), (488, 96), (420, 108)):
            p.path('M%d %dq5 -6 9 0q4 -6 9 0' % (x, y), stroke='#FFFFFF', stroke_width='2.4', stroke_linecap='round')


class Temple(School):
    wall, cap, board = ('#F6F0E2', '#D9CDB6', '#B7A98F'), ('#46566B', '#7F93AB'), ('#6A4632', '#46566B')

    def roof(self, x, y, w, h, ridge):
        p, m = self.p, x + w / 2
        o = 0.2 * w
        d = 'M%s %sQ%s %s %s %sQ%s %s %s %sQ%s %s %s %sH%sQ%s %s %s %sz' % tuple(
            num(v)
            for v in (x, y - 6, x + o, y + 3, m, y + 3, x + w - o, y + 3, x + w, y - 6,
                      x + w - o, y - h * 0.35, m + ridge / 2, y - h, m - ridge / 2, x + o, y - h * 0.35, x, y - 6)
        )
        p.path(d, p.gradient([(0, '#5F7590'), (1, '#3C4B60')]))
        ribs = ''.join('M%s %sL%s %s' % (num(m + ridge * t / 2), num(y - h + 3), num(m + (w / 2 - 8) * t), num(y - 3 - 3 * t * t)) for t in (-0.8, -0.6, -0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8))
        p.path(ribs, stroke='#2F3C4E', stroke_width='1.2', op=0.5)
        p.path('M%s %sh%s' % (num(m - ridge / 2 - 3), num(y - h), num(ridge + 6)), stroke='#2F3C4E', stroke_width='4.5', stroke_linecap='round')

    def hall(self, x, y, w, h, bays):
        p = self.p
        p.path(box(x, y, w, h), '#F6EBD3')
        self.windows(x, y + h * 0.2, w, h * 0.75, bays, 1, 0.7, ('#C9B48E', '#E9D9B4'))
        p.path(''.join(box(x + w * i / bays - 2, y, 4, h) for i in range(bays + 1)) + box(x, y + h * 0.2, w, 3) + box(x, y + h - 4, w, 4), '#8A4A33')
        p.path(box(x, y, w, 5), '#3B2A26', op=0.45)

    def land(self):
        p = self.p
        self.hills('M-20 262V168Q90 120 200 140T420 150Q500 160 560 200V262zM690 262V190Q790 120 930 128T1140 120Q1230 112 1300 150V262z', '#7FB39A')
        self.hills('M-20 262V204Q120 176 260 192T560 222V262zM700 262V214Q820 180 960 186T1300 190V262z', '#4E9272')
        self.trees(('a', 792, 0.52, PINE), ('e', 1010, 0.7, PINE), ('g', 1090, 0.62, PINE), ('b', 1180, 0.74, PINE), ('c', 1252, 0.66, PINE))
        # a pagoda beside the board
        for i, (y, w) in enumerate(((234, 64), (206, 58), (178, 52), (150, 46), (124, 40))):
            self.hall(462 - w * 0.28, y, w * 0.56, 26, 3)
            self.roof(462 - w * 0.66, y + 2, w * 1.32, 15, w * 0.4)
        p.path('M462 109v-27M457 100h10M458 94h8M459 88h6', stroke='#D9A93F', stroke_width='2.4', stroke_linecap='round')
        # the school: a hall with two roofs, and wings
        self.hall(960, 190, 190, 72, 10)
        self.roof(946, 192, 222, 30, 150)
        self.hall(806, 186, 138, 76, 7)
        self.roof(784, 188, 182, 32, 110)
        self.hall(836, 138, 78, 24, 5)
        self.roof(806, 140, 138, 40, 52)
        self.hall(250, 196, 130, 66, 7)
        self.roof(236, 198, 158, 28, 104)
        self.trees(('d', 400, 0.5, None), ('h', 30, 0.7, PINE), ('a', 110, 0.66, PINE), ('f', 190, 0.6, None), ('f', 968, 0.42, None), ('d', 1216, 0.5, None))


class Snow(School):
    wall, cap, board = ('#B98A62', '#8A6244', '#6A4632'), ('#F7FBFF', '#D5E4F0'), ('#8A5A3C', '#6A4632')

    def peak(self, x, y, w, seed):
        """a mountain of rock and snow, lit from the left"""
        p, r = self.p, random.Random(seed)
        h = GROUND - y
        p.path('M%s %sL%s %sL%s %sz' % (num(x - w), GROUND, num(x), num(y), num(x + w), GROUND), p.gradient([(0, '#F7FBFF'), (0.5, '#DCEAF6'), (1, '#9FC0DA')]))
        d = 'M%s %s' % (num(x), num(y))
        for i in range(1, 7):
            t = i / 6
            d += 'L%s %s' % (num(x + w * (t * 0.25 + r.uniform(-0.09, 0.09))), num(y + h * t))
        p.path(d + 'H%sz' % num(x + w), '#8FB2D0')
        d = ''
        for _ in range(11):
            t = r.uniform(0.22, 0.8)
            a = x + w * t * r.uniform(-0.85, 0.7)
            b = y + h * t
            d += 'M%s %sl%s %sl%s %sl%s %sz' % tuple(num(v) for v in (a, b, r.uniform(5, 12), r.uniform(10, 18), r.uniform(-9, -4), r.uniform(8, 16), r.uniform(-8, -3), -12))
        p.path(d, '#6C8CAB', op=0.75)

    def fir(self, x, h):
        p = self.p
        p.path(box(x - 2, GROUND - 8, 4, 8), '#6B4A34')
        green = white = ''
        for i in range(4):
            y, w = GROUND - 6 - h * i * 0.22, h * (0.27 - 0.05 * i)
            green += 'M%s %sL%s %sL%s %sz' % tuple(num(v) for v in (x - w, y, x, y - h * 0.36, x + w, y))
            white += 'M%s %sL%s %sL%s %sL%s %sz' % tuple(num(v) for v in (x - w * 0.72, y - h * 0.1, x, y - h * 0.37, x + w * 0.5, y - h * 0.18, x - w * 0.1, y - h * 0.2))
        p.path(green, '#2F7358')
        p.path(white, '#F4FAFF', op=0.92)

    def lodge(self, x, y, w, floors, roof):
        p = self.p
        m = x + w / 2
        p.path(box(x, y, w, GROUND - y), p.gradient([(0, '#B47B50'), (1, '#94603C')]))
        p.path(''.join('M%s %sh%s' % (num(x), num(v), num(w)) for v in range(int(y) + 6, GROUND, 7)), stroke='#7A4C2F', stroke_width='1', op=0.5)
        p.path(box(x, y + 4, w, (GROUND - y) * 0.84), '#7A4C2F', op=0.12)
        self.windows(x + 4, y + 6, w - 8, (GROUND - y) * 0.8, max(3, round(w / 22)), floors, 0.56)
        p.path('M%s %sL%s %sL%s %sz' % tuple(num(v) for v in (x + 2, y, m, y - roof + 8, x + w - 2, y)), '#C98F62')
        p.path('M%s %sL%s %sL%s %s' % tuple(num(v) for v in (x - 9, y + 4, m, y - roof, x + w + 9, y + 4)), stroke='#B8433F', stroke_width='9', stroke_linejoin='round')
        p.path('M%s %sL%s %sL%s %s' % tuple(num(v) for v in (x - 9, y - 2, m, y - roof - 6, x + w + 9, y - 2)), stroke='#FFFFFF', stroke_width='7', stroke_linejoin='round', stroke_linecap='round')

    def land(self):
        p = self.p
        for x, y, w, s in ((330, 118, 170, 2), (60, 100, 190, 3), (474, 92, 118, 5), (1130, 96, 210, 7), (1290, 124, 170, 8), (960, 84, 150, 4), (800, 118, 120, 6)):
            self.peak(x, y, w, s)
        self.hills('M-20 262V226Q140 204 300 216T560 230V262zM700 262V228Q840 206 1000 214T1300 216V262z', '#5E9C7C')
        for x, h in ((348, 70), (380, 92), (412, 76), (486, 84), (20, 90), (70, 76), (130, 96), (778, 74), (966, 92), (1000, 76), (1180, 84), (1220, 98), (1262, 80)):
            self.fir(x, h)
        self.lodge(1030, 200, 130, 2, 34)
        self.lodge(800, 176, 150, 3, 62)
        p.circle(875, 150, 10, '#FBF6EC', stroke='#8A4233', stroke_width='2.4')
        p.path('M869.9 143.2Q874.8 150 869.9 156.8M880.1 143.2Q875.2 150 880.1 156.8', stroke='#EE4A4E', stroke_width='1.8', stroke_linecap='round')
        self.lodge(200, 204, 120, 2, 32)


class NewYear(Snow):
    """The New Year's festival: a shrine's gate before the first sun, kites, and lanterns along the fence."""

    RED, DARK = '#E4482F', '#3A3140'

    def gate(self, x, y, w):
        """whose posts stand that far apart"""
        p, s, h = self.p, w / 100, GROUND - y
        for side in (-1, 1):
            post = x + side * w / 2
            p.path('M%s %sh%sl%s %sh%sz' % tuple(num(v) for v in (post - 5 * s, y + 10 * s, 10 * s, 2 * s, h - 10 * s, -14 * s)), p.gradient([(0, self.RED), (1, '#B93324')]))
            p.path(box(post - 9 * s, GROUND - 12 * s, 18 * s, 12 * s), self.DARK)
        p.path(box(x - 64 * s, y + 32 * s, 128 * s, 9 * s), self.RED)
        p.path(box(x - 10 * s, y + 12 * s, 20 * s, 22 * s), '#FFF3D6', stroke=self.DARK, stroke_width=num(2.4 * s))
        top = 'M%s %sQ%s %s %s %sl%s %sQ%s %s %s %sz'
        for color, rise, drop, wide in ((self.RED, 4, 12, 76), (self.DARK, -6, 4, 84), ('#FFFFFF', -10, -4, 83)):
            p.path(top % tuple(num(v) for v in (x - wide * s, y + (rise - 8) * s, x, y + (rise + 8) * s, x + wide * s, y + (rise - 8) * s,
                                                -4 * s, (drop - rise) * s, x, y + (drop + 8) * s, x - (wide - 4) * s, y + (drop - 8) * s)), color)
        # the rope with its white paper
        p.path('M%s %sQ%s %s %s %s' % tuple(num(v) for v in (x - w / 2, y + 46 * s, x, y + 66 * s, x + w / 2, y + 46 * s)), stroke='#E9CF93', stroke_width=num(5 * s))
        for i in (-1, 0, 1):
            p.path('M%s %sh%sl%s %sh%sl%s %sh%sz' % tuple(num(v) for v in (x + (28 * i - 4) * s, y + (57 - 4 * i * i) * s, 8 * s, -3 * s, 8 * s, 7 * s, -4 * s, 10 * s, -10 * s)), '#FFFFFF')

    def kite(self, x, y, s, color):
        p = self.p
        p.path('M%s %sq%s %s %s %s' % tuple(num(v) for v in (x + 8 * s, y + 34 * s, 14 * s, 16 * s, -4 * s, 40 * s)), stroke='#FFFFFF', stroke_width='1.6', op=0.85)
        p.path('M%s %sl%s %sl%s %sl%s %sz' % tuple(num(v) for v in (x - 12 * s, y, 26 * s, 4 * s, -4 * s, 34 * s, -26 * s, -4 * s)), color, stroke='#FFF6E2', stroke_width=num(2.4 * s))
        p.circle(x - 1 * s, y + 17 * s, 8.4 * s, '#FFFFFF')
        p.path('M%s %sq%s %s 0 %sM%s %sq%s %s 0 %s' % tuple(num(v) for v in (x - 5.6 * s, y + 11.6 * s, 4 * s, 5.4 * s, 10.8 * s, x + 3.6 * s, y + 11.6 * s, -4 * s, 5.4 * s, 10.8 * s)),
               stroke='#EE4A4E', stroke_width=num(1.6 * s))

    def pine_gate(self, x, s):
        """bamboo and pine, as they stand beside doors in the first days of a year"""
        p = self.p
        for i, h in ((-1, 40), (1, 46), (0, 56)):
            p.path('M%s %sv%sl%s %sv%sz' % tuple(num(v) for v in (x + (7 * i - 4) * s, GROUND - 12 * s, -(h - 14) * s, 8 * s, -8 * s, (h - 6) * s)), '#6FBF6A', stroke='#3E8450', stroke_width=num(1.2 * s))
        for i in range(-3, 4):
            p.path('M%s %sl%s %s' % tuple(num(v) for v in (x, GROUND - 12 * s, 5.4 * i * s, -(20 - 1.6 * i * i) * s)), stroke='#2F7358', stroke_width=num(3 * s), stroke_linecap='round')
        p.path(box(x - 13 * s, GROUND - 16 * s, 26 * s, 16 * s), '#D9B26E')
        p.path(box(x - 13 * s, GROUND - 11 * s, 26 * s, 3 * s), self.RED)

    def stall(self, x, w, color):
        p = self.p
        p.path(box(x, 214, w, 48), '#8A5A3C')
        p.path(box(x + 4, 220, w - 8, 24), '#FFE2A0', raw=True)
        for i in range(6):
            a, b = x - 5 + (w + 10) * i / 6, x + w * i / 6 + 3
            p.path('M%s 218L%s 196h%sL%s 218q-%s 8 -%s 0z' % tuple(num(v) for v in (a, b, (w - 6) / 6, a + (w + 10) / 6, (w + 10) / 12, (w + 10) / 6)), '#FFF8EA' if i % 2 else color)
        p.path('M%s 195h%s' % (num(x + 1), num(w - 2)), stroke='#FFFFFF', stroke_width='5', stroke_linecap='round')

    def lanterns(self, rope, size, step):
        """hung along a line"""
        p = self.p
        p.path(line(rope), stroke='#4A3540', stroke_width='1.6')
        x, i = rope[0][0] + step / 2, 0
        while x < rope[-1][0]:
            y = at(rope, x) + size * 1.3
            p.circle(x, y, size * 2.4, p.gradient([(0, '#FFE6A0', 0.55), (1, '#FFE6A0', 0)], raw=True, radial=True))
            p.path('M%s %sa%s %s 0 1 0 %s 0a%s %s 0 1 0 -%s 0z' % tuple(num(v) for v in (x - size, y, size, size * 1.14, 2 * size, size, size * 1.14, 2 * size)),
                   ('#F2604A', '#FFF3D6')[i % 2], raw=True)
            p.path(box(x - size * 0.5, y - size * 1.3, size, size * 0.34) + box(x - size * 0.5, y + size, size, size * 0.34), '#4A3540', raw=True)
            x, i = x + step, i + 1

    def hang(self, x, y, far, low, drop):
        return [(x + (far - x) * t / 12, y + (low - y) * t / 12 + drop * (1 - (t / 6 - 1) ** 2)) for t in range(13)]

    def land(self):
        p = self.p
        p.circle(886, 212, 66, p.gradient([(0, '#FFD98A', 0.9), (1, '#FFD98A', 0)], raw=True, radial=True))
        p.circle(886, 212, 40, p.gradient([(0, '#FF9A5C'), (1, '#F2643F')], raw=True))
        for x, y, w, s in ((330, 150, 170, 2), (60, 130, 190, 3), (1130, 140, 190, 7), (1290, 150, 170, 8), (474, 150, 118, 5)):
            self.peak(x, y, w, s)
        self.hills('M-20 262V222Q140 200 300 212T560 228V262zM700 262V232Q840 214 1000 220T1300 210V262z', '#F1F7FD')
        for x, h in ((20, 90), (70, 76), (130, 96), (348, 70), (380, 92), (486, 84), (1040, 84), (1180, 84), (1220, 98), (1262, 80)):
            self.fir(x, h)
        self.gate(886, 128, 112)
        self.pine_gate(808, 1)
        self.pine_gate(964, 1)
        for x, w, color in ((180, 64, '#E4482F'), (256, 58, '#3E78C4'), (420, 56, '#F2A13A'), (988, 58, '#3E78C4'), (1096, 64, '#E4482F')):
            self.stall(x, w, color)
        for x, y, s, color in ((420, 96, 0.9, '#3E78C4'), (990, 138, 0.9, '#E4482F'), (300, 60, 1.1, '#E4482F'), (1060, 40, 1.1, '#F2A13A'), (1190, 74, 1, '#3E9E6E')):
            self.kite(x, y, s, color)
        self.grass = dict(fill=[(0, '#A9BF8E'), (0.1, '#9DB584'), (1, '#9DB584')], stripe='#BACD9F', op=0.6, track='#CFA272')

    def fence(self, top, base):
        super().fence(top, base)
        for x in range(0, 1280, 160):
            self.lanterns(self.hang(x, at(top, x) + 4, x + 160, at(top, x + 160) + 4, 7), 6.4, 32)


class City(School):
    wall, cap, board = ('#3F8F78', '#2A6B5C', '#1F5448'), ('#F2C14B', '#FFE9A8'), ('#DCE6EF', '#5D7391')

    def tower(self, x, y, w, color, cols, rows, glass):
        p = self.p
        p.path(box(x, y, w, GROUND - y), color)
        self.windows(x + 3, y + 5, w - 6, GROUND - y - 8, cols, rows, 0.66, glass)
        p.path(box(x + w * 0.78, y, w * 0.22, GROUND - y), '#1B2A4A', op=0.13)

    def land(self):
        p = self.p
        far, near = ('#A7CBE4', '#C9E3F3'), ('#6FAEDB', '#BCE3F6')
        for x, y, w in ((-10, 150, 60), (60, 122, 46), (116, 160, 70), (196, 132, 50), (256, 166, 60), (326, 142, 44), (380, 160, 52), (724, 170, 50),
                        (960, 110, 54), (1022, 138, 60), (1090, 96, 46), (1144, 130, 58), (1210, 108, 50), (1264, 144, 40)):
            self.tower(x, y, w, '#8FB4D3', max(3, w // 10), (GROUND - y) // 12, far)
        # a tower for television beside the board
        p.path('M444 262L466 128L470 84L474 128L496 262M452 214h36M458 180h24M462 152h16M450 226L486 196M490 226L454 196M458 190L480 164M482 190L460 164', stroke='#E0623F', stroke_width='4', stroke_linejoin='round')
        p.path(box(459, 146, 22, 8), '#F4F8FC')
        p.path(box(454, 176, 32, 9), '#F4F8FC')
        p.path('M470 84v-14', stroke='#F4F8FC', stroke_width='2.6', stroke_linecap='round')
        # the school: glass, white beams, a garden on its roof
        p.path(box(786, 130, 176, 132), p.gradient([(0, '#FFFFFF'), (1, '#DFE9F2')]))
        self.windows(792, 136, 164, 124, 9, 5, 0.84, near)
        p.path(''.join(box(782, y, 184, 5) for y in (128, 155, 180, 205, 230)), '#F7FAFD')
        p.path(''.join(box(782, y + 5, 184, 2) for y in (128, 155, 180, 205, 230)), '#8FA9C2', op=0.7)
        p.path('M790 128v-18h168v18M832 110v18M874 110v18M916 110v18', stroke='#5D7391', stroke_width='2')
        x = 796
        while x < 954:
            p.circle(x, 124, 6.5, '#4FA55A')
            x += 9
        p.path('M966 262V176Q1040 156 1112 176V262z', p.gradient([(0, '#FFFFFF'), (1, '#DFE9F2')]))
        self.windows(972, 184, 134, 74, 10, 3, 0.8, near)
        p.path('M962 178Q1040 154 1116 178', stroke='#F2913F', stroke_width='6', stroke_linecap='round')
        # a train on its viaduct
        p.path(box(-20, 214, 452, 8) + ''.join(box(x, 220, 10, 42) for x in range(4, 430, 54)), '#B7C3CF')
        for x in (178, 262, 346):
            p.path('M%d 212v-17a5 5 0 0 1 5 -5h70a5 5 0 0 1 5 5v17z' % x, '#F7FAFD')
            p.path(box(x, 205, 80, 3), '#3E9E6E')
            self.windows(x + 4, 192, 72, 11, 6, 1, 0.76)
        self.trees(('a', 1150, 0.5, None), ('e', 1200, 0.56, None), ('c', 1256, 0.5, None), ('d', 40, 0.46, None), ('f', 110, 0.5, None))


def stadium(name, time):
    """One of the two stadiums as it looks by day, under another sky."""
    p, S = Picture(time), load(name)
    sky(p)
    ground = next(i for i, q in enumerate(S) if q[1].get('d', '').startswith(('M-40 418', 'M-1190.6 -31.81')))
    p.copy(S[ground:], defs_of(S))
    p.save(name)


if __name__ == '__main__':
    for time in ('.afternoon', '.evening', '.rain'):
        stadium('national-stadium', time)
    for time in ('.afternoon', '.rain'):
        stadium('stadium', time)
    for ground in (own, other):
        ground('.afternoon')
    for time in LAND:
        for school in (Harbour, Temple, Snow, City):
            school(time).draw(school.__name__.lower())
    NewYear('.evening').draw('new-year')
