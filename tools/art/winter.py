"""Places in town under snow, from their pictures of summer: leaves, grass and blossoms turn white, and what belongs to the beach goes."""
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
    'station': ([], [(0, 360, 540, 620)]),
    'tea-house': ([], []),
    'town-map': ([*range(1684, 1689), *range(1704, 1709), *range(1738, 1743)], []),
    'town-map-east': ([*range(278, 288), 290], []),
    'town-map-north': ([], []),
    'town-map-south': (range(72, 78), []),
    'town-map-west': ([], []),
}

# The ground on which stories play ball is cleared; the other one lies under snow and has a snowman.
WINTER = {'school-ground': 'school-ground-cleared'}
SNOW_AT = {'evening': '#FFD1B2', 'night': '#687FB5'}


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
            part.set(key, re.sub(r'#[0-9A-Fa-f]{6}\b', lambda colour: snowy(colour[0], bed), value))
        if 'map' not in name and 'stop-color' in part.keys():
            part.set('stop-color', chill(part.get('stop-color')))
    drawing.write(FOLDER / f'{WINTER.get(name, f"{name}-winter")}.svg', encoding='unicode')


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
            if re.fullmatch('#[0-9A-Fa-f]{6}', colour) and (snow := snowy(colour, False)) != colour:
                part.set(key, '#' + ''.join(f'{int(snow[i:i + 2], 16) * int(SNOW_AT[time][i:i + 2], 16) // 255:02X}' for i in (1, 3, 5)))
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
for time in 'evening', 'night':
    darken('school-ground', time)
cloud_over('school-ground-winter.night', 'school-ground-cloudy.night', 20, 13).write(FOLDER / 'school-ground-cloudy-winter.night.svg', encoding='unicode')
