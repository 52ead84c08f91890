"""Synthesised effects. Every sound is a function that returns samples; TABLE lists cue, purpose key, use, class and function."""
import numpy as np
from scipy import signal
import render
from render import SR

R = np.random.default_rng(7)
T = lambda s: np.arange(int(s * SR)) / SR
N = lambda name: 440 * 2 ** (('C C# D Eb E F F# G Ab A Bb B'.split().index(name[:-1]) + 12 * int(name[-1]) - 57) / 12)


def mono(secs):
    return np.zeros(int(secs * SR))


def put(x, y, at=0.0, g=1.0):
    i = int(at * SR)
    n = min(len(y), len(x) - i)
    if n > 0:
        x[i : i + n] += y[:n] * g
    return x


def noise(s):
    return R.standard_normal(int(s * SR))


def band(x, lo, hi, order=2):
    return signal.sosfilt(signal.butter(order, [lo, min(hi, 20000)], 'band', fs=SR, output='sos'), x)


def low(x, fc, order=2):
    return signal.sosfilt(signal.butter(order, fc, 'low', fs=SR, output='sos'), x)


def dec(s, d, a=0.001):
    """quick attack, exponential decay: 60 dB in d seconds"""
    t = T(s)
    return np.minimum(1, t / a) * np.exp(-6.9 * t / d)


def hump(s, peak=0.5, p=2.0):
    """rises and falls smoothly, loudest at peak (0..1)"""
    u = np.linspace(0, 1, int(s * SR))
    v = np.where(u < peak, u / peak, (1 - u) / (1 - peak))
    return np.sin(v * np.pi / 2) ** p


def glide(f0, f1, s, curve=1.0):
    u = np.linspace(0, 1, int(s * SR)) ** curve
    return np.sin(2 * np.pi * np.cumsum(f0 * (f1 / f0) ** u) / SR)


def sweep(s, f0, f1, q=2.0, mid=None):
    """noise through a moving band (state-variable filter)"""
    x = noise(s)
    n = len(x)
    u = np.linspace(0, 1, n)
    f = f0 * (f1 / f0) ** u if mid is None else np.exp(np.interp(u, [0, 0.5, 1], np.log([f0, mid, f1])))
    k = 2 * np.sin(np.pi * np.minimum(f, 9000) / SR)
    lo = b = 0.0
    out = np.empty(n)
    for i in range(n):
        h = x[i] - lo - b / q
        b += k[i] * h
        lo += k[i] * b
        out[i] = b
    return out


def mallet(f, s=0.5, d=0.35, hard=0.5, kind='wood'):
    """the house sound: a soft marimba-like bar, or glass for brighter cues"""
    t = T(s)
    parts = {
        'wood': [(1, 1, 1), (3.93, 0.28 * hard, 0.28), (9.2, 0.1 * hard, 0.12)],
        'glass': [(1, 1, 1), (2.0, 0.22, 0.8), (3.01, 0.18 * hard, 0.6), (5.43, 0.1 * hard, 0.35)],
        'bell': [(1, 1, 1), (2.0, 0.5, 0.8), (2.76, 0.3 * hard, 0.6), (5.4, 0.2 * hard, 0.35), (8.93, 0.08 * hard, 0.2)],
    }[kind]
    y = sum(a * np.sin(2 * np.pi * f * r * t) * np.exp(-6.9 * t / (d * k)) for r, a, k in parts if f * r < 16000)
    return y * np.minimum(1, t / 0.0015)


def tune(notes, gap, s=0.5, d=0.4, hard=0.5, kind='wood', last=None, gains=None):
    x = mono(gap * (len(notes) - 1) + (last or s))
    for i, f in enumerate(notes):
        end = i == len(notes) - 1
        put(x, mallet(N(f), last if end and last else s, (last or s) * 0.9 if end and last else d, hard, kind), i * gap, gains[i] if gains else 1)
    return x


def click(f=2500, s=0.02):
    return band(noise(s), f * 0.6, f * 1.6) * dec(s, s * 0.8, 0.0003)


def air(x, amount=0.18, secs=0.5, pre=0.0):
    """room around a sound; returns stereo with a tail"""
    x = np.atleast_2d(x)
    x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    n = x.shape[1] + int(secs * SR)
    ir = render.room(int((secs + 0.05) * SR), secs, 9)
    wet = np.stack([signal.fftconvolve(x[c], ir[c])[:n] for c in (0, 1)])
    return np.pad(x, ((0, 0), (0, n - x.shape[1]))) + wet * amount


def circ_air(x, amount=0.4, secs=1.2):
    """the same for loops: the tail wraps round"""
    x = np.atleast_2d(x)
    x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    n = x.shape[1]
    ir = render.room(max(n, int((secs + 0.05) * SR)), secs, 11)
    f = np.zeros((2, n))
    for k in range(0, ir.shape[1], n):
        f[:, : min(n, ir.shape[1] - k)] += ir[:, k : k + n]
    return x + amount * np.fft.irfft(np.fft.rfft(x) * np.fft.rfft(f), n)


# interface -----------------------------------------------------------------
def confirm():
    return air(put(tune(['G5', 'D6'], 0.065, 0.3, 0.25, 0.6, 'glass', 0.45), click(3000), 0, 0.25), 0.12, 0.4)


def locked():
    return mallet(210, 0.12, 0.09, 0.8) + put(mono(0.12), click(900), 0, 0.5)


def cancel():
    return air(tune(['D5', 'G4'], 0.06, 0.22, 0.18, 0.5, 'wood', 0.28), 0.1, 0.3)


def error():
    x = mono(0.42)
    for i in (0, 0.14):
        put(x, (mallet(N('Eb4'), 0.2, 0.2, 0.5) + 0.8 * mallet(N('D4'), 0.2, 0.2, 0.5)) * 0.9, i)
    return air(x, 0.08, 0.25)


def press():
    return air(mallet(N('G5'), 0.14, 0.1, 0.6) + put(mono(0.14), click(2600), 0, 0.35), 0.06, 0.2)


def bad():
    return air(tune(['E4', 'Eb4', 'D4', 'C#4'], 0.11, 0.3, 0.25, 0.6, 'wood', 0.5), 0.2, 0.5)


def detail():
    return air(put(tune(['C6', 'E6'], 0.04, 0.12, 0.1, 0.4, 'glass', 0.2), sweep(0.12, 1200, 3000) * hump(0.12), 0, 0.05), 0.1, 0.3)


def skill():
    return air(tune(['C5', 'E5', 'G5', 'C6'], 0.07, 0.35, 0.3, 0.6, 'glass', 0.8), 0.22, 0.7)


def skill_rare():
    x = tune(['C5', 'G5', 'D6', 'E6', 'G6'], 0.075, 0.5, 0.45, 0.7, 'bell', 1.3)
    for i in range(14):
        put(x, mallet(N('C7') * 2 ** (R.choice([0, 2, 4, 7, 9]) / 12), 0.3, 0.25, 0.3, 'glass'), 0.35 + i * 0.06, 0.12 * (1 - i / 16))
    return air(x, 0.3, 0.9)


def reveal(level):
    runs = [['G4', 'C5', 'E5'], ['G4', 'C5', 'E5', 'G5', 'C6'], ['G4', 'C5', 'D5', 'G5', 'C6', 'E6', 'G6']][level]
    gap = 0.08
    pre = [0, 0.25, 0.55][level]
    x = mono(pre + gap * len(runs) + [0.7, 1.2, 1.8][level])
    if pre:
        put(x, sweep(pre + 0.1, 300, 5000, 2) * np.linspace(0, 1, int((pre + 0.1) * SR)) ** 2, 0, 0.12)
    for i, f in enumerate(runs):
        put(x, mallet(N(f), 0.8, 0.7, 0.6, 'bell'), pre + i * gap, 0.8)
    top = pre + gap * len(runs)
    for f in (['C5', 'G5'], ['C5', 'E5', 'G5', 'D6'], ['C4', 'G4', 'E5', 'G5', 'D6', 'G6'])[level]:
        put(x, mallet(N(f), [0.6, 1.1, 1.7][level], [0.6, 1.1, 1.7][level], 0.6, 'bell'), top, 0.6)
    for i in range([0, 10, 26][level]):
        put(x, mallet(N('C7') * 2 ** (R.choice([0, 2, 4, 7, 9]) / 12), 0.25, 0.2, 0.3, 'glass'), top + i * 0.05, 0.14 * (1 - i / 30))
    if level == 2:
        put(x, low(noise(0.5), 160) * dec(0.5, 0.5), top, 1.2)
    return air(x, 0.3, [0.5, 0.8, 1.0][level])


def gain_points():
    return air(put(tune(['C5', 'D5', 'G5'], 0.06, 0.3, 0.25, 0.7, 'wood', 0.5), mallet(N('C6'), 0.5, 0.4, 0.4, 'glass'), 0.18, 0.5), 0.15, 0.4)


def gates():
    x = tune(['G4', 'C5', 'D5', 'G5'], 0.13, 0.7, 0.6, 0.5, 'bell', 1.3)
    put(x, low(noise(0.6), 200) * hump(0.6, 0.2), 0, 0.8)
    return air(x, 0.35, 1.0)


def score_up():
    return air(tune(['E5', 'A5', 'B5'], 0.05, 0.3, 0.25, 0.6, 'glass', 0.5), 0.15, 0.4)


def count_up():
    x = mono(2.3)
    f = 520
    for i in range(20):
        put(x, mallet(f * 2 ** (i / 16), 0.09, 0.07, 0.6), 0.07 * i, 0.45 + 0.02 * i)
    put(x, mallet(N('G5') * 2, 0.9, 0.8, 0.5, 'bell'), 1.42)
    put(x, mallet(N('C6'), 0.9, 0.8, 0.5, 'bell'), 1.42, 0.8)
    return air(x, 0.15, 0.5)


def gauge():
    """one second, repeats without a seam: whole numbers of cycles"""
    t = T(1.0)
    x = sum(a * np.sin(2 * np.pi * f * t + 1.6 * np.sin(2 * np.pi * 8 * t)) for f, a in ((523, 0.5), (784, 0.4), (1047, 0.25), (1568, 0.1)))
    return circ_air(x * (0.62 + 0.38 * np.sin(2 * np.pi * 8 * t - 1.2)), 0.15, 0.4)


def shine():
    x = mono(1.4)
    put(x, sweep(0.7, 900, 6000, 2) * hump(0.7, 0.6), 0, 0.08)
    for i, f in enumerate(['G5', 'A5', 'D6', 'E6', 'G6', 'B6']):
        put(x, mallet(N(f), 0.7, 0.6, 0.4, 'glass'), 0.08 + i * 0.055, 0.5)
    return air(x, 0.35, 0.9)


def snap():
    return air(
        mallet(N('C5'), 0.2, 0.14, 1) + put(mono(0.2), click(1800, 0.03), 0, 0.9) + put(mono(0.2), mallet(N('G5'), 0.15, 0.12, 0.5), 0.05, 0.4),
        0.1,
        0.25,
    )


def feed():
    return air(tune(['D5', 'A5', 'G5'], 0.09, 0.4, 0.35, 0.4, 'glass', 0.7), 0.25, 0.7)


def tick(f='D6', s=0.06):
    return mallet(N(f), s, s * 0.7, 0.7) * 0.9 + put(mono(s), click(3500, 0.01), 0, 0.4)


def hop():
    x = mono(0.34)
    put(x, glide(420, 760, 0.11) * dec(0.11, 0.12, 0.004), 0, 0.6)
    put(x, mallet(N('G4'), 0.2, 0.15, 1), 0.13)
    put(x, click(1500, 0.02), 0.13, 0.4)
    return air(x, 0.08, 0.25)


def goal_jump():
    x = mono(1.3)
    put(x, glide(300, 900, 0.22) * hump(0.22, 0.4), 0, 0.45)
    for i, f in enumerate(['C5', 'D5', 'G5', 'E6']):
        put(x, mallet(N(f), 0.8, 0.7, 0.5, 'bell'), 0.22 + 0.08 * i, 0.7)
    return air(x, 0.25, 0.7)


def tab():
    return air(mallet(N('E5'), 0.1, 0.08, 0.5) + put(mono(0.1), mallet(N('B5'), 0.08, 0.06, 0.4), 0.02, 0.5), 0.05, 0.2)


def panel(up=True):
    a, b = (500, 2600) if up else (2600, 500)
    x = sweep(0.2, a, b, 1.6) * hump(0.2, 0.4) * 0.12
    return air(put(np.pad(x, (0, 4000)), tune(['C5', 'G5'] if up else ['G5', 'C5'], 0.05, 0.14, 0.12, 0.4, 'wood', 0.18), 0.03, 0.6), 0.08, 0.3)


def toggle(on):
    return air(tune(['C5', 'E5'] if on else ['E5', 'C5'], 0.035, 0.09, 0.07, 0.7, 'wood', 0.12), 0.04, 0.2)


def coin():
    t = T(0.5)
    x = sum(
        a * np.sin(2 * np.pi * f * t) * np.exp(-t / d) for f, a, d in ((2637, 0.6, 0.09), (3951, 0.5, 0.13), (5274, 0.2, 0.06), (7902, 0.12, 0.05))
    )
    y = mono(0.6)
    put(y, x * np.minimum(1, t / 0.001), 0, 0.6)
    put(y, x * np.minimum(1, t / 0.001), 0.075)
    return air(y, 0.12, 0.4)


def level_up():
    x = mono(2.0)
    seq = ['C5', 'D5', 'G4', 'E5', 'G5']
    at = [0, 0.09, 0.18, 0.36, 0.54]  # the diamond motif
    for f, a in zip(seq, at):
        put(x, mallet(N(f), 0.7, 0.6, 0.6, 'bell'), a, 0.8)
        put(x, mallet(N(f) * 2, 0.4, 0.3, 0.4, 'glass'), a, 0.3)
    for f in ('C5', 'E5', 'C6'):
        put(x, mallet(N(f), 1.2, 1.1, 0.5, 'bell'), 0.72, 0.6)
    return air(x, 0.28, 0.8)


def card(s=0.13, f0=1800, f1=5200):
    x = band(sweep(s, f0, f1, 1.2), 700, 9000) * hump(s, 0.25, 1.5)
    return air(put(np.pad(x * 0.5, (0, 1800)), click(2200, 0.015) * 0.9, s * 0.7), 0.05, 0.2)


def card_flip():
    x = mono(0.3)
    put(x, band(sweep(0.09, 1200, 4000, 1.2), 600, 8000) * hump(0.09, 0.5), 0, 0.5)
    put(x, click(1700, 0.025), 0.1, 1.1)
    put(x, mallet(N('D6'), 0.18, 0.14, 0.4, 'glass'), 0.1, 0.3)
    return air(x, 0.08, 0.3)


def card_place():
    return air(put(mono(0.16), click(900, 0.05), 0, 1.2) + put(mono(0.16), np.sin(2 * np.pi * 140 * T(0.1)) * dec(0.1, 0.08), 0, 0.8), 0.06, 0.2)


def stamp():
    return air(put(put(mono(0.3), low(noise(0.12), 700) * dec(0.12, 0.1), 0, 1), np.sin(2 * np.pi * 95 * T(0.2)) * dec(0.2, 0.16), 0, 1.2), 0.1, 0.3)


def star():
    return air(tune(['G5', 'E6'], 0.07, 0.5, 0.4, 0.5, 'bell', 0.9), 0.25, 0.6)


def gift():
    x = mono(1.5)
    put(x, card(0.2)[0], 0, 0.7)
    for i, f in enumerate(['D5', 'G5', 'A5', 'D6']):
        put(x, mallet(N(f), 0.8, 0.7, 0.5, 'bell'), 0.2 + 0.07 * i, 0.8)
    return air(x, 0.25, 0.7)


def type_tick():
    return put(mono(0.06), mallet(1400, 0.06, 0.05, 0.3)) * 0.7


def page():
    return air(band(sweep(0.24, 900, 3800, 1), 500, 9000) * hump(0.24, 0.35, 1.4), 0.05, 0.2)


def curtain(inn=True):
    x = sweep(0.6, *((250, 1800) if inn else (1800, 250)), 1.3) * hump(0.6, 0.6 if inn else 0.3)
    return air(x, 0.15, 0.4)


def notice():
    return air(tune(['E5', 'D5', 'A5', 'G5'], 0.12, 0.6, 0.55, 0.4, 'glass', 1.0), 0.3, 0.8)  # the bench motif


# field ----------------------------------------------------------------------
def bat(power):
    """metal bat: 0 bunt, 1 weak, 2 solid, 3 home run"""
    s = [0.2, 0.35, 0.8, 1.3][power]
    t = T(s)
    x = np.zeros(len(t))
    for f, a, d in ((1730, 0.35, 0.09), (2890, 0.5, 0.15), (4160, 0.32, 0.11), (5730, 0.22, 0.08), (7450, 0.12, 0.05)):
        x += a * [0.14, 0.3, 0.75, 0.85][power] * np.sin(2 * np.pi * f * t + a * 9) * np.exp(-t / (d * [0.3, 0.5, 1.0, 1.5][power]))
    x += (
        band(noise(s), [450, 500, 800, 800][power], [2200, 3200, 7000, 9000][power])
        * np.exp(-t / [0.007, 0.007, 0.008, 0.010][power])
        * [1.3, 1.4, 1.7, 2.0][power]
    )
    x += (
        np.sin(2 * np.pi * np.cumsum(170 + 260 * np.exp(-t / 0.008)) / SR)
        * np.exp(-t / [0.012, 0.014, 0.018, 0.026][power])
        * [0.5, 0.55, 0.6, 0.8][power]
    )
    x *= np.minimum(1, t / 0.0004)
    if power == 3:
        y = mono(1.9)
        put(y, x)
        put(y, low(x, 2500), 0.21, 0.16)
        put(y, low(x, 1500), 0.43, 0.07)
        x = y
    return air(x, [0.08, 0.12, 0.2, 0.3][power], [0.25, 0.4, 0.8, 1.1][power])


def foul():
    return air(put(bat(1)[0] * 0.7, mallet(3300, 0.15, 0.1, 0.6, 'bell'), 0.004, 0.3), 0.1, 0.3)


def glove(hard=1.0):
    t = T(0.28)
    x = band(noise(0.28), 380, 1500) * np.exp(-t / 0.016) * 2.2 + band(noise(0.28), 1500, 6000) * np.exp(-t / 0.005) * 1.4 * hard
    x += np.sin(2 * np.pi * np.cumsum(130 + 240 * np.exp(-t / 0.01)) / SR) * np.exp(-t / 0.018) * 0.8
    return air(x * np.minimum(1, t / 0.0006), 0.12 * hard, 0.45)


def whoosh(s=0.35, a=350, m=2200, b=600, q=2.0):
    return air(sweep(s, a, b, q, m) * hump(s, 0.55, 2.2), 0.05, 0.25)


def throw():
    return whoosh(0.22, 500, 1700, 800)


def bounce():
    x = mono(0.3)
    t = T(0.15)
    put(x, np.sin(2 * np.pi * np.cumsum(90 + 80 * np.exp(-t / 0.01)) / SR) * dec(0.15, 0.14), 0, 1)
    put(x, band(noise(0.08), 400, 2500) * dec(0.08, 0.06), 0, 0.5)
    return air(x, 0.08, 0.25)


def fence():
    x = mono(0.9)
    for f, a, d in ((92, 1, 0.25), (171, 0.7, 0.2), (263, 0.5, 0.15), (612, 0.25, 0.2), (1130, 0.15, 0.25)):
        put(x, np.sin(2 * np.pi * f * T(0.8)) * dec(0.8, d * 2.5), 0, a)
    put(x, band(noise(0.2), 300, 3000) * dec(0.2, 0.1), 0, 0.8)
    return air(x, 0.2, 0.6)


def steps():
    x = mono(1.0)
    for i in range(6):
        put(
            x,
            (band(noise(0.09), 250 + 60 * (i % 2), 1900) * dec(0.09, 0.07, 0.004)) + 0.5 * np.sin(2 * np.pi * 85 * T(0.09)) * dec(0.09, 0.06),
            i * 0.155,
            0.8 + 0.2 * (i % 2),
        )
    return air(x, 0.04, 0.2)


def slide():
    s = 0.65
    x = band(noise(s), 500, 5500) * hump(s, 0.2, 1.3)
    x *= 1 + 0.35 * low(noise(s), 40) / 0.05 * 0.05
    put(x, low(noise(0.12), 300) * dec(0.12, 0.1), 0.03, 2.5)
    return air(x, 0.08, 0.3)


def fumble():
    x = mono(0.75)
    for a, g in ((0, 1), (0.16, 0.6), (0.29, 0.4)):
        put(x, bounce()[0], a, g)
    put(x, glide(520, 260, 0.3) * hump(0.3, 0.2), 0.3, 0.3)
    return air(x, 0.08, 0.3)


def whistle():
    t = T(0.75)
    f = 2350 + 60 * np.sin(2 * np.pi * 31 * t)
    x = np.sin(2 * np.pi * np.cumsum(f) / SR) * (0.72 + 0.28 * np.sin(2 * np.pi * 31 * t)) + band(noise(0.75), 1900, 3200) * 0.12
    e = np.interp(t, [0, 0.02, 0.12, 0.14, 0.17, 0.68, 0.75], [0, 1, 1, 0.15, 1, 0.9, 0])
    return air(x * e * 0.7, 0.18, 0.5)


def siren():
    s = 2.4
    t = T(s)
    f = np.interp(t, [0, 0.9, 1.6, 2.4], [180, 415, 415, 310])
    ph = np.cumsum(f) / SR
    x = sum(np.sin(2 * np.pi * k * ph) / k**1.4 for k in range(1, 9))
    return air(low(x, 2200) * np.interp(t, [0, 0.4, 1.7, 2.4], [0, 1, 1, 0]), 0.5, 0.6)


def bell():
    x = mono(3.0)  # the bench motif, as a school would ring it
    for f, a in zip(['E5', 'D5', 'A4', 'G4'], (0, 0.5, 1.0, 1.5)):
        put(x, mallet(N(f), 1.5, 1.4, 0.5, 'bell') * dec(1.5, 3, 0.01), a)
    return air(x, 0.5, 1.2)[:, : int(3.4 * SR)]


# umpire calls as short instrument stabs
def stab(groups, inst='brass', length=0.14, hold=0.4, legato=False):
    """groups: list of (time, notes) for one instrument of the SoundFont, its attack sharpened by the house mallet"""
    import random

    end = lambda i: hold if i == len(groups) - 1 else (groups[i + 1][0] - groups[i][0]) * 0.88 if legato else length
    ev = [(t * 2, end(i) * 2, p, 118) for i, (t, ps) in enumerate(groups) for p in ps]
    secs = groups[-1][0] + hold + 0.3
    x = render.synth(render.midi(ev, inst, 120, 0.5, (secs + 0.4) * 2, random.Random(3), True))
    i = int((0.25 + {'brass': 0.045, 'horn': 0.04}.get(inst, 0.008)) * SR)
    x = x[:, i : i + int(secs * SR)].astype(float)
    x[:, :130] *= np.linspace(0, 1, 130)
    m = mono(secs)
    for t, ps in groups:
        for p in ps:
            put(m, mallet(440 * 2 ** ((p - 69) / 12), 0.25, 0.2, 0.8), t)
    return air(x + m * 0.22 * np.abs(x).max() / np.abs(m).max() * 2, 0.12, 0.4)


def drum(hits, inst='orchkit', secs=1.0):
    import random

    x = render.synth(render.midi([(t * 2, 0.3, n, v) for t, n, v in hits], inst, 120, 0.5, secs * 2 + 1, random.Random(3), True))
    i = int(0.245 * SR)
    return x[:, i : i + int(secs * SR)].astype(float)


def mix(*xs):
    n = max(x.shape[1] for x in xs)
    return sum(np.pad(x, ((0, 0), (0, n - x.shape[1]))) for x in xs)


# crowd ----------------------------------------------------------------------
VOWEL = dict(a=(780, 1250, 2700), i=(300, 2250, 3000), u=(350, 1200, 2350), e=(480, 1900, 2600), o=(480, 850, 2600))


def person(s, f0, f1, vowel, tract=1.0, breath=0.1):
    n = int(s * SR)
    u = np.linspace(0, 1, n)
    f = f0 * (f1 / f0) ** u * (1 + 0.012 * np.sin(2 * np.pi * R.uniform(4, 6.5) * u * s + R.uniform(0, 6)))
    src = 2 * ((np.cumsum(f) / SR + R.random()) % 1) - 1
    src = low(src, 3500, 1) + breath * noise(s)[:n]
    y = np.zeros(n)
    for F, g, bw in zip(VOWEL[vowel], (1, 0.6, 0.25), (90, 120, 180)):
        r = np.exp(-np.pi * bw / SR)
        w = 2 * np.pi * F * tract / SR
        y += g * signal.lfilter([(1 - r) * 2 * np.sin(w)], [1, -2 * r * np.cos(w), r * r], src)
    return y


def crowd_put(buf, y, at, g):
    n = buf.shape[1]
    p = R.uniform(0.1, 0.9)
    i = (int(at * SR) + np.arange(len(y))) % n
    buf[0, i] += y * g * np.cos(p * np.pi / 2)
    buf[1, i] += y * g * np.sin(p * np.pi / 2)


def murmur(s=8.0, people=46):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        f = R.choice([R.uniform(105, 150), R.uniform(190, 270)])
        tr = 1.0 if f < 160 else 1.16
        t = R.uniform(0, s)
        g = R.uniform(0.25, 1)
        end = t + s * R.uniform(0.5, 0.95)
        while t < end:
            d = R.uniform(0.1, 0.26)
            k = f * R.uniform(0.88, 1.18)
            y = person(d, k, k * R.uniform(0.9, 1.05), R.choice(list('aiueo')), tr) * hump(d, 0.35, 1)
            crowd_put(b, y, t, g)
            t += d * R.uniform(0.85, 1.3) + (R.uniform(0.2, 0.7) if R.random() < 0.15 else 0)
    return circ_air(signal.sosfilt(signal.butter(1, 2200, 'low', fs=SR, output='sos'), np.tile(b, 2))[:, b.shape[1] :], 0.8, 1.3)


def cheer(s=2.8, people=70, up=1.0, vowels='aaoe', f=(230, 520), fall=False):
    b = np.zeros((2, int((s + 0.4) * SR)))
    for _ in range(people):
        d = s * R.uniform(0.5, 0.95)
        a = R.uniform(0, 0.28) if up else R.uniform(0, 0.1)
        d = min(d, s - a)
        k = R.uniform(*f)
        y = person(
            d, k * (1.15 if fall else 0.85), k * (0.7 if fall else R.uniform(1, 1.12)), R.choice(list(vowels)), R.uniform(1, 1.2), 0.2
        ) * np.interp(np.linspace(0, 1, int(d * SR)), [0, 0.12, 0.5, 1], [0, 1, 0.8, 0])
        crowd_put(b, y, a, R.uniform(0.3, 1))
    h = band(noise(s), 900, 5200) * np.interp(T(s), [0, 0.3, s * 0.5, s], [0, 1, 0.6, 0])
    b[:, : len(h)] += h * 0.25 * np.std(b) / np.std(h)
    return air(b, 0.5, 1.1)


def cheer_loop(s=6.0, people=90):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        t = R.uniform(0, s)
        end = t + s * 0.92
        while t < end:
            d = R.uniform(0.5, 1.5)
            k = R.uniform(220, 520)
            crowd_put(
                b,
                person(d, k * 0.9, k * R.uniform(0.95, 1.15), R.choice(list('aaoe')), R.uniform(1, 1.2), 0.2) * hump(d, 0.25, 1),
                t,
                R.uniform(0.3, 1),
            )
            t += d * R.uniform(0.9, 1.3)
    return circ_air(b, 0.6, 1.2)


def one_clap(k=None):
    f = k or R.uniform(900, 1700)
    s = 0.06
    x = mono(s)
    for i in range(3):
        put(x, band(noise(0.02), f * 0.6, f * 2.2) * dec(0.02, 0.012, 0.0005), i * R.uniform(0.002, 0.005), R.uniform(0.5, 1))
    return x + band(noise(s), f * 0.5, f * 2.5) * dec(s, 0.045) * 0.5


def applause(s=6.0, people=46, loop=True, secs=None):
    b = np.zeros((2, int(s * SR)))
    for _ in range(people):
        p = R.uniform(0.17, 0.27)
        k = R.uniform(850, 1800)
        g = R.uniform(0.15, 1)
        t = R.uniform(0, p)
        m = int(round(s / p))
        p = s / m
        for i in range(m):
            crowd_put(b, one_clap(k), t + i * p + R.normal(0, 0.008), g * R.uniform(0.7, 1))
    return circ_air(b, 0.35, 0.9)


def rhythm(s=3.2, people=34):
    """three-three-seven clapping: 4 bars of 0.8 s"""
    b = np.zeros((2, int(s * SR)))
    q = 0.2
    pat = [0, 1, 2, 4, 5, 6, 8, 9, 10, 11, 12, 13, 14]
    for _ in range(people):
        k = R.uniform(850, 1800)
        off = R.normal(0, 0.012)
        g = R.uniform(0.3, 1)
        for i in pat:
            crowd_put(b, one_clap(k), i * q + off + R.normal(0, 0.006) + 0.03, g)
    return circ_air(b, 0.3, 0.8)


def cicadas(s=8.0):
    b = np.zeros((2, int(s * SR)))
    t = T(s)
    for _ in range(5):
        f = R.uniform(3300, 6200)
        m = round(R.uniform(60, 110) * s) / s
        w = round(R.uniform(0.12, 0.5) * s) / s
        ph = R.uniform(0, 6)
        x = (
            band(np.tile(noise(s), 2), f * 0.94, f * 1.06)[len(t) :]
            * (0.6 + 0.4 * np.sin(2 * np.pi * m * t))
            * (0.5 + 0.5 * np.sin(2 * np.pi * w * t + ph)) ** 1.5
        )
        crowd_put(b, x, 0, R.uniform(0.2, 1))
    return circ_air(b, 0.3, 1.0)


def rain(s=6.0):
    n = int(s * SR)
    b = np.stack([band(np.tile(noise(s), 2), 700, 7000, 1)[n:] for _ in (0, 1)]) * 0.25
    for _ in range(900):
        f = R.uniform(900, 4200)
        d = R.uniform(0.008, 0.03)
        crowd_put(b, np.sin(2 * np.pi * f * T(d)) * dec(d, d), R.uniform(0, s), R.uniform(0.02, 0.3))
    return circ_air(b, 0.2, 0.6)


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
    (
        'se_180', 'minigame_pitch', 'batting centre: ball leaves the machine', 'game',
        lambda: mix(whoosh(.4, 300, 1500, 900), air(put(mono(.2), stamp()[0], 0, .5), .1, .2)),
    ),
    ('se_181', 'minigame_contact', 'batting centre: bat meets ball', 'hit', lambda: bat(2)),
    ('se_205', 'scroll_step', 'centred item changes while scrolling', 'soft', lambda: tick('D6')),
    ('se_214', 'page_step', 'side bar page changes', 'soft', lambda: tick('B5', .08)),
    ('se_258', 'pin_move', 'map pin moves one square', 'game', hop),
    ('se_259', 'goal_square', 'goal square jumps up', 'game', goal_jump),
    ('se_301', 'tab', 'switching tabs', 'ui', tab),
    ('se_302', 'open', 'panel or dialog opens', 'ui', panel),
    ('se_303', 'close', 'panel closes', 'ui', lambda: panel(False)),
    ('se_304', 'toggle_on', 'switch on', 'ui', lambda: toggle(True)),
    ('se_305', 'toggle_off', 'switch off', 'ui', lambda: toggle(False)),
    ('se_306', 'coin', 'coins, purchase done', 'game', coin),
    ('se_307', 'level_up', 'level-up, growth', 'game', level_up),
    ('se_308', 'card_deal', 'a card is dealt', 'game', card),
    ('se_309', 'card_flip', 'a card turns over', 'game', card_flip),
    ('se_310', 'card_place', 'a card is laid down', 'game', card_place),
    ('se_311', 'stamp', 'stamp, tick on a list, login bonus', 'game', stamp),
    ('se_312', 'star', 'star or mission earned', 'game', star),
    ('se_313', 'gift', 'present opened', 'game', gift),
    ('se_314', 'text_tick', 'text appears letter by letter', 'soft', type_tick),
    ('se_315', 'page', 'page or album leaf turns', 'game', page),
    ('se_316', 'curtain_in', 'screen curtain closes', 'amb', curtain),
    ('se_317', 'curtain_out', 'screen curtain opens', 'amb', lambda: curtain(False)),
    ('se_318', 'notice', 'notice, message arrives', 'ui', notice),
    ('se_321', 'bat_bunt', 'bunt', 'hit', lambda: bat(0)),
    ('se_322', 'bat_out', 'weak contact, easy out', 'hit', lambda: bat(1)),
    ('se_323', 'bat_hit', 'solid hit', 'hit', lambda: bat(2)),
    ('se_324', 'bat_homerun', 'home run contact', 'hit', lambda: bat(3)),
    ('se_325', 'foul_tip', 'foul ball', 'hit', foul),
    ('se_326', 'swing', 'swing and miss', 'game', lambda: whoosh(.3, 350, 2400, 600)),
    ('se_327', 'pitch', 'pitch', 'game', lambda: whoosh(.42, 300, 1600, 900)),
    ('se_328', 'pitch_fast', 'fast ball', 'game', lambda: whoosh(.28, 500, 3400, 1400, 2.6)),
    ('se_329', 'catch', 'ball in the glove', 'hit', lambda: glove(.6)),
    ('se_330', 'catch_strikeout', "ball in the catcher's mitt", 'hit', lambda: glove(1.3)),
    ('se_331', 'bounce', 'ball bounces', 'game', bounce),
    ('se_332', 'fence', 'ball hits the fence', 'game', fence),
    ('se_333', 'throw', 'throw', 'game', throw),
    ('se_334', 'run', 'running steps', 'game', steps),
    ('se_335', 'sliding', 'slide into base', 'game', slide),
    ('se_336', 'error', 'fielding error', 'game', fumble),
    ('se_341', 'call_strike', 'strike: one bright stab', 'call', lambda: stab([(0, (67, 72, 76))], hold=.22)),
    ('se_342', 'call_ball', 'ball: soft low note', 'call', lambda: stab([(0, (60, 64))], 'horn', hold=.25)),
    ('se_343', 'call_out', 'out: two falling stabs', 'call', lambda: stab([(0, (67, 71, 74)), (.16, (60, 64, 67))], hold=.3)),
    ('se_344', 'call_safe', 'safe: two rising stabs', 'call', lambda: stab([(0, (60, 64, 67)), (.14, (67, 72, 76))], hold=.4)),
    ('se_345', 'call_foul', 'foul: muted trumpet pair', 'call', lambda: stab([(0, (68, 72)), (.13, (67, 71))], 'mutetpt', hold=.25)),
    ('se_346', 'call_strikeout', 'strike-out: three stabs', 'call', lambda: stab([(0, (67, 72)), (.13, (67, 72)), (.26, (69, 72, 77))], hold=.5)),
    (
        'se_347', 'play_ball', 'play ball', 'call',
        lambda: mix(stab([(0, (60, 67)), (.12, (62, 67)), (.24, (67, 71)), (.48, (67, 72, 76))], 'trumpet', .11, .9, True), drum([(0, 38, 60), (.12, 38, 70), (.24, 38, 80), (.36, 38, 90), (.48, 36, 110), (.48, 57, 90)], secs=1.8) * .8),
    ),
    (
        'se_348', 'game_set', 'last out of the game', 'call',
        lambda: mix(stab([(0, (67, 72, 76)), (.25, (65, 69, 74)), (.5, (64, 67, 72))], 'brass', .2, 1.2), drum([(0, 36, 100), (.25, 36, 90), (.5, 36, 115), (.5, 57, 90)], secs=2.2) * .8),
    ),
    ('se_349', 'change_sides', 'sides change', 'call', lambda: stab([(0, (72,)), (.1, (74,)), (.2, (67,)), (.4, (76,))], 'xylo', .1, .4)),
    (
        'se_350', 'run_scored', 'a run scores', 'call',
        lambda: mix(stab([(0, (67, 72)), (.11, (69, 74)), (.22, (72, 76, 79))], 'trumpet', .1, .6), drum([(0, 38, 90), (.11, 38, 80), (.22, 36, 110), (.22, 57, 85)], secs=1.5) * .7),
    ),
    (
        'se_351', 'homerun_fanfare', 'home run fanfare', 'call',
        lambda: mix(stab([(0, (72, 76)), (.13, (74, 77)), (.26, (67, 71)), (.52, (76, 79, 84)), (.91, (74, 79, 83)), (1.04, (76, 79, 84))], 'trumpet', .13, 1.2, True), drum([(0, 38, 80), (.13, 38, 80), (.26, 38, 90), (.39, 38, 95), (.52, 36, 115), (.52, 57, 95), (1.04, 36, 115), (1.04, 59, 95)], secs=2.7) * .7),
    ),
    ('se_361', 'crowd_murmur', 'crowd before the pitch (loop)', 'amb_loop', murmur),
    ('se_362', 'crowd_cheer', 'cheer after a hit', 'crowd', lambda: cheer(2.2, 60)),
    ('se_363', 'crowd_roar', 'roar after a home run', 'crowd', lambda: cheer(2.5, 110, 1, 'aaaoe', (240, 620))),
    ('se_364', 'crowd_sigh', 'groan after an out', 'crowd', lambda: cheer(1.6, 50, 0, 'ooau', (150, 300), True)),
    ('se_365', 'applause', 'applause (loop)', 'amb_loop', applause),
    ('se_366', 'clap_rhythm', '3-3-7 clapping (loop)', 'amb_loop', rhythm),
    ('se_367', 'crowd_cheer_loop', 'excited stand, runners on base (loop)', 'amb_loop', cheer_loop),
    ('se_371', 'whistle', 'whistle in practice', 'game', whistle),
    ('se_372', 'siren', 'ground siren, match begins', 'game', siren),
    ('se_373', 'school_chime', 'school chime', 'game', bell),
    ('se_374', 'cicadas', 'summer field (loop)', 'amb_loop', cicadas),
    ('se_375', 'rain', 'rain (loop)', 'amb_loop', rain),
]
LEVEL = dict(ui=-18, soft=-23, game=-17, hit=-14, call=-16, crowd=-16, loop=-23, amb=-21, amb_loop=-23)


def finish(x, cls):
    """trim, fade the ends, set the loudest tenth of a second to the level of its class, hold peaks below -2 dBFS"""
    x = np.atleast_2d(np.asarray(x, float))
    x = np.repeat(x, 2, 0) if x.shape[0] == 1 else x
    loop = 'loop' in cls
    if not loop:
        x = signal.sosfilt(signal.butter(1, 45, 'high', fs=SR, output='sos'), x)
        e = np.convolve((x**2).sum(0), np.ones(441) / 441, 'same')
        on = np.nonzero(e > e.max() * 10 ** (-5.6))[0]
        x = x[:, : min(x.shape[1], on[-1] + 1)]
        f = min(int(0.03 * SR), x.shape[1] // 4)
        x[:, -f:] *= np.cos(np.linspace(0, np.pi / 2, f)) ** 2
        x[:, :12] *= np.linspace(0, 1, 12)
        x = np.pad(x, ((0, 0), (64, 0)))
    k = render.kweight(np.tile(x, 2) if loop else np.pad(x, ((0, 0), (0, SR // 10))))
    w = int((0.1 if not loop else 0.4) * SR)
    c = np.cumsum(np.pad((k**2).sum(0), (1, 0)))
    L = -0.691 + 10 * np.log10((c[w:] - c[:-w]).max() / w + 1e-12)
    x = x * 10 ** ((LEVEL[cls] - L) / 20)
    if np.abs(x).max() > 0.7:
        x, _ = render.limit(x, -2.3, wrap=loop)
    return x


def make(row):
    import zlib

    global R
    cue, key, use, cls, fn = row
    R = np.random.default_rng(zlib.crc32(cue.encode()))
    return cue, finish(fn(), cls)


def build(only=()):
    for row in TABLE:
        if only and row[0] not in only:
            continue
        cue, x = make(row)
        tags = [('LOOPSTART', 0), ('LOOPLENGTH', x.shape[1])] if 'loop' in row[3] else []
        render.encode(x, cue, 4, tags)
        print(cue, row[1], round(x.shape[1] / SR, 2), 's, peak', round(20 * np.log10(np.abs(x).max()), 1), flush=True)
