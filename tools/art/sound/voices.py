"""Wordless speech: 12 speakers, 10 short syllables each (five vowels low, five with a soft onset a little higher)."""
import numpy as np
import render
from render import SR

VOWELS = [('a', 760, 1220, 2600), ('i', 310, 2200, 3000), ('u', 360, 1150, 2300), ('e', 480, 1850, 2600), ('o', 480, 860, 2500)]
# name, character, pitch (Hz), formant scale, brightness (dB/octave), length (s), color
SETS = [('v01', 'calm boy', 196, 1.02, -6.2, .085, 'voice'), ('v02', 'lively boy', 247, 1.08, -5.3, .07, 'voice'), ('v03', 'big gentle boy', 131, .92, -6.8, .1, 'voice'),
 ('v04', 'cool boy', 165, .98, -7.4, .08, 'reed'), ('v05', 'lively girl', 370, 1.2, -5.6, .07, 'voice'), ('v06', 'calm girl', 311, 1.16, -6.8, .085, 'flute'),
 ('v07', 'shy girl', 349, 1.2, -8.1, .08, 'flute'), ('v08', 'proud girl', 294, 1.14, -5, .085, 'reed'), ('v09', 'coach', 110, .88, -6.2, .1, 'voice'),
 ('v10', 'old neighbour', 147, .94, -5.6, .11, 'reed'), ('v11', 'small child', 440, 1.32, -6.2, .065, 'voice'), ('v12', 'mascot, robot, animal', 262, 1.1, -4.3, .06, 'chip')]
STEPS = [0, 2, -1, 1, -2, 3, 5, 2, 4, 1]  # semitones of the ten syllables


def syllable(i, f, scale, slope, length, color):
    v, F1, F2, F3 = VOWELS[i % 5]
    soft = i >= 5
    s = length * (1.15 if soft else 1)
    t = np.arange(int((s + 0.03) * SR)) / SR
    f0 = f * 2 ** (STEPS[i] / 12)
    u = np.minimum(1, t / s)
    fr = f0 * (1 + 0.05 * np.sin(np.pi * u) - 0.03 * u)
    ph = 2 * np.pi * np.cumsum(fr) / SR
    x = np.zeros(len(t))
    lips = np.interp(t, [0, 0.028, 0.05], [0.12, 0.5, 1]) if soft else 1.0
    for k in range(1, 60):
        h = f0 * k
        if h > 7500:
            break
        if color == 'chip' and k % 2 == 0:
            continue
        a = 10 ** (slope * np.log2(k) / 20) if k > 1 else 1.0
        form = sum(g / (1 + ((h - F * scale) / bw) ** 2) for F, g, bw in ((F1, 1, 110), (F2, 0.55, 160), (F3, 0.25, 240)))
        form = {'flute': 0.25 + 0.5 * form if k < 6 else 0.1 * form, 'chip': 0.35 + 0.4 * form, 'reed': 0.12 + form, 'voice': 0.1 + form}[color]
        x += a * form * np.sin(k * ph + k * k * 0.3) * (lips if k > 2 else 1.0)
    env = np.interp(t, [0, 0.008, s * 0.55, s, s + 0.03], [0, 1, 0.85, 0.25, 0])
    env = np.convolve(env, np.hanning(265) / np.hanning(265).sum(), 'same')
    env[:64] *= np.linspace(0, 1, 64)
    env[-64:] *= np.linspace(1, 0, 64)
    return x * env


def build():
    for name, who, f, scale, slope, length, color in SETS:
        for i in range(10):
            x = syllable(i, f, scale, slope, length, color)
            x = np.stack([x, x])
            k = render.kweight(np.pad(x, ((0, 0), (0, 4410))))
            L = -0.691 + 10 * np.log10((k**2).sum() / (0.08 * SR))
            x *= 10 ** ((-16 - L) / 20)
            p = np.abs(x).max()
            x *= min(1, 0.7 / p)
            render.encode(x[:1], f'{name}_{i}', 4)
    print('voices', len(SETS) * 10)
