"""Places in town under snow, from their pictures of summer: leaves, grass and blossoms turn white, roofs are covered, and what belongs to the beach goes."""
import colorsys
import re
from pathlib import Path
from xml.etree import ElementTree

FOLDER = Path(__file__).parents[2] / 'content/art/ui/backgrounds'
SNOW = 205 / 360

# What goes: the numbers of the parts. Flower beds, of whatever colour, by their edges: left, right, top, bottom.
PLACES = {
    'beach': ([*range(155, 172), 175, 176, *range(179, 187)], []),
    'camp-inn': ([], [(0, 470, 530, 600), (850, 1280, 530, 600)]),
    'city-street': ([], []),
    'mountain-road': (range(587, 664), []),
    'practice-grounds': (range(369, 382), []),
    'riverside': ([], [(0, 420, 560, 720), (900, 1280, 560, 720)]),
    'school-gate': ([], []),
    'school-ground': ([], []),
    'school-ground-cloudy': ([], []),
    'shopping-street': ([], []),
    'station': ([], [(0, 360, 540, 620)]),
    'tea-house': ([], []),
    'town-map': ([*range(1684, 1689), *range(1704, 1709), *range(1738, 1743)], []),
    'town-map-east': ([*range(278, 288), 290], []),
    'town-map-north': ([], []),
    'town-map-south': (range(72, 78), []),
    'town-map-west': ([], []),
}

# Sweets, awnings and pennants: they are green or pink in winter, too.
KEPT = {
    'shopping-street': {'#7CC36A', '#2F9150', '#318655', '#E4F0E2', '#1F7A43', '#23724A', '#4CB050'},
    'tea-house': {'#7DB85A', '#A9D27C', '#5E8F6A', '#A8C989', '#F7A8B8'},
}

# The ground on which stories play ball is cleared; the other one lies under snow and has a snowman.
WINTER = {'school-ground': 'school-ground-cleared'}
SNOW_AT = {'evening': '#FFD1B2', 'night': '#687FB5'}


def street_snow():
    """On the signs over both rows of shops, and shovelled to the curbs. All lines meet at the end of the street."""
    def point(away, slope):
        return f'{640 - away:.0f} {371 + away * slope:.1f}'

    left = []
    for near, far in (626, 358), (350, 250), (238, 178), (168, 128), (118, 88):
        drops = [near + (far - near) * step / 6 for step in range(7)]
        fringe = ''.join(f'Q{point((a + b) / 2, -0.3)} {point(b, -0.355)}' for a, b in zip(drops[::-1], drops[-2::-1]))
        left.append(f'M{point(near, -0.355)}L{point(near * 1.005, -0.4)}Q{point((near + far) / 2, -0.43)} {point(far * 0.99, -0.4)}L{point(far, -0.355)}{fringe}z')
    steps = [700 * 0.86 ** step for step in range(18)]
    heaps = ''.join(f'Q{point((a + b) / 2, 0.43)} {point(b, 0.48)}' for a, b in zip(steps, steps[1:]))
    left.append(f'M{point(steps[0], 0.48)}{heaps}L{point(steps[-1], 0.6)}L{point(steps[0], 0.6)}z')
    return [(None, '#F4F9FD', shape, side) for shape in left for side in ('', 'matrix(-1 0 0 1 1280 0)')]


# What lies there only in winter: before which part, in which colour and shape, and how that is turned.
DRIFTS = {
    'shopping-street': street_snow(),
    'tea-house': [
        (136, '#F4F9FD', 'M1141 284Q1062 288 1010 342q16 10 32 -4q20 14 40 -4q18 18 40 0q20 16 42 0q20 14 40 2q18 14 36 4q20 8 32 4Q1220 288 1141 284z', ''),
        (26, '#C9DAE8', 'M256 112L206 212q22 16 44 2q28 18 56 2q34 14 60 0q34 20 66 2q40 14 74 -2q36 18 70 2q40 14 76 -2q38 20 74 2q36 14 70 -2q38 20 74 2q38 14 68 -2q34 18 64 2q36 12 72 -4L1024 112z', ''),
        (27, '#F4F9FD', 'M256 100L204 204q22 16 44 2q28 18 56 2q34 14 60 0q34 20 66 2q40 14 74 -2q36 18 70 2q40 14 76 -2q38 20 74 2q36 14 70 -2q38 20 74 2q38 14 68 -2q34 18 64 2q36 12 76 -4L1024 100Q640 88 256 100z', ''),
        (22, '#C9DAE8', 'M0 468H470q-30 50 -10 84q-70 30 -60 80q30 50 -10 94H0zM1280 468H660q50 40 40 76q70 30 40 84q20 50 50 98H1280z', ''),
        (23, '#EEF5FB', 'M0 468H458q-30 46 -12 78q-70 30 -58 80q30 50 -14 94H0zM1280 468H672q50 40 40 70q70 30 42 84q20 50 52 98H1280z', ''),
    ],
}


def snowy(colour, bed):
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    hue *= 360
    if strength > 0.12 and 62 <= hue <= 172:
        share = min(1, light / 0.75)
        light, strength = 0.62 + 0.38 * share, 0.35 * 0.38 * (1 - share) + 0.25
    elif strength > 0.2 and 300 <= hue <= 349 and light > 0.55:
        light, strength = 0.8 + 0.2 * min(1, (light - 0.55) / 0.4), 0.35
    elif bed:
        light, strength = 0.86 + 0.14 * light, 0.35
    else:
        return colour
    return '#%02X%02X%02X' % tuple(round(part * 255) for part in colorsys.hls_to_rgb(SNOW, min(light, 1), strength))


def chill(colour):
    """Sky and water under a low sun."""
    hue, light, strength = colorsys.rgb_to_hls(*(int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)))
    if not 190 <= hue * 360 <= 225 or strength < 0.5:
        return colour
    return '#%02X%02X%02X' % tuple(round(part * 255) for part in colorsys.hls_to_rgb(hue, light + 0.3 * (0.9 - light), 0.62 * strength))


def place_of(part):
    start = re.match(r'M(-?[\d.]+)[ ,]?(-?[\d.]+)', part.get('d') or '')
    return (float(start[1]), float(start[2])) if start else (float(part.get('cx', -1)), float(part.get('cy', -1)))


def cover(name, gone, beds):
    drawing = ElementTree.parse(FOLDER / f'{name}.svg')
    root = drawing.getroot()
    for part in [root[i] for i in gone]:
        root.remove(part)
    for part in root.iter():
        x, y = place_of(part)
        bed = any(left <= x <= right and top <= y <= bottom for left, right, top, bottom in beds)
        for key, value in part.attrib.items():
            part.set(key, re.sub(r'#[0-9A-Fa-f]{6}\b', lambda colour: colour[0] if colour[0] in KEPT.get(name, ()) else snowy(colour[0], bed), value))
        if 'map' not in name and 'stop-color' in part.keys():
            part.set('stop-color', chill(part.get('stop-color')))
    let_it_snow(name, root)
    drawing.write(FOLDER / f'{WINTER.get(name, f"{name}-winter")}.svg', encoding='unicode')


def let_it_snow(name, root, light='#FFFFFF'):
    for before, colour, shape, turn in DRIFTS.get(name, []):
        part = ElementTree.Element('{http://www.w3.org/2000/svg}path', {'d': shape, 'fill': lit(colour, light)} | ({'transform': turn} if turn else {}))
        root.insert(len(root) if before is None else before, part)


def lit(colour, light):
    return '#' + ''.join(f'{int(colour[i:i + 2], 16) * int(light[i:i + 2], 16) // 255:02X}' for i in (1, 3, 5))


def shape_of(part):
    return part.tag, *(part.get(key) for key in ('id', 'd', 'cx', 'cy', 'r'))


def darken(name, time):
    """The evening and the night of a place have the shapes of its day: what is white by day has the colour of snow at that hour."""
    by_day = {shape_of(part): part for part in ElementTree.parse(FOLDER / f'{name}.svg').iter()}
    first_colours = {f'url(#{shade.get("id")})': shade[0].get('stop-color') for shade in by_day.values() if 'Gradient' in shade.tag}
    drawing = ElementTree.parse(FOLDER / f'{name}.{time}.svg')
    for part in drawing.iter():
        day = by_day.get(shape_of(part), {})
        for key in ('fill', 'stroke'):
            colour = first_colours.get(day.get(key), day.get(key)) or ''
            if re.fullmatch('#[0-9A-Fa-f]{6}', colour) and colour not in KEPT.get(name, ()) and (snow := snowy(colour, False)) != colour:
                part.set(key, lit(snow, SNOW_AT[time]))
    let_it_snow(name, drawing.getroot(), SNOW_AT[time])
    drawing.write(FOLDER / f'{WINTER.get(name, f"{name}-winter")}.{time}.svg', encoding='unicode')


def cloud_over(place, clouds, hills, houses):
    """Snow lies under a cloudy sky, too. The numbers tell with which part the land begins."""
    ground, sky = (ElementTree.parse(FOLDER / f'{name}.svg') for name in (place, clouds))
    shades, *parts = ground.getroot()
    cloudy_shades, *cloudy_parts = sky.getroot()
    shades.extend(cloudy_shades)
    ground.getroot()[:] = [shades, *cloudy_parts[:hills - 1], *parts[houses - 1:]]
    return ground


ElementTree.register_namespace('', 'http://www.w3.org/2000/svg')
ElementTree.register_namespace('xlink', 'http://www.w3.org/1999/xlink')
for name, (gone, beds) in PLACES.items():
    cover(name, gone, beds)
for name in 'school-ground', 'shopping-street':
    for time in 'evening', 'night':
        darken(name, time)
cloud_over('school-ground-winter.night', 'school-ground-cloudy.night', 20, 13).write(FOLDER / 'school-ground-cloudy-winter.night.svg', encoding='unicode')
