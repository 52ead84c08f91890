"""Synthesised effects. Every sound is a function that returns samples; TABLE lists cue, purpose key, use, class and function."""
import numpy as np
from scipy import signal
import render
from render import SR

R = np.random.default_rng(7)
T = lambda s: np.arange(int(s * SR)) / SR
N = lambda name: 440 * 2 ** (('C C# D Eb E F F# G Ab A Bb B'.split().index(name[:-1]) + 12 * int(name[-1]) - 57) / 12)


def mono(secs): return np.zeros(int(secs * SR))

def put(x, y, at=0.0, g=1.0):
    i = int(at * SR); n = min(len(y), len(x) - i)
    if n > 0: x[i:i + n] += y[:n] * g
    return x

def noise(s): return R.standard_normal(int(s * SR))

def band(x, lo, hi, order=2):
    return signal.sosfilt(signal.butter(order, [lo, min(hi, 20000)], 'band', fs=SR, output='sos'), x)

def low(x, fc, order=2): return signal.sosfilt(signal.butter(order, fc, 'low', fs=SR, output='sos'), x)

def dec(s, d, a=.001):
    """quick attack, exponential decay: 60 dB in d seconds"""
    t = T(s); return np.minimum(1, t / a) * np.exp(-6.9 * t / d)

def hump(s, peak=.5, p=2.0):
    """rises and falls smoothly, loudest at peak (0..1)"""
    u = np.linspace(0, 1, int(s * SR)); v = np.where(u < peak, u / peak, (1 - u) / (1 - peak))
    return np.sin(v * np.pi / 2) ** p

def glide(f0, f1, s, curve=1.0):
    u = np.linspace(0, 1, int(s * SR)) ** curve
    return np.sin(2 * np.pi * np.cumsum(f0 * (f1 / f0) ** u) / SR)

def sweep(s, f0, f1, q=2.0, mid=None):
    """noise through a moving band (state-variable filter)"""
    x = noise(s); n = len(x); u = np.linspace(0, 1, n)
    f = f0 * (f1 / f0) ** u if mid is None else np.exp(np.interp(u, [0, .5, 1], np.log([f0, mid, f1])))
    k = 2 * np.sin(np.pi * np.minimum(f, 9000) / SR); lo = b = 0.0; out = np.empty(n)
    for i in range(n):
        h = x[i] - lo - b / q; b += k[i] * h; lo += k[i] * b; out[i] = b
    return out

def mallet(f, s=.5, d=.35, hard=.5, kind='wood'):
    """the house sound: a soft marimba-like bar, or glass for brighter cues"""
    t = T(s); parts = {'wood': [(1, 1, 1), (3.93, .28 * hard, .28), (9.2, .1 * hard, .12)],
                       'glass': [(1, 1, 1), (2.0, .22, .8), (3.01, .18 * hard, .6), (5.43, .1 * hard, .35)],
                       'bell': [(1, 1, 1), (2.0, .5, .8), (2.76, .3 * hard, .6), (5.4, .2 * hard, .35), (8.93, .08 * hard, .2)]}[kind]
    y = sum(a * np.sin(2 * np.pi * f * r * t) * np.exp(-6.9 * t / (d * k)) for r, a, k in parts if f * r < 16000)
    return y * np.minimum(1, t / .0015)

def tune(notes, gap, s=.5, d=.4, hard=.5, kind='wood', last=None, gains=None):
    x = mono(gap * (len(notes) - 1) + (last or s))
    for i, f in enumerate(notes):
        end = i == len(notes) - 1
        put(x, mallet(N(f), last if end and last else s, (last or s) * .9 if end and last else d, hard, kind), i * gap, gains[i] if gains else 1)
    return x

def click(f=2500, s=.02): return band(noise(s), f * .6, f * 1.6) * dec(s, s * .8, .0003)

def air(x, amount=.18, secs=.5, pre=.0):
    """room around a sound; returns stereo with a tail"""
    x = np.atleast_2d(x); x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    n = x.shape[1] + int(secs * SR); ir = render.room(int((secs + .05) * SR), secs, 9)
    wet = np.stack([signal.fftconvolve(x[c], ir[c])[:n] for c in (0, 1)])
    return np.pad(x, ((0, 0), (0, n - x.shape[1]))) + wet * amount

def circ_air(x, amount=.4, secs=1.2):
    """the same for loops: the tail wraps round"""
    x = np.atleast_2d(x); x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    n = x.shape[1]; ir = render.room(max(n, int((secs + .05) * SR)), secs, 11)
    f = np.zeros((2, n))
    for k in range(0, ir.shape[1], n): f[:, :min(n, ir.shape[1] - k)] += ir[:, k:k + n]
    return x + amount * np.fft.irfft(np.fft.rfft(x) * np.fft.rfft(f), n)

# interface -----------------------------------------------------------------
def confirm(): return air(put(tune(['G5', 'D6'], .065, .3, .25, .6, 'glass', .45), click(3000), 0, .25), .12, .4)
def locked(): return mallet(210, .12, .09, .8) + put(mono(.12), click(900), 0, .5)
def cancel(): return air(tune(['D5', 'G4'], .06, .22, .18, .5, 'wood', .28), .1, .3)
def error(): 
    x = mono(.42)
    for i in (0, .14): put(x, (mallet(N('Eb4'), .2, .2, .5) + .8 * mallet(N('D4'), .2, .2, .5)) * .9, i)
    return air(x, .08, .25)
def press(): return air(mallet(N('G5'), .14, .1, .6) + put(mono(.14), click(2600), 0, .35), .06, .2)
def bad(): return air(tune(['E4', 'Eb4', 'D4', 'C#4'], .11, .3, .25, .6, 'wood', .5), .2, .5)
def detail(): return air(put(tune(['C6', 'E6'], .04, .12, .1, .4, 'glass', .2), sweep(.12, 1200, 3000) * hump(.12), 0, .05), .1, .3)
def skill(): return air(tune(['C5', 'E5', 'G5', 'C6'], .07, .35, .3, .6, 'glass', .8), .22, .7)
def skill_rare():
    x = tune(['C5', 'G5', 'D6', 'E6', 'G6'], .075, .5, .45, .7, 'bell', 1.3)
    for i in range(14): put(x, mallet(N('C7') * 2 ** (R.choice([0, 2, 4, 7, 9]) / 12), .3, .25, .3, 'glass'), .35 + i * .06, .12 * (1 - i / 16))
    return air(x, .3, .9)
def reveal(level):
    runs = [['G4', 'C5', 'E5'], ['G4', 'C5', 'E5', 'G5', 'C6'], ['G4', 'C5', 'D5', 'G5', 'C6', 'E6', 'G6']][level]
    gap = .08; pre = [0, .25, .55][level]; x = mono(pre + gap * len(runs) + [.7, 1.2, 1.8][level])
    if pre: put(x, sweep(pre + .1, 300, 5000, 2) * np.linspace(0, 1, int((pre + .1) * SR)) ** 2, 0, .12)
    for i, f in enumerate(runs): put(x, mallet(N(f), .8, .7, .6, 'bell'), pre + i * gap, .8)
    top = pre + gap * len(runs)
    for f in (['C5', 'G5'], ['C5', 'E5', 'G5', 'D6'], ['C4', 'G4', 'E5', 'G5', 'D6', 'G6'])[level]:
        put(x, mallet(N(f), [.6, 1.1, 1.7][level], [.6, 1.1, 1.7][level], .6, 'bell'), top, .6)
    for i in range([0, 10, 26][level]): put(x, mallet(N('C7') * 2 ** (R.choice([0, 2, 4, 7, 9]) / 12), .25, .2, .3, 'glass'), top + i * .05, .14 * (1 - i / 30))
    if level == 2: put(x, low(noise(.5), 160) * dec(.5, .5), top, 1.2)
    return air(x, .3, [.5, .8, 1.0][level])
def gain_points(): return air(put(tune(['C5', 'D5', 'G5'], .06, .3, .25, .7, 'wood', .5), mallet(N('C6'), .5, .4, .4, 'glass'), .18, .5), .15, .4)
def gates(): 
    x = tune(['G4', 'C5', 'D5', 'G5'], .13, .7, .6, .5, 'bell', 1.3); put(x, low(noise(.6), 200) * hump(.6, .2), 0, .8); return air(x, .35, 1.0)
def score_up(): return air(tune(['E5', 'A5', 'B5'], .05, .3, .25, .6, 'glass', .5), .15, .4)
def count_up():
    x = mono(2.3); f = 520
    for i in range(20): put(x, mallet(f * 2 ** (i / 16), .09, .07, .6), .07 * i, .45 + .02 * i)
    put(x, mallet(N('G5') * 2, .9, .8, .5, 'bell'), 1.42); put(x, mallet(N('C6'), .9, .8, .5, 'bell'), 1.42, .8)
    return air(x, .15, .5)
def gauge():
    """one second, repeats without a seam: whole numbers of cycles"""
    t = T(1.0); x = sum(a * np.sin(2 * np.pi * f * t + 1.6 * np.sin(2 * np.pi * 8 * t)) for f, a in ((523, .5), (784, .4), (1047, .25), (1568, .1)))
    return circ_air(x * (.62 + .38 * np.sin(2 * np.pi * 8 * t - 1.2)), .15, .4)
def shine():
    x = mono(1.4); put(x, sweep(.7, 900, 6000, 2) * hump(.7, .6), 0, .08)
    for i, f in enumerate(['G5', 'A5', 'D6', 'E6', 'G6', 'B6']): put(x, mallet(N(f), .7, .6, .4, 'glass'), .08 + i * .055, .5)
    return air(x, .35, .9)
def snap(): return air(mallet(N('C5'), .2, .14, 1) + put(mono(.2), click(1800, .03), 0, .9) + put(mono(.2), mallet(N('G5'), .15, .12, .5), .05, .4), .1, .25)
def feed(): return air(tune(['D5', 'A5', 'G5'], .09, .4, .35, .4, 'glass', .7), .25, .7)
def tick(f='D6', s=.06): return mallet(N(f), s, s * .7, .7) * .9 + put(mono(s), click(3500, .01), 0, .4)
def hop():
    x = mono(.34); put(x, glide(420, 760, .11) * dec(.11, .12, .004), 0, .6); put(x, mallet(N('G4'), .2, .15, 1), .13); put(x, click(1500, .02), .13, .4); return air(x, .08, .25)
def goal_jump():
    x = mono(1.3); put(x, glide(300, 900, .22) * hump(.22, .4), 0, .45)
    for i, f in enumerate(['C5', 'D5', 'G5', 'E6']): put(x, mallet(N(f), .8, .7, .5, 'bell'), .22 + .08 * i, .7)
    return air(x, .25, .7)
def tab(): return air(mallet(N('E5'), .1, .08, .5) + put(mono(.1), mallet(N('B5'), .08, .06, .4), .02, .5), .05, .2)
def panel(up=True):
    a, b = (500, 2600) if up else (2600, 500)
    x = sweep(.2, a, b, 1.6) * hump(.2, .4) * .12
    return air(put(np.pad(x, (0, 4000)), tune(['C5', 'G5'] if up else ['G5', 'C5'], .05, .14, .12, .4, 'wood', .18), .03, .6), .08, .3)
def toggle(on): return air(tune(['C5', 'E5'] if on else ['E5', 'C5'], .035, .09, .07, .7, 'wood', .12), .04, .2)
def coin():
    t = T(.5); x = sum(a * np.sin(2 * np.pi * f * t) * np.exp(-t / d) for f, a, d in ((2637, .6, .09), (3951, .5, .13), (5274, .2, .06), (7902, .12, .05)))
    y = mono(.6); put(y, x * np.minimum(1, t / .001), 0, .6); put(y, x * np.minimum(1, t / .001), .075); return air(y, .12, .4)
def level_up():
    x = mono(2.0); seq = ['C5', 'D5', 'G4', 'E5', 'G5']; at = [0, .09, .18, .36, .54]      # the diamond motif
    for f, a in zip(seq, at): put(x, mallet(N(f), .7, .6, .6, 'bell'), a, .8); put(x, mallet(N(f) * 2, .4, .3, .4, 'glass'), a, .3)
    for f in ('C5', 'E5', 'C6'): put(x, mallet(N(f), 1.2, 1.1, .5, 'bell'), .72, .6)
    return air(x, .28, .8)
def card(s=.13, f0=1800, f1=5200): 
    x = band(sweep(s, f0, f1, 1.2), 700, 9000) * hump(s, .25, 1.5); return air(put(np.pad(x * .5, (0, 1800)), click(2200, .015) * .9, s * .7), .05, .2)
def card_flip(): 
    x = mono(.3); put(x, band(sweep(.09, 1200, 4000, 1.2), 600, 8000) * hump(.09, .5), 0, .5); put(x, click(1700, .025), .1, 1.1); put(x, mallet(N('D6'), .18, .14, .4, 'glass'), .1, .3); return air(x, .08, .3)
def card_place(): return air(put(mono(.16), click(900, .05), 0, 1.2) + put(mono(.16), np.sin(2 * np.pi * 140 * T(.1)) * dec(.1, .08), 0, .8), .06, .2)
def stamp(): return air(put(put(mono(.3), low(noise(.12), 700) * dec(.12, .1), 0, 1), np.sin(2 * np.pi * 95 * T(.2)) * dec(.2, .16), 0, 1.2), .1, .3)
def star(): return air(tune(['G5', 'E6'], .07, .5, .4, .5, 'bell', .9), .25, .6)
def gift():
    x = mono(1.5); put(x, card(.2)[0], 0, .7)
    for i, f in enumerate(['D5', 'G5', 'A5', 'D6']): put(x, mallet(N(f), .8, .7, .5, 'bell'), .2 + .07 * i, .8)
    return air(x, .25, .7)
def type_tick(): return put(mono(.06), mallet(1400, .06, .05, .3)) * .7
def page(): return air(band(sweep(.24, 900, 3800, 1), 500, 9000) * hump(.24, .35, 1.4), .05, .2)
def curtain(inn=True): 
    x = sweep(.6, *((250, 1800) if inn else (1800, 250)), 1.3) * hump(.6, .6 if inn else .3); return air(x, .15, .4)
def notice(): return air(tune(['E5', 'D5', 'A5', 'G5'], .12, .6, .55, .4, 'glass', 1.0), .3, .8)       # the bench motif

# field ----------------------------------------------------------------------
def bat(power):
    """metal bat: 0 bunt, 1 weak, 2 solid, 3 home run"""
    s = [.2, .35, .8, 1.3][power]; t = T(s); x = np.zeros(len(t))
    for f, a, d in ((1730, .35, .09), (2890, .5, .15), (4160, .32, .11), (5730, .22, .08), (7450, .12, .05)):
        x += a * [.14, .3, .75, .85][power] * np.sin(2 * np.pi * f * t + a * 9) * np.exp(-t / (d * [.3, .5, 1.0, 1.5][power]))
    x += band(noise(s), [450, 500, 800, 800][power], [2200, 3200, 7000, 9000][power]) * np.exp(-t / [.007, .007, .008, .010][power]) * [1.3, 1.4, 1.7, 2.0][power]
    x += np.sin(2 * np.pi * np.cumsum(170 + 260 * np.exp(-t / .008)) / SR) * np.exp(-t / [.012, .014, .018, .026][power]) * [.5, .55, .6, .8][power]
    x *= np.minimum(1, t / .0004)
    if power == 3:
        y = mono(1.9); put(y, x); put(y, low(x, 2500), .21, .16); put(y, low(x, 1500), .43, .07); x = y
    return air(x, [.08, .12, .2, .3][power], [.25, .4, .8, 1.1][power])
def foul(): return air(put(bat(1)[0] * .7, mallet(3300, .15, .1, .6, 'bell'), .004, .3), .1, .3)
def glove(hard=1.0):
    t = T(.28); x = band(noise(.28), 380, 1500) * np.exp(-t / .016) * 2.2 + band(noise(.28), 1500, 6000) * np.exp(-t / .005) * 1.4 * hard
    x += np.sin(2 * np.pi * np.cumsum(130 + 240 * np.exp(-t / .01)) / SR) * np.exp(-t / .018) * .8
    return air(x * np.minimum(1, t / .0006), .12 * hard, .45)
def whoosh(s=.35, a=350, m=2200, b=600, q=2.0): return air(sweep(s, a, b, q, m) * hump(s, .55, 2.2), .05, .25)
def throw(): return whoosh(.22, 500, 1700, 800)
def bounce():
    x = mono(.3); t = T(.15); put(x, np.sin(2 * np.pi * np.cumsum(90 + 80 * np.exp(-t / .01)) / SR) * dec(.15, .14), 0, 1); put(x, band(noise(.08), 400, 2500) * dec(.08, .06), 0, .5); return air(x, .08, .25)
def fence():
    x = mono(.9)
    for f, a, d in ((92, 1, .25), (171, .7, .2), (263, .5, .15), (612, .25, .2), (1130, .15, .25)): put(x, np.sin(2 * np.pi * f * T(.8)) * dec(.8, d * 2.5), 0, a)
    put(x, band(noise(.2), 300, 3000) * dec(.2, .1), 0, .8); return air(x, .2, .6)
def steps():
    x = mono(1.0)
    for i in range(6): put(x, (band(noise(.09), 250 + 60 * (i % 2), 1900) * dec(.09, .07, .004)) + .5 * np.sin(2 * np.pi * 85 * T(.09)) * dec(.09, .06), i * .155, .8 + .2 * (i % 2))
    return air(x, .04, .2)
def slide():
    s = .65; x = band(noise(s), 500, 5500) * hump(s, .2, 1.3); x *= 1 + .35 * low(noise(s), 40) / .05 * .05; put(x, low(noise(.12), 300) * dec(.12, .1), .03, 2.5); return air(x, .08, .3)
def fumble():
    x = mono(.75)
    for a, g in ((0, 1), (.16, .6), (.29, .4)): put(x, bounce()[0], a, g)
    put(x, glide(520, 260, .3) * hump(.3, .2), .3, .3); return air(x, .08, .3)
def whistle():
    t = T(.75); f = 2350 + 60 * np.sin(2 * np.pi * 31 * t); x = np.sin(2 * np.pi * np.cumsum(f) / SR) * (.72 + .28 * np.sin(2 * np.pi * 31 * t)) + band(noise(.75), 1900, 3200) * .12
    e = np.interp(t, [0, .02, .12, .14, .17, .68, .75], [0, 1, 1, .15, 1, .9, 0]); return air(x * e * .7, .18, .5)
def siren():
    s = 2.4; t = T(s); f = np.interp(t, [0, .9, 1.6, 2.4], [180, 415, 415, 310]); ph = np.cumsum(f) / SR
    x = sum(np.sin(2 * np.pi * k * ph) / k ** 1.4 for k in range(1, 9)); return air(low(x, 2200) * np.interp(t, [0, .4, 1.7, 2.4], [0, 1, 1, 0]), .5, .6)
def bell():
    x = mono(3.0)                                                             # the bench motif, as a school would ring it
    for f, a in zip(['E5', 'D5', 'A4', 'G4'], (0, .5, 1.0, 1.5)): put(x, mallet(N(f), 1.5, 1.4, .5, 'bell') * dec(1.5, 3, .01), a)
    return air(x, .5, 1.2)[:, :int(3.4 * SR)]

# umpire calls as short instrument stabs
def stab(groups, inst='brass', length=.14, hold=.4, legato=False):
    """groups: list of (time, notes) for one instrument of the SoundFont, its attack sharpened by the house mallet"""
    import random
    end = lambda i: hold if i == len(groups) - 1 else (groups[i + 1][0] - groups[i][0]) * .88 if legato else length
    ev = [(t * 2, end(i) * 2, p, 118) for i, (t, ps) in enumerate(groups) for p in ps]
    secs = groups[-1][0] + hold + .3
    x = render.synth(render.midi(ev, inst, 120, .5, (secs + .4) * 2, random.Random(3), True))
    i = int((.25 + {'brass': .045, 'horn': .04}.get(inst, .008)) * SR); x = x[:, i:i + int(secs * SR)].astype(float); x[:, :130] *= np.linspace(0, 1, 130)
    m = mono(secs)
    for t, ps in groups:
        for p in ps: put(m, mallet(440 * 2 ** ((p - 69) / 12), .25, .2, .8), t)
    return air(x + m * .22 * np.abs(x).max() / np.abs(m).max() * 2, .12, .4)
def drum(hits, inst='orchkit', secs=1.0):
    import random
    x = render.synth(render.midi([(t * 2, .3, n, v) for t, n, v in hits], inst, 120, .5, secs * 2 + 1, random.Random(3), True))
    i = int(.245 * SR); return x[:, i:i + int(secs * SR)].astype(float)
def mix(*xs):
    n = max(x.shape[1] for x in xs); return sum(np.pad(x, ((0, 0), (0, n - x.shape[1]))) for x in xs)

# crowd ----------------------------------------------------------------------
VOWEL = dict(a=(780, 1250, 2700), i=(300, 2250, 3000), u=(350, 1200, 2350), e=(480, 1900, 2600), o=(480, 850, 2600))
def person(s, f0, f1, vowel, tract=1.0, breath=.1):
    n = int(s * SR); u = np.linspace(0, 1, n); f = f0 * (f1 / f0) ** u * (1 + .012 * np.sin(2 * np.pi * R.uniform(4, 6.5) * u * s + R.uniform(0, 6)))
    src = 2 * ((np.cumsum(f) / SR + R.random()) % 1) - 1; src = low(src, 3500, 1) + breath * noise(s)[:n]
    y = np.zeros(n)
    for F, g, bw in zip(VOWEL[vowel], (1, .6, .25), (90, 120, 180)):
        r = np.exp(-np.pi * bw / SR); w = 2 * np.pi * F * tract / SR
        y += g * signal.lfilter([(1 - r) * 2 * np.sin(w)], [1, -2 * r * np.cos(w), r * r], src)
    return y
def crowd_put(buf, y, at, g):
    n = buf.shape[1]; p = R.uniform(.1, .9); i = (int(at * SR) + np.arange(len(y))) % n
    buf[0, i] += y * g * np.cos(p * np.pi / 2); buf[1, i] += y * g * np.sin(p * np.pi / 2)
def murmur(s=8.0, people=46):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        f = R.choice([R.uniform(105, 150), R.uniform(190, 270)]); tr = 1.0 if f < 160 else 1.16; t = R.uniform(0, s); g = R.uniform(.25, 1); end = t + s * R.uniform(.5, .95)
        while t < end:
            d = R.uniform(.1, .26); k = f * R.uniform(.88, 1.18); y = person(d, k, k * R.uniform(.9, 1.05), R.choice(list('aiueo')), tr) * hump(d, .35, 1)
            crowd_put(b, y, t, g); t += d * R.uniform(.85, 1.3) + (R.uniform(.2, .7) if R.random() < .15 else 0)
    return circ_air(signal.sosfilt(signal.butter(1, 2200, 'low', fs=SR, output='sos'), np.tile(b, 2))[:, b.shape[1]:], .8, 1.3)
def cheer(s=2.8, people=70, up=1.0, vowels='aaoe', f=(230, 520), fall=False):
    b = np.zeros((2, int((s + .4) * SR)))
    for _ in range(people):
        d = s * R.uniform(.5, .95); a = R.uniform(0, .28) if up else R.uniform(0, .1); d = min(d, s - a); k = R.uniform(*f)
        y = person(d, k * (1.15 if fall else .85), k * (.7 if fall else R.uniform(1, 1.12)), R.choice(list(vowels)), R.uniform(1, 1.2), .2) * np.interp(np.linspace(0, 1, int(d * SR)), [0, .12, .5, 1], [0, 1, .8, 0])
        crowd_put(b, y, a, R.uniform(.3, 1))
    h = band(noise(s), 900, 5200) * np.interp(T(s), [0, .3, s * .5, s], [0, 1, .6, 0]); b[:, :len(h)] += h * .25 * np.std(b) / np.std(h)
    return air(b, .5, 1.1)
def cheer_loop(s=6.0, people=90):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        t = R.uniform(0, s); end = t + s * .92
        while t < end:
            d = R.uniform(.5, 1.5); k = R.uniform(220, 520)
            crowd_put(b, person(d, k * .9, k * R.uniform(.95, 1.15), R.choice(list('aaoe')), R.uniform(1, 1.2), .2) * hump(d, .25, 1), t, R.uniform(.3, 1)); t += d * R.uniform(.9, 1.3)
    return circ_air(b, .6, 1.2)
def one_clap(k=None):
    f = k or R.uniform(900, 1700); s = .06; x = mono(s)
    for i in range(3): put(x, band(noise(.02), f * .6, f * 2.2) * dec(.02, .012, .0005), i * R.uniform(.002, .005), R.uniform(.5, 1))
    return x + band(noise(s), f * .5, f * 2.5) * dec(s, .045) * .5
def applause(s=6.0, people=46, loop=True, secs=None):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        p = R.uniform(.17, .27); k = R.uniform(850, 1800); g = R.uniform(.15, 1); t = R.uniform(0, p)
        m = int(round(s / p)); p = s / m
        for i in range(m): crowd_put(b, one_clap(k), t + i * p + R.normal(0, .008), g * R.uniform(.7, 1))
    return circ_air(b, .35, .9)
def rhythm(s=3.2, people=34):
    """three-three-seven clapping: 4 bars of 0.8 s"""
    b = np.zeros((2, int(s * SR))); q = .2; pat = [0, 1, 2, 4, 5, 6, 8, 9, 10, 11, 12, 13, 14]
    for _ in range(people):
        k = R.uniform(850, 1800); off = R.normal(0, .012); g = R.uniform(.3, 1)
        for i in pat: crowd_put(b, one_clap(k), i * q + off + R.normal(0, .006) + .03, g)
    return circ_air(b, .3, .8)
def cicadas(s=8.0):
    b = np.zeros((2, int(s * SR))); t = T(s)
    for _ in range(5):
        f = R.uniform(3300, 6200); m = round(R.uniform(60, 110) * s) / s; w = round(R.uniform(.12, .5) * s) / s; ph = R.uniform(0, 6)
        x = band(np.tile(noise(s), 2), f * .94, f * 1.06)[len(t):] * (.6 + .4 * np.sin(2 * np.pi * m * t)) * (.5 + .5 * np.sin(2 * np.pi * w * t + ph)) ** 1.5; crowd_put(b, x, 0, R.uniform(.2, 1))
    return circ_air(b, .3, 1.0)
def rain(s=6.0):
    n = int(s * SR); b = np.stack([band(np.tile(noise(s), 2), 700, 7000, 1)[n:] for _ in (0, 1)]) * .25
    for _ in range(900): f = R.uniform(900, 4200); d = R.uniform(.008, .03); crowd_put(b, np.sin(2 * np.pi * f * T(d)) * dec(d, d), R.uniform(0, s), R.uniform(.02, .3))
    return circ_air(b, .2, .6)

# cue, key, use, class, function   (class sets the level; 'loop' repeats without a seam)
TABLE = [
 ('se_001', 'submit', 'confirm: yellow main buttons, "yes"', 'ui', confirm),
 ('se_002', 'locked', 'a place that is not open yet; card execution (started several times at once)', 'soft', locked),
 ('se_004', 'cancel', 'cancel, close, back', 'ui', cancel),
 ('se_005', 'warning', 'error and refusal dialogs', 'ui', error),
 ('se_006', 'button', 'ordinary button, toggle, row, text field', 'ui', press),
 ('se_012', 'skill_bad', 'a bad skill is gained', 'game', bad),
 ('se_014', 'detail', 'description panel opens, value picker moves', 'ui', detail),
 ('se_016', 'skill_gain', 'a skill is gained', 'game', skill),
 ('se_018', 'skill_rare', 'a rare skill is gained', 'game', skill_rare),
 ('se_022', 'reveal_r', 'card revealed: normal rarity', 'game', lambda: reveal(0)),
 ('se_023', 'reveal_sr', 'card revealed: high rarity', 'game', lambda: reveal(1)),
 ('se_024', 'reveal_ssr', 'card revealed: highest rarity', 'game', lambda: reveal(2)),
 ('se_027', 'training_score', 'training scores change', 'game', gain_points),
 ('se_028', 'tournament_gate', 'entering the tournament', 'game', gates),
 ('se_030', 'team_score_up', 'team score rises', 'ui', score_up),
 ('se_036', 'level_count', 'level counter runs up', 'game', count_up),
 ('se_042', 'minigame_homerun', 'batting centre: home run', 'hit', lambda: mix(bat(3), np.pad(level_up(), ((0, 0), (int(.35 * SR), 0))) * .5)),
 ('se_043', 'minigame_swing', 'batting centre: swing', 'game', lambda: whoosh(.26, 400, 2600, 700)),
 ('se_097', 'gauge_loop', 'gauges fill (repeats until stopped)', 'loop', gauge),
 ('se_101', 'album_open', 'pair album opens', 'game', shine),
 ('se_158', 'emblem_set', 'emblem placed on the board', 'ui', snap),
 ('se_174', 'feed_ready', 'news feed has loaded', 'ui', feed),
 ('se_180', 'minigame_pitch', 'batting centre: ball leaves the machine', 'game', lambda: mix(whoosh(.4, 300, 1500, 900), air(put(mono(.2), stamp()[0], 0, .5), .1, .2))),
 ('se_181', 'minigame_contact', 'batting centre: bat meets ball', 'hit', lambda: bat(2)),
 ('se_205', 'scroll_step', 'centred item changes while scrolling', 'soft', lambda: tick('D6')),
 ('se_214', 'page_step', 'side bar page changes', 'soft', lambda: tick('B5', .08)),
 ('se_258', 'pin_move', 'map pin moves one square', 'game', hop),
 ('se_259', 'goal_square', 'goal square jumps up', 'game', goal_jump),
 ('se_301', 'tab', 'switching tabs', 'ui', tab), ('se_302', 'open', 'panel or dialog opens', 'ui', panel), ('se_303', 'close', 'panel closes', 'ui', lambda: panel(False)),
 ('se_304', 'toggle_on', 'switch on', 'ui', lambda: toggle(True)), ('se_305', 'toggle_off', 'switch off', 'ui', lambda: toggle(False)),
 ('se_306', 'coin', 'coins, purchase done', 'game', coin), ('se_307', 'level_up', 'level-up, growth', 'game', level_up),
 ('se_308', 'card_deal', 'a card is dealt', 'game', card), ('se_309', 'card_flip', 'a card turns over', 'game', card_flip), ('se_310', 'card_place', 'a card is laid down', 'game', card_place),
 ('se_311', 'stamp', 'stamp, tick on a list, login bonus', 'game', stamp), ('se_312', 'star', 'star or mission earned', 'game', star), ('se_313', 'gift', 'present opened', 'game', gift),
 ('se_314', 'text_tick', 'text appears letter by letter', 'soft', type_tick), ('se_315', 'page', 'page or album leaf turns', 'game', page),
 ('se_316', 'curtain_in', 'screen curtain closes', 'amb', curtain), ('se_317', 'curtain_out', 'screen curtain opens', 'amb', lambda: curtain(False)), ('se_318', 'notice', 'notice, message arrives', 'ui', notice),
 ('se_321', 'bat_bunt', 'bunt', 'hit', lambda: bat(0)), ('se_322', 'bat_out', 'weak contact, easy out', 'hit', lambda: bat(1)), ('se_323', 'bat_hit', 'solid hit', 'hit', lambda: bat(2)), ('se_324', 'bat_homerun', 'home run contact', 'hit', lambda: bat(3)),
 ('se_325', 'foul_tip', 'foul ball', 'hit', foul), ('se_326', 'swing', 'swing and miss', 'game', lambda: whoosh(.3, 350, 2400, 600)), ('se_327', 'pitch', 'pitch', 'game', lambda: whoosh(.42, 300, 1600, 900)), ('se_328', 'pitch_fast', 'fast ball', 'game', lambda: whoosh(.28, 500, 3400, 1400, 2.6)),
 ('se_329', 'catch', 'ball in the glove', 'hit', lambda: glove(.6)), ('se_330', 'catch_strikeout', "ball in the catcher's mitt", 'hit', lambda: glove(1.3)), ('se_331', 'bounce', 'ball bounces', 'game', bounce), ('se_332', 'fence', 'ball hits the fence', 'game', fence),
 ('se_333', 'throw', 'throw', 'game', throw), ('se_334', 'run', 'running steps', 'game', steps), ('se_335', 'sliding', 'slide into base', 'game', slide), ('se_336', 'error', 'fielding error', 'game', fumble),
 ('se_341', 'call_strike', 'strike: one bright stab', 'call', lambda: stab([(0, (67, 72, 76))], hold=.22)), ('se_342', 'call_ball', 'ball: soft low note', 'call', lambda: stab([(0, (60, 64))], 'horn', hold=.25)),
 ('se_343', 'call_out', 'out: two falling stabs', 'call', lambda: stab([(0, (67, 71, 74)), (.16, (60, 64, 67))], hold=.3)), ('se_344', 'call_safe', 'safe: two rising stabs', 'call', lambda: stab([(0, (60, 64, 67)), (.14, (67, 72, 76))], hold=.4)),
 ('se_345', 'call_foul', 'foul: muted trumpet pair', 'call', lambda: stab([(0, (68, 72)), (.13, (67, 71))], 'mutetpt', hold=.25)), ('se_346', 'call_strikeout', 'strike-out: three stabs', 'call', lambda: stab([(0, (67, 72)), (.13, (67, 72)), (.26, (69, 72, 77))], hold=.5)),
 ('se_347', 'play_ball', 'play ball', 'call', lambda: mix(stab([(0, (60, 67)), (.12, (62, 67)), (.24, (67, 71)), (.48, (67, 72, 76))], 'trumpet', .11, .9, True), drum([(0, 38, 60), (.12, 38, 70), (.24, 38, 80), (.36, 38, 90), (.48, 36, 110), (.48, 57, 90)], secs=1.8) * .8)),
 ('se_348', 'game_set', 'last out of the game', 'call', lambda: mix(stab([(0, (67, 72, 76)), (.25, (65, 69, 74)), (.5, (64, 67, 72))], 'brass', .2, 1.2), drum([(0, 36, 100), (.25, 36, 90), (.5, 36, 115), (.5, 57, 90)], secs=2.2) * .8)),
 ('se_349', 'change_sides', 'sides change', 'call', lambda: stab([(0, (72,)), (.1, (74,)), (.2, (67,)), (.4, (76,))], 'xylo', .1, .4)), ('se_350', 'run_scored', 'a run scores', 'call', lambda: mix(stab([(0, (67, 72)), (.11, (69, 74)), (.22, (72, 76, 79))], 'trumpet', .1, .6), drum([(0, 38, 90), (.11, 38, 80), (.22, 36, 110), (.22, 57, 85)], secs=1.5) * .7)),
 ('se_351', 'homerun_fanfare', 'home run fanfare', 'call', lambda: mix(stab([(0, (72, 76)), (.13, (74, 77)), (.26, (67, 71)), (.52, (76, 79, 84)), (.91, (74, 79, 83)), (1.04, (76, 79, 84))], 'trumpet', .13, 1.2, True), drum([(0, 38, 80), (.13, 38, 80), (.26, 38, 90), (.39, 38, 95), (.52, 36, 115), (.52, 57, 95), (1.04, 36, 115), (1.04, 59, 95)], secs=2.7) * .7)),
 ('se_361', 'crowd_murmur', 'crowd before the pitch (loop)', 'amb_loop', murmur), ('se_362', 'crowd_cheer', 'cheer after a hit', 'crowd', lambda: cheer(2.2, 60)), ('se_363', 'crowd_roar', 'roar after a home run', 'crowd', lambda: cheer(2.5, 110, 1, 'aaaoe', (240, 620))),
 ('se_364', 'crowd_sigh', 'groan after an out', 'crowd', lambda: cheer(1.6, 50, 0, 'ooau', (150, 300), True)), ('se_365', 'applause', 'applause (loop)', 'amb_loop', applause), ('se_366', 'clap_rhythm', '3-3-7 clapping (loop)', 'amb_loop', rhythm),
 ('se_367', 'crowd_cheer_loop', 'excited stand, runners on base (loop)', 'amb_loop', cheer_loop),
 ('se_371', 'whistle', 'whistle in practice', 'game', whistle), ('se_372', 'siren', 'ground siren, match begins', 'game', siren), ('se_373', 'school_chime', 'school chime', 'game', bell),
 ('se_374', 'cicadas', 'summer field (loop)', 'amb_loop', cicadas), ('se_375', 'rain', 'rain (loop)', 'amb_loop', rain),
]
LEVEL = dict(ui=-18, soft=-23, game=-17, hit=-14, call=-16, crowd=-16, loop=-23, amb=-21, amb_loop=-23)


def finish(x, cls):
    """trim, fade the ends, set the loudest tenth of a second to the level of its class, hold peaks below -2 dBFS"""
    x = np.atleast_2d(np.asarray(x, float)); x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    loop = 'loop' in cls
    if not loop:
        x = signal.sosfilt(signal.butter(1, 45, 'high', fs=SR, output='sos'), x)
        e = np.convolve((x ** 2).sum(0), np.ones(441) / 441, 'same'); on = np.nonzero(e > e.max() * 10 ** (-5.6))[0]; x = x[:, :min(x.shape[1], on[-1] + 1)]
        f = min(int(.03 * SR), x.shape[1] // 4); x[:, -f:] *= np.cos(np.linspace(0, np.pi / 2, f)) ** 2; x[:, :12] *= np.linspace(0, 1, 12); x = np.pad(x, ((0, 0), (64, 0)))
    k = render.kweight(np.tile(x, 2) if loop else np.pad(x, ((0, 0), (0, SR // 10)))); w = int((.1 if not loop else .4) * SR)
    c = np.cumsum(np.pad((k ** 2).sum(0), (1, 0))); L = -.691 + 10 * np.log10((c[w:] - c[:-w]).max() / w + 1e-12)
    x = x * 10 ** ((LEVEL[cls] - L) / 20)
    if np.abs(x).max() > .7:
        x, _ = render.limit(x, -2.3, wrap=loop)
    return x


def make(row):
    import zlib
    global R
    cue, key, use, cls, fn = row; R = np.random.default_rng(zlib.crc32(cue.encode()))
    return cue, finish(fn(), cls)


def build(only=()):
    for row in TABLE:
        if only and row[0] not in only: continue
        cue, x = make(row)
        tags = [('LOOPSTART', 0), ('LOOPLENGTH', x.shape[1])] if 'loop' in row[3] else []
        render.encode(x, cue, 4, tags)
        print(cue, row[1], round(x.shape[1] / SR, 2), 's, peak', round(20 * np.log10(np.abs(x).max()), 1), flush=True)
