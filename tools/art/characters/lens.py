"""For the rarest cards: light behind the girls, and things that fly past the camera. All are pieces for ui/fx."""
import sys

sys.dont_write_bytecode = True
from shine import *
from gear import baseball

WIDE = (924, 520)  # the visible part of a card that fills the screen
FIXED = {
    'line': '#4a4362', 'glove': '#a8693f', 'gloveShade': '#7f4a2c', 'gloveLace': '#e2b678', 'stitch': '#d8434f', 'gloveInk': '#5c3026',
}


def linear(S, n, stops, x1=0, y1=0, x2=0, y2=1):
    S['defs'].append(
        '<linearGradient id="%s" gradientUnits="userSpaceOnUse" x1="%g" y1="%g" x2="%g" y2="%g">%s</linearGradient>'
        % (n, x1, y1, x2, y2, ''.join('<stop offset="%g" stop-color="%s" stop-opacity="%g"/>' % s for s in stops))
    )


# ------------------------------------------------------------ light, 512 x 512
def floodlight():
    S = at(512, 512, 256, 256)
    radial(S, 'f', 250, ((0, '#FFFFFF', 0.95), (0.1, '#F4FAFF', 0.75), (0.32, '#BFDFFF', 0.3), (1, '#8FC2FF', 0)))
    disc(S, 'f', 250)
    radial(S, 'r', 252, ((0, '#FFFFFF', 1), (0.5, '#DCEEFF', 0.5), (1, '#BFDFFF', 0)))
    for a, r, w in ((0, 250, 7), (90, 190, 6), (45, 130, 5), (135, 130, 5), (22, 90, 4), (112, 90, 4)):
        p(S, rot(poly([(-r, 0), (0, -w), (r, 0), (0, w)]), a, (0, 0)), fill='url(#r)')
    for x in (-30, 0, 30):
        for y in (-13, 13):
            p(S, ell(x, y, 11, 9), fill='#FFFFFF')
    return S


def low_sun():
    S = at(512, 512, 256, 256)
    radial(S, 's', 252, ((0, '#FFFDF0', 1), (0.2, '#FFF0B8', 0.95), (0.24, '#FFD98A', 0.6), (0.55, '#FFB25E', 0.28), (1, '#FF8F5E', 0)))
    R = random.Random(2)
    radial(S, 'r', 252, ((0.2, '#FFF3C8', 0.6), (1, '#FFD08A', 0)))
    a = 0
    while a < 360:
        w = R.uniform(5, 13)
        q = [math.radians(a), math.radians(a + w)]
        p(S, poly([(0, 0), (math.cos(q[0]) * 252, math.sin(q[0]) * 252), (math.cos(q[1]) * 252, math.sin(q[1]) * 252)]), fill='url(#r)')
        a += w + R.uniform(9, 20)
    disc(S, 's', 252)
    return S


def firework(c, pale, seed):
    S = at(512, 512, 256, 256)
    R = random.Random(seed)
    radial(S, 'g', 250, ((0, '#FFFFFF', 0.75), (0.12, pale, 0.55), (0.6, c, 0.24), (1, c, 0)))
    disc(S, 'g', 250)
    for ring, n, w in ((1, 26, 5.5), (0.66, 20, 5), (0.34, 12, 4)):
        for i in range(n):
            a = math.radians(i * 360 / n + R.uniform(-4, 4) + ring * 40)
            r = 226 * ring * R.uniform(0.9, 1.04)
            # it has begun to fall
            q = [(math.cos(a) * r * t, math.sin(a) * r * t + 26 * ring * t * t) for t in (0.34, 0.6, 0.82, 1)]
            p(S, ribbon(curve(q), [0.6, w * 0.7, w], caps=''), fill=(pale, c)[i % 2], fill_opacity='.95')
            p(S, ell(*q[-1], w * 0.95, w * 0.95), fill='#FFFFFF')
    return S


def full_moon():
    S = at(512, 512, 256, 256)
    radial(S, 'm', 254, ((0.5, '#E7F0FF', 0.7), (0.72, '#A9C8FF', 0.3), (1, '#7FA8FF', 0)))
    disc(S, 'm', 254)
    radial(S, 'n', 170, ((0, '#FFFEF4', 1), (0.8, '#FFF6D4', 1), (1, '#F3E3B0', 1)), -30, -30)
    disc(S, 'n', 150)
    for x, y, a, b in ((-52, -30, 34, 28), (30, 38, 40, 30), (52, -56, 20, 17), (-30, 68, 18, 14), (86, 8, 14, 12)):
        p(S, ell(x, y, a, b), fill='#E9D9A6', fill_opacity='.55')
    return S


def stream(k, near):
    """light of an element that flows around her, 640 x 320: behind her shoulders, or in front of her hips"""
    c = C[k]
    S = at(640, 320, 320, 160)
    R = random.Random(9 + near)
    way = lambda t, r=1, h=0: (math.cos(t) * 296 * r, math.sin(t) * 104 * r - math.cos(t) * 34 + h)
    t0, t1 = (0.05, math.pi - 0.05) if near else (math.pi + 0.05, 2 * math.pi - 0.05)
    for n, body, o in (('a', c[0], 0.8), ('b', c[1], 0.9), ('c', '#FFFFFF', 1)):
        linear(S, n, ((0, body, 0), (0.3, body, o), (0.62, body, o), (1, body, 0)), 20, 0, 620, 0)
    for w, h, n in ((74, 6, 'a'), (44, 2, 'a'), (20, -4, 'b'), (6, -8, 'c'), (3.4, 17, 'c'), (2.6, -26, 'b')):
        q = [way(t, 1, h) for t in np.linspace(t0, t1, 40)]
        g = ribbon(q, [0.5, w * 0.4, w, w * 0.7, w * 0.3, 0.5], caps='')
        p(S, g, fill='url(#%s)' % n, fill_opacity=0.3 if w > 40 else 0.75)
    for i in range(15):
        x, y = way(R.uniform(t0 + 0.45, t1 - 0.45))
        x, y, s = x + R.uniform(-10, 10), y + R.uniform(-42, 34), R.choice((0.4, 0.5, 0.8, 1.25))
        g = mv(rot(sc(SPARKS[k], s, s, (0, 0)), R.uniform(-50, 50), (0, 0)), x, y)
        line(S, g, c[0], 4, 0.4)
        p(S, g, fill=('#FFFFFF', c[1])[i % 2], fill_opacity='.95')
    return S


# ------------------------------------------------------------ as wide as the screen
def beams():
    S = at(*WIDE, 0, 0)
    linear(S, 'b', ((0, '#FFFBE0', 0.6), (1, '#FFF3C0', 0)), 0, 0, 0, 500)
    for x, w in ((60, 60), (190, 30), (300, 84), (452, 36), (560, 70), (700, 34), (800, 76)):
        p(S, poly([(x + 120, -10), (x + 120 + w, -10), (x - 110 + w * 1.8, 520), (x - 110, 520)]), fill='url(#b)')
    return S


def rainbow():
    S = at(*WIDE, 0, 0)
    for i, c in enumerate(('#FF8E8E', '#FFBE7A', '#FFEE8E', '#9CE8A4', '#8CCBFF', '#B7A2FF')):
        r = 560 - i * 17
        line(S, curve([(500 + math.cos(t) * r, 600 + math.sin(t) * r) for t in np.linspace(-math.pi, 0, 30)]), c, 18.5, 0.62)
    return S


def lamps():
    """distant lights, out of focus"""
    S = at(*WIDE, 0, 0)
    R = random.Random(11)
    for i in range(46):
        x, y, r = R.uniform(0, 924), R.uniform(10, 330), R.uniform(9, 30)
        c = ('#FFE6A0', '#FFC98A', '#FFF6DC', '#FFB3A0')[i % 4]
        p(S, ell(x, y, r, r), fill=c, fill_opacity='%.2f' % R.uniform(0.2, 0.5))
        line(S, ell(x, y, r, r), '#FFFFFF', 1.6, 0.35)
    return S


def rain():
    S = at(*WIDE, 0, 0)
    R = random.Random(3)
    for i in range(120):
        x, y, l = R.uniform(-40, 924), R.uniform(-30, 520), R.uniform(26, 90)
        w = R.choice((1.2, 1.6, 2.2, 3))
        line(S, [(x, y), (x - l * 0.2, y + l)], '#EAF6FF', w, round(R.uniform(0.3, 0.75), 2))
    return S


def snowfall():
    S = at(*WIDE, 0, 0)
    R = random.Random(12)
    radial_ = ((0, '#FFFFFF', 1), (0.45, '#FFFFFF', 0.85), (1, '#EAF4FF', 0))
    for i in range(90):
        x, y, r = R.uniform(0, 924), R.uniform(0, 520), R.choice((3, 4, 5, 7, 10, 15))
        radial(S, 's%d' % i, r, radial_, x, y)
        disc(S, 's%d' % i, r, x, y)
    return S


def net():
    """the net of the backstop, open in front of her face"""
    S = at(*WIDE, 0, 0)
    for n, c, o in (('dark', '#22304F', 0.32), ('pale', '#EAF2FF', 0.66)):
        radial(S, n, 300, ((0.22, c, 0.03), (0.62, c, o), (1, c, o)), 462, 210)
    for k in range(-10, 26):
        for s in (1, -1):
            q = curve([(k * 58, -10), (k * 58 + s * 130, 250), (k * 58 + s * 280, 530)])
            line(S, q, 'url(#dark)', 5)
            line(S, [(x - 1, y - 1) for x, y, *_ in q], 'url(#pale)', 2.6)
    return S


def rail():
    """the padded rail of the dugout"""
    S = at(924, 150, 0, 0)
    linear(S, 'a', ((0, '#3F74C8', 1), (0.5, '#2F63B5', 1), (1, '#1E3F7E', 1)), 0, 20, 0, 110)
    p(S, box(-10, 22, 934, 108), fill='url(#a)')
    for x in range(40, 924, 150):
        p(S, box(x, 22, x + 12, 108), fill='#F5BD3F', fill_opacity='.9')
    p(S, box(-10, 26, 934, 36), fill='#9CC0F5', fill_opacity='.55')
    return S


def meadow():
    S = at(924, 190, 0, 190)
    R = random.Random(8)
    for i in range(190):
        x, h = R.uniform(-10, 934), R.uniform(50, 165)
        d = R.uniform(-36, 36)
        g = ribbon(curve([(x, 20), (x + d * 0.3, -h * 0.6), (x + d, -h)]), [13, 9, 1], caps='')
        p(S, g, fill=R.choice(('#6FBF57', '#57A84A', '#86CF66', '#3F8F45')))
    for i in range(16):
        x, y, r = R.uniform(0, 924), -R.uniform(50, 130), R.uniform(5, 8)
        for j in range(5):
            t = math.radians(72 * j)
            p(S, ell(x + math.cos(t) * r, y + math.sin(t) * r, r * 0.8, r * 0.8), fill=('#FFFFFF', '#FFD9E8')[i % 2])
        p(S, ell(x, y, r * 0.6, r * 0.6), fill='#FFC93F')
    return S


# ------------------------------------------------------------ close to the lens
def cloud():
    """of dust"""
    S = at(512, 256, 0, 0)
    R = random.Random(5)
    n = 0
    for i in range(34):
        x = R.uniform(70, 442)
        y = 190 - (1 - abs(x - 256) / 220) * R.uniform(0, 110)
        r = R.uniform(34, 62)
        c = R.choice(('#F6E2C0', '#EBCFA2', '#FFF1DA'))
        radial(S, 'd%d' % n, r, ((0, c, 0.62), (0.6, c, 0.4), (1, c, 0)), x, y)
        disc(S, 'd%d' % n, r, x, y)
        n += 1
    for i in range(26):
        x, y, r = R.uniform(40, 470), R.uniform(20, 190), R.uniform(1.6, 4.4)
        p(S, ell(x, y, r, r), fill='#D9B888', fill_opacity='.85')
    return S


def drawn(a, w, h, place):
    """a part that is also used for the girls, in the club's colors"""
    s = a.svg(w, h, place)
    for k, v in FIXED.items():
        s = s.replace('{%s}' % k, v)
    return s


def near_ball():
    a = Art()
    baseball(a, (0, 0), 52, 28)
    return drawn(a, 256, 256, Place((128, 128), (2, 2), lines=2))


def twig():
    """of a cherry tree"""
    S = at(512, 256, 0, 0)
    R = random.Random(6)
    w = curve([(520, 20), (400, 50), (270, 66), (120, 120)])
    p(S, ribbon(w, [17, 13, 9, 4]), fill='#7A5346')
    for x0, y0, x1, y1 in ((400, 50, 360, 120), (300, 62, 210, 40), (230, 78, 190, 150)):
        p(S, ribbon([(x0, y0), ((x0 + x1) / 2, (y0 + y1) / 2 + 4), (x1, y1)], [8, 5, 3]), fill='#7A5346')
    for i in range(46):
        t = R.random()
        x, y = w[int(t * (len(w) - 1))][:2]
        x, y, r = x + R.uniform(-34, 34), y + R.uniform(-28, 62), R.uniform(11, 17)
        c = R.choice(('#FFD3E2', '#FFC0D6', '#FFE6EF'))
        b = R.uniform(0, 72)
        for j in range(5):
            q = math.radians(72 * j + b)
            p(S, ell(x + math.cos(q) * r * 0.8, y + math.sin(q) * r * 0.8, r * 0.66, r * 0.66), fill=c)
        p(S, ell(x, y, r * 0.34, r * 0.34), fill='#F0729C')
    return S


PIECES = {
    'floodlight': floodlight, 'low-sun': low_sun, 'full-moon': full_moon, 'beams': beams, 'rainbow': rainbow, 'lamps': lamps, 'rain': rain, 'snowfall': snowfall, 'net': net,
    'rail': rail, 'meadow': meadow, 'dust-cloud': cloud, 'near-ball': near_ball, 'twig': twig,
    'firework-gold': lambda: firework('#FFB43C', '#FFF0B0', 1), 'firework-pink': lambda: firework('#FF6FA8', '#FFD6E8', 2),
    'firework-blue': lambda: firework('#5CB4FF', '#D6F0FF', 3),
}

PIECES |= {f'stream-{k}{end}': (lambda k=k, near=near: stream(k, near)) for k in C for near, end in ((0, ''), (1, '-near'))}

if __name__ == '__main__':
    from place import ART

    for name, draw in PIECES.items():
        file = '%s/ui/fx/%s.svg' % (ART, name)
        S = draw()
        if isinstance(S, str):
            open(file, 'w').write(S)
        else:
            save(S, file)
