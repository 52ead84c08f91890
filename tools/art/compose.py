#!/usr/bin/env python3
"""Puts a character together from the parts and writes SVG and PNG.

  compose.py c01 --expression laugh --outfit match --arms cheer --crop card --width 320 -o c01.png
  compose.py c01 --sd run-1 --outfit track --width 96 -o c01-run.png

Needs Python 3 only; PNG output uses rsvg-convert (or resvg) when present.
"""
import argparse, json, os, re, shutil, subprocess, sys

ROOT = os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../content/art/characters')
load = lambda name: json.load(open(os.path.join(ROOT, name), encoding='utf-8'))
KIT = load('kit.json')
CHARACTERS = {c['id']: c for c in load('characters.json')}
OTHERS = {c['id']: c for c in load('others.json')}
_cache = {}

def part(path):
    """inner markup of a part file, or '' when the part does not exist"""
    if path not in _cache:
        full = os.path.join(ROOT, 'parts', path)
        text = open(full, encoding='utf-8').read() if os.path.exists(full) else ''
        _cache[path] = re.sub(r'^.*?<svg[^>]*>|</svg>\s*$', '', text, flags=re.S)
    return _cache[path]

def colours(look, team='home'):
    p, c = KIT['palettes'], {}
    for d in (p['fixed'], p['team'][team], p['hair'][look['hair']], p['eye'][look['eye']],
              p['skin'][look['skin']], p['accent'][look['accent']]):
        c.update(d)
    return c

def number(n, outfit, at=None):
    s = KIT['numbers'].get(outfit)
    if not s or n is None: return ''
    if at:  # another place, e.g. the back: {x, y, rotate, scale: [sx, sy]}
        s = dict(s, x=0, y=0, scale=1, width=5)
        return '<g transform="translate(%g %g) rotate(%g) scale(%g %g)">%s</g>' % (at['x'], at['y'], at['rotate'], *at['scale'], digits(n, s))
    return digits(n, s)

def digits(n, s):
    w, h = KIT['numbers']['digitBox']; step = w + KIT['numbers']['gap']; text = str(n)
    x0 = s['x'] - s['scale'] * (len(text) * step - KIT['numbers']['gap']) / 2
    out = ''
    for style in ('fill="none" stroke="%s" stroke-width="%.1f" stroke-linejoin="round"' % (s['stroke'], s['width'] / s['scale'] * 1.6),
                  'fill="%s"' % s['fill']):
        for i, ch in enumerate(text):
            out += '<path transform="translate(%.1f %.1f) scale(%g)" d="%s" %s/>' % (
                x0 + i * step * s['scale'], s['y'] - h / 2 * s['scale'], s['scale'], KIT['digits'][ch], style)
    return out

def head_layers(look, expression, kind):
    acc = KIT['parts']['accessories']
    wear = look['accessories']
    capped = any(acc[a].get('cutsHair') for a in wear)
    P = lambda key, **k: part(KIT['paths'][key].format(set=kind, expression=expression, **{**look, **k}))
    still = 'normal' if expression == 'blink' else expression
    Q = lambda key: part(KIT['paths'][key].format(set=kind, expression=still, **look))
    face = P('cheeks') + Q('mouth') + P('eyes') + ''.join(P('accessory', accessory=a) for a in wear if acc[a]['layer'] == 'face')
    return dict(back=P('hairBack'), over=P('hairBackOver'), head=P('head') + P('hairShadow'), face=face,
                front=P('hairFrontUnderCap' if capped else 'hairFront'), brows=Q('brows'),
                top=''.join(P('accessory', accessory=a) for a in wear if acc[a]['layer'] == 'top'))

def wear(look, item):
    """the look with a helmet or the like: what it excludes comes off, high hair is tied low"""
    a = KIT['parts']['accessories'][item]
    return dict(look, accessories=[x for x in look['accessories'] if x not in a['excludes']] + [item], back=a.get('back', {}).get(look['back'], look['back']))

def finish(markup, look, team, uid):
    badge = KIT['badges']['team'].get(team)
    if badge:  # other schools wear their own badge
        markup = re.sub(r'(<g class="badge"[^>]*>).*?(?=</g>)', lambda m: m[1] + part(KIT['paths']['badge'].format(badge=badge)), markup, flags=re.S)
    c = colours(look, team)
    markup = re.sub(r'\{(\w+)\}', lambda m: c[m.group(1)], markup)
    return markup.replace('id="', 'id="%s-' % uid).replace('url(#', 'url(#%s-' % uid)

def bust(ch, expression='normal', outfit='match', arms='rest', team='home', tilt=0, uid='a'):
    """markup on the 1200 x 1600 canvas"""
    L = head_layers(ch['look'], expression, 'bust')
    px, py = KIT['bust']['tilt']['pivot']
    A = KIT['bust']['arms'].get(arms, {}); dx, dy = A.get('head', (0, 0))
    g = lambda s: '<g transform="translate(%g %g) rotate(%g %g %g)">%s</g>' % (dx, dy, tilt, px, py, s) if tilt or dy else s
    body = part(KIT['paths']['bustBody'].format(outfit=outfit, arms=arms))
    if arms == 'glove' and ch.get('throws') == 'L':  # left-handers wear the glove on the other hand
        body = '<g transform="translate(%g 0) scale(-1 1)">%s</g>' % (2 * px, body)
    if outfit not in A.get('noNumber', ()): body += number(ch.get('number'), outfit)
    prop = part(KIT['paths']['prop'].format(**A)) if 'prop' in A else ''
    b = ch.get('build')
    if b:  # grown-ups have smaller heads, children smaller bodies; the soles stay where they are
        gx, gy = KIT['bust']['anchor']['ground']; ny = KIT['bust']['anchor']['neck'][1]; up = g
        body = '<g transform="translate(%g %g) scale(%g) translate(%g %g)">%s</g>' % (gx, gy, b['body'], -gx, -gy, body)
        g = lambda s: '<g transform="translate(%g %g) scale(%g) translate(%g %g)">%s</g>' % (gx, gy - (gy - ny) * b['body'], b['head'], -gx, -ny, up(s))
    return finish(prop + g(L['back']) + body + (g(L['over']) if dy or b else L['over']) + g(L['head'] + L['face'] + L['front'] + L['brows'] + L['top']), ch['look'], team, uid)

def sd(ch, pose='stand', expression='normal', outfit='match', team='home', uid='a'):
    """markup on the 384 x 512 canvas"""
    L = head_layers(ch['look'], expression, 'sd')
    h = KIT['sd']['poses'][pose]; ax, ay = KIT['sd']['anchor']['chin']
    g = lambda s: '<g transform="translate(%g %g) rotate(%g) translate(%g %g)">%s</g>' % (h['x'], h['y'], h['rotate'], -ax, -ay, s)
    f = lambda s: '<g transform="translate(%g 0)">%s</g>' % (h['face'], s)
    if h['facing'] == 'right' and ch['look']['back'] in KIT['parts']['backOnRight']:  # the tail trails behind
        for k in ('back', 'over'): L[k] = '<g transform="translate(%g 0) scale(-1 1)">%s</g>' % (2 * ax, L[k])
    F = h.get('flatten')
    if F and ch['look']['back'] not in F['not']:  # hair lies on the floor
        for k in ('back', 'over'): L[k] = '<g transform="translate(%g %g) scale(%g %g) translate(%g %g)">%s</g>' % (ax, F['from'], *F['scale'], -ax, -F['from'], L[k])
    body = part(KIT['paths']['sdBody'].format(outfit=outfit, pose=pose)) or part(KIT['paths']['sdBody'].format(outfit='match', pose=pose))
    return finish(g(L['back']) + body + g(L['over'] + L['head'] + f(L['face']) + L['front'] + f(L['brows']) + L['top']), ch['look'], team, uid)

def behind(ch, pose='behind-bat', outfit='match', team='home', uid='a'):
    """batter or catcher seen from behind the plate, on the 384 x 512 canvas"""
    h = KIT['behind']['poses'][pose]; ax, ay = KIT['behind']['anchor']['chin']; P = KIT['paths']
    head = part(P['behindHead'].format(**h)) + part(P['behindHair'].format(**ch['look'])) + part(P['behindHelmet'].format(**h))
    body = part(P['behindBody'].format(outfit=outfit, pose=pose)) + (number(ch.get('number'), outfit, h['number']) if h['number'] else '')
    return finish(body + '<g transform="translate(%g %g) rotate(%g) translate(%g %g)">%s</g>' % (h['x'], h['y'], h['rotate'], -ax, -ay, head), ch['look'], team, uid)

def closeup(ch, pose='bat', expression='serious', outfit='match', team='home', uid='a'):
    """large figure for the duel and the cut-ins, on the 1280 x 1440 canvas"""
    h = KIT['closeup']['poses'][pose]; px, py = KIT['closeup']['neck']
    look = wear(ch['look'], h['gear']) if h['gear'] else ch['look']
    L = head_layers(look, expression, 'turn')
    g = lambda s: '<g transform="translate(%g %g) rotate(%g) scale(%g %g) translate(%g %g)">%s</g>' % (
        h['x'], h['y'], h['rotate'], -h['scale'] if h['facing'] == 'left' else h['scale'], h['scale'], -px, -py, s)
    body = part(KIT['paths']['closeupBody'].format(pose=pose, outfit=outfit)) + (number(ch.get('number'), outfit, h['number'][outfit]) if outfit in (h['number'] or {}) else '')
    head = L['head'] + L['face'] + L['front'] + L['brows'] + L['top']
    if h['hair'] == 'behind': out = body + g(part(KIT['paths']['turnHairBehind'].format(**ch['look'])) + head)
    else: out = g(L['back']) + body + g(L['over'] + head)
    out += part(KIT['paths']['closeupOver'].format(pose=pose, outfit=outfit))
    return finish(out, look, team, uid)

def mascot(ch, pose='stand', team='home', uid='a'):
    return finish(part(KIT['paths']['mascot'].format(pose=pose)), ch['look'], team, uid)

def crop(ch, name):
    """view box; the card of a child sits lower"""
    x, y, w, h = KIT['bust']['crops'][name]
    if name == 'card' and 'build' in ch: y += (KIT['bust']['anchor']['ground'][1] - KIT['bust']['anchor']['neck'][1]) * (1 - ch['build']['body'])
    return x, y, w, h

def svg(markup, box):
    return '<svg xmlns="http://www.w3.org/2000/svg" viewBox="%g %g %g %g">%s</svg>' % (*box, markup)

def write(text, out, width):
    base, ext = os.path.splitext(out)
    open(base + '.svg', 'w', encoding='utf-8').write(text)
    if ext != '.png': return
    if shutil.which('rsvg-convert'): cmd = ['rsvg-convert', '-w', str(width), base + '.svg', '-o', out]
    elif shutil.which('resvg'): cmd = ['resvg', '-w', str(width), base + '.svg', out]
    else: sys.exit('no SVG renderer found; the SVG is written')
    subprocess.check_call(cmd)

if __name__ == '__main__':
    a = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    a.add_argument('character'); a.add_argument('-o', '--out', default='character.png')
    a.add_argument('--expression', default='normal', choices=KIT['parts']['expressions'] + KIT['parts']['extraEyes'])
    a.add_argument('--outfit', choices=sorted({*KIT['parts']['outfits'], *KIT['people']['outfits']}))
    a.add_argument('--arms', choices=KIT['parts']['arms'] + ['mic', 'parcel'] + KIT['people']['mascot']['poses'])
    a.add_argument('--team', choices=list(KIT['palettes']['team']))
    a.add_argument('--crop', default='standing', choices=list(KIT['bust']['crops']))
    a.add_argument('--tilt', type=float, default=0); a.add_argument('--sd', metavar='POSE', choices=list(KIT['sd']['poses']) + list(KIT['behind']['poses']))
    a.add_argument('--wear', choices=['helmet', 'mask', 'cap'], help='put this on')
    a.add_argument('--closeup', metavar='POSE', choices=list(KIT['closeup']['poses']))
    a.add_argument('--width', type=int, default=480)
    o = a.parse_args(); ch = {**CHARACTERS, **OTHERS}[o.character]
    o.outfit = o.outfit or ch.get('outfit', 'match'); o.arms = o.arms or ('rest' if o.character in CHARACTERS else ch['look']['arms']); o.team = o.team or ch.get('team', 'home')
    if o.wear: ch = dict(ch, look=wear(ch['look'], o.wear))
    if ch.get('figure') == 'mascot': text = svg(mascot(ch, o.arms, o.team), [0, 0, *KIT['people']['mascot']['canvas']])
    elif o.closeup: text = svg(closeup(ch, o.closeup, o.expression, o.outfit, o.team), [0, 0, *KIT['closeup']['canvas']])
    elif o.sd in KIT['behind']['poses']: text = svg(behind(ch, o.sd, o.outfit, o.team), [0, 0, *KIT['behind']['canvas']])
    elif o.sd: text = svg(sd(ch, o.sd, o.expression, o.outfit, o.team), [0, 0, *KIT['sd']['canvas']])
    else: text = svg(bust(ch, o.expression, o.outfit, o.arms, o.team, o.tilt), crop(ch, o.crop))
    write(text, o.out, o.width)
