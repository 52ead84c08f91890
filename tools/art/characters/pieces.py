"""What all figures are put together from: shaded pieces, limbs, the school's mark."""
from shapely.ops import linemerge
from geo import *
from badges import badge

LW = 3.6


def cel(g, dx, dy, clip=None, r=1.2):
    s = g.difference(mv(g, dx, dy)).intersection(g.buffer(-1))
    if clip is not None:
        s = s.intersection(clip)
    return s.buffer(-r).buffer(r)


def shaded(a, g, S, shade):
    """the shade on something, and round it softer ones"""
    if g.area > 2500 and not a.small:
        if g.area > 20000:
            a.fill(S.buffer(17).intersection(g.buffer(-1)).buffer(-4).buffer(4), shade, 0.26)
        a.fill(S.buffer(7).intersection(g.buffer(-1)).buffer(-2).buffer(2), shade, 0.36)
    a.fill(S, shade)


def chin_shade(a, shirt, at, shade):
    """the head keeps the light from her collar"""
    stops = ''.join('<stop offset="%g" stop-color="%s" stop-opacity="%g"/>' % (offset, shade, strength) for offset, strength in ((0.3, 0.9), (0.62, 0.5), (1, 0)))

    def light(place):
        (x, y), (aside, _) = place.point(*at), place.point(at[0] + 104, at[1])
        return '<radialGradient id="collar" gradientUnits="userSpaceOnUse" cx="%.1f" cy="%.1f" r="%.1f">%s</radialGradient>' % (x, y, abs(aside - x), stops)

    a.defs.append(light)
    a.fill(shirt, 'url(#collar)')


def piece(a, g, fill, shade, line='{line}', sh=(-9, -5), extra=None, w=LW, clip=None):
    a.fill(g, fill)
    S = cel(g, *sh, clip=clip)
    if extra is not None:
        S = U(S, extra).intersection(g)
    shaded(a, g, S, shade)
    a.line(g, pen(line, fill), w)


def seg(p, q, widths, bend=0):
    p = np.array(p, float)
    q = np.array(q, float)
    m = (p + q) / 2
    d = q - p
    n = np.array([-d[1], d[0]]) / np.linalg.norm(d)
    return ribbon(curve([tuple(p), tuple(m + n * bend), tuple(q)]), widths)


def sub(p, q, t):
    return (p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t)


def soft(g, r=14):
    return g.buffer(r).buffer(-r)


def sloping(P, x, y):
    """shoulders fall off from the neck, and what hangs from them is close to her"""
    out = np.clip((np.abs(x) - 40) / 76, 0, 1) * np.interp(y, (290, 480), (1, 0))
    P[:, 0] -= np.sign(x) * 11 * out
    P[:, 1] += 13 * out
    return P


def edges(a, L, color, w):
    if L.is_empty:
        return
    if L.geom_type != 'LineString':
        gs = [g for g in L.geoms if g.geom_type == 'LineString']
        L = linemerge(gs) if len(gs) > 1 else gs[0]
    for g in [L] if L.geom_type == 'LineString' else L.geoms:
        if g.length > 3:
            a.line(list(g.coords), color, w)


def bent(a, up, fo, e, fill, shade, line='{line}', sh=(-14, -5), w=LW, r=30, seam=Point()):
    """upper and lower part of a limb drawn as one piece with a clean fold at the joint; seam: where it belongs to what is behind it"""
    whole, line = U(up, fo), pen(line, fill)
    a.fill(whole, fill)
    shaded(a, whole, U(cel(up, *sh).difference(fo).difference(seam), cel(fo, *sh)), shade)
    edges(a, whole.boundary.difference(seam), line, w)
    edges(a, whole.boundary.intersection(seam), shade, w)
    edges(a, fo.boundary.intersection(up.buffer(-1)).difference(Point(e).buffer(r)), line, w)


def hand(a, T, g, sh=(-6, -3), r=1.2, wrist=(0, 0)):
    """g as T lays it, in one piece with the arm that ends at its wrist"""
    p = T(Point(wrist))
    shade = T(cel(g, *sh, r=r))
    near = min(a.wrists, key=lambda w: w[0].distance(p), default=None)
    if near is None or near[0].distance(p) > 44:
        a.both(T(g), '{skin}', '{skinLine}', LW)
        a.fill(shade, '{skinShade}')
        return
    _, bare, cuff = near
    whole = U(T(g), bare)
    whole = U(whole, soft(whole, 9).intersection(p.buffer(34)))  # fingers stay apart
    a.fill(whole, '{skin}')
    a.fill(U(shade, cel(bare, -6, -3)).difference(cuff.buffer(6)), '{skinShade}')
    edges(a, whole.boundary.difference(cuff), '{skinLine}', LW)


def emblem(a, x, y, s=1, ang=0):
    """the school's mark"""
    a.raw(Badge(badge('clover'), x, y, s, ang))
