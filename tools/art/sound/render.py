"""Renders arranged parts to seamless loops: one stem per part, circular effects, level by measured loudness."""
import os, random, struct, subprocess, tempfile
import numpy as np
from scipy import signal, ndimage
from scipy.io import wavfile
import sheets
from arrange import Arranger, INSTR

SR = 44100


def soundfont():
    """the FluidR3 GM SoundFont: environment variable SOUNDFONT, or where the package put it"""
    if 'SOUNDFONT' in os.environ:
        return os.environ['SOUNDFONT']
    names = subprocess.run(['dpkg', '-L', 'fluid-soundfont-gm'], capture_output=True, text=True).stdout.split()
    return next(n for n in names if n.endswith('FluidR3_GM.sf2'))


FONT = soundfont()
LEVEL = dict(fill=-6, mel=0, harm=-7, ctr=-6.5, comp=-8, strum=-10, arp=-9, pad=-12.5, bass=-4.5, drum=-3, roll=-9, hit=-14)
PAN = dict(fill=0.3, mel=0, harm=0.25, ctr=-0.3, comp=-0.28, strum=0.42, arp=0.35, pad=0, bass=0, drum=0, roll=0.15, hit=-0.2)
HPF = dict(fill=180, mel=130, harm=170, ctr=110, comp=150, strum=170, arp=180, pad=190, bass=32, drum=30, roll=35, hit=120)
SEND = dict(fill=0.4, mel=0.30, harm=0.32, ctr=0.34, comp=0.2, strum=0.16, arp=0.34, pad=0.36, bass=0.03, drum=0.12, roll=0.3, hit=0.35)
LEAD = 0.012  # the first beat sits 12 ms after the loop start, so its attack is whole


def vlq(n):
    b = [n & 127]
    while n > 127:
        n >>= 7
        b.append(n & 127 | 128)
    return bytes(reversed(b))


SOLO = 'violin cello trumpet trombone mutetpt horn altosax tenorsax oboe bassoon clarinet piccolo flute recorder panflute ocarina harmonica whistle'.split()


# milliseconds the samples need to speak; notes start that much earlier
EARLY = dict(pizz=46, violin=52, cello=120, tremolo=55, strings=40, slowstr=110, choir=55, trombone=40, tuba=24, horn=38, brass=24, altosax=24,
             tenorsax=24, oboe=24, bassoon=22, clarinet=40, piccolo=34, flute=40, recorder=26, panflute=34, accordion=30, harmonica=16, drive=28,
             fbass=12, pbass=20, muted=12, organ=12, warmpad=130, upright=10, ocarina=20, whistle=30)


def midi(notes, inst, tempo, swing, total, rng, tight=False):
    """notes in beats -> bytes of a one-track MIDI file, 960 ticks a beat, half a beat of lead-in"""
    prog, bank, lo, hi, kind = INSTR[inst]
    ch = 9 if kind == 'd' else 0
    ev = [(0, 0, bytes([0xC0 | ch, prog])), (0, 0, bytes([0xB0 | ch, 7, 110])), (0, 0, bytes([0xB0 | ch, 11, 112]))]

    def warp(t):
        b, f = divmod(t, 1.0)
        return b + (f * 2 * swing if f < 0.5 else swing + (f - 0.5) * 2 * (1 - swing))

    tick = lambda t: max(0, int(round((t + 0.5) * 960)))
    timed = []
    for t, d, p, v in notes:
        j = rng.gauss(0, 0.0025 if tight or ch == 9 else 0.005) * tempo / 60
        early = EARLY.get(inst, 5) / 1000 * tempo / 60
        timed.append([warp(t) + j - early, max(warp(t) + 0.04, warp(t + d) + j - early * 0.6), d, p, v])
    later = {}
    for n in sorted(timed, reverse=True):  # a note ends before its pitch sounds again
        n[1] = max(n[0] + 0.02, min(n[1], later.get(n[3], 1e9) - 0.02))
        later[n[3]] = n[0]
    for a, b, d, p, v in timed:
        ev += [(tick(a), 2, bytes([0x90 | ch, int(p), int(v)])), (tick(b), 1, bytes([0x80 | ch, int(p), 0]))]
        if kind == 's' and d >= 1.0:  # late vibrato (solo instruments) and a slight swell on long notes
            for i in range(5):
                if inst in SOLO:
                    ev.append((tick(a + d * (0.3 + 0.12 * i)), 1, bytes([0xB0, 1, 8 * (i + 1)])))
                ev.append((tick(a + d * (0.1 + 0.12 * i)), 1, bytes([0xB0, 11, 104 + 4 * i])))
            ev += [(tick(b), 1, bytes([0xB0, 1, 0])), (tick(b), 1, bytes([0xB0, 11, 112]))]
    ev.sort(key=lambda e: e[:2])
    us = int(60e6 / tempo)
    trk, now = b'\0\xff\x51\x03' + us.to_bytes(3, 'big'), 0
    for t, _, m in ev:
        trk += vlq(t - now) + m
        now = t
    trk += vlq(max(0, tick(total) - now)) + b'\xff\x2f\0'
    return b'MThd' + struct.pack('>IHHH', 6, 0, 1, 960) + b'MTrk' + struct.pack('>I', len(trk)) + trk


def synth(data):
    with tempfile.TemporaryDirectory() as d:
        open(d + '/a.mid', 'wb').write(data)
        subprocess.run(
            [
                'fluidsynth',
                '-q',
                '-ni',
                '-R',
                '0',
                '-C',
                '0',
                '-g',
                '0.5',
                '-r',
                str(SR),
                '-o',
                'synth.dynamic-sample-loading=1',
                '-o',
                'synth.polyphony=256',
                '-O',
                'float',
                '-T',
                'wav',
                '-F',
                d + '/a.wav',
                FONT,
                d + '/a.mid',
            ],
            check=True,
            stdout=subprocess.DEVNULL,
            stderr=subprocess.DEVNULL,
        )
        sr, x = wavfile.read(d + '/a.wav')
    return x.astype(np.float32).T


def kweight(x):
    b1, a1 = [1.53512485958697, -2.69169618940638, 1.19839281085285], [1, -1.69065929318241, 0.73248077421585]
    b2, a2 = [1, -2, 1], [1, -1.99004745483398, 0.99007225036621]
    return signal.lfilter(b2, a2, signal.lfilter(b1, a1, x, axis=-1), axis=-1)


def lufs(x):
    """integrated loudness with gating, BS.1770 (filters designed for 48 kHz, close enough at 44.1)"""
    y = kweight(x)
    w, h = int(0.4 * SR), int(0.1 * SR)
    if y.shape[1] < w:
        y = np.pad(y, ((0, 0), (0, w - y.shape[1])))
    c = np.cumsum(np.pad((y**2).sum(0), (1, 0)))
    idx = np.arange(0, y.shape[1] - w + 1, h)
    e = (c[idx + w] - c[idx]) / w + 1e-12
    L = -0.691 + 10 * np.log10(e)
    g = e[L > -70]
    if not len(g):
        return -99.0
    r = -0.691 + 10 * np.log10(g.mean()) - 10
    g = e[(L > -70) & (L > r)]
    return -0.691 + 10 * np.log10(g.mean())


def curve(n, pts):
    """zero-phase gain curve over the FFT bins from (Hz, dB) points"""
    f = np.fft.rfftfreq(n, 1 / SR) + 1e-3
    hz, db = zip(*pts)
    return 10 ** (np.interp(np.log(f), np.log(hz), db) / 20)


def hpf(n, fc):
    f = np.fft.rfftfreq(n, 1 / SR) + 1e-3
    return 1 / np.sqrt(1 + (fc / f) ** 4)


def room(n, secs=1.5, seed=5):
    """stereo room: decaying noise, darker as it fades, 18 ms late"""
    r = np.random.default_rng(seed)
    m = int(secs * SR)
    t = np.arange(m) / SR
    ir = np.zeros((2, n), np.float32)
    for lo, hi, rt in ((250, 900, 1.0), (900, 3000, 0.85), (3000, 8000, 0.5)):
        sos = signal.butter(2, [lo, hi], 'band', fs=SR, output='sos')
        ir[:, int(0.018 * SR) : int(0.018 * SR) + m] += (
            signal.sosfilt(sos, r.standard_normal((2, m))) * np.exp(-6.9 * t / (rt * secs)) * (1 - np.exp(-t / 0.008))
        )
    return ir / np.sqrt((ir**2).sum(1, keepdims=True))


def limit(x, ceil=-2.0, wrap=True):
    mode = 'wrap' if wrap else 'nearest'
    up = signal.resample_poly(x, 2, 1, axis=1)
    pk = np.abs(up).max(0).reshape(-1, 2).max(1)
    g = np.minimum(1, 10 ** (ceil / 20) / np.maximum(pk, 1e-9))
    w = int(0.006 * SR)
    g = ndimage.minimum_filter1d(g, 4 * w + 1, mode=mode)
    for _ in range(2):
        g = ndimage.uniform_filter1d(g, 2 * w + 1, mode=mode)
    return x * g, 20 * np.log10(g.min())


TARGET = [(20, -14), (40, -3), (63, -1), (100, -.5), (160, -1.5), (250, -3), (400, -4.5), (630, -6), (1000, -8), (1600, -9.5), (2500, -11), (4000, -12.5), (6300, -15), (10000, -19), (16000, -29)]


def balance(X, n, strength=0.55, most=4.5):
    """gentle correction towards the long-term spectrum of a natural full mix"""
    f = np.fft.rfftfreq(n, 1 / SR)
    P = (np.abs(X) ** 2).sum(0)
    pts = []
    for fc, db in TARGET[1:-1]:
        m = (f >= fc / 1.26) & (f < fc * 1.26)
        pts.append((fc, db - 10 * np.log10(P[m].sum() + 1e-20)))
    mid = np.median([d for _, d in pts])
    pts = [(fc, float(np.clip((d - mid) * strength, -most, most if fc > 90 else 1.5))) for fc, d in pts]
    return curve(n, [(10, pts[0][1])] + pts + [(21000, pts[-1][1])]), pts


def ride(x, ratio=0.4, most=4.0):
    """evens out the sections by half their difference: slow circular gain from 3 s loudness"""
    e = (kweight(np.concatenate([x[:, -SR:], x], 1))[:, SR:] ** 2).sum(0)
    h = 441
    m = e[: len(e) // h * h].reshape(-1, h).mean(1)
    L = 10 * np.log10(ndimage.uniform_filter1d(m, 300, mode='wrap') + 1e-9)
    g = np.clip((10 * np.log10(m.mean()) - L) * ratio, -most, most)
    g = ndimage.uniform_filter1d(g, 120, mode='wrap')
    return x * 10 ** (np.interp(np.arange(x.shape[1]), np.arange(len(g)) * h + h / 2, g) / 20)


def song(s, want=-16.0, report=None):
    a = Arranger(s)
    parts = a.build()
    rng = random.Random(s['id'] + 'h')
    beat = 60 / s['tempo']
    loop = s['loop']
    tail = 4.0
    n = int(round(a.beats * beat * SR)) if loop else int((a.beats * beat + float(s.get('tail', 1.2))) * SR)
    F = np.zeros((2, n // 2 + 1), complex)
    W = F.copy()
    M = F.copy()
    levels = {}
    for name, notes in parts.items():
        if not notes:
            continue
        o = s['parts'][name]
        role = o['role']
        x = synth(midi(notes, o['inst'], s['tempo'], s['swing'], a.beats + tail / beat + 0.5, rng, role == 'bass'))
        off = int(round((0.5 * beat - LEAD) * SR))
        y = np.zeros((2, n), np.float64)
        if loop:  # fold the ringing end onto the start
            for k in range(0, x.shape[1], n):
                c = x[:, k : k + n]
                y[:, : c.shape[1]] += c
            y = np.roll(y, -off, axis=1)
        else:
            c = x[:, off : off + n]
            y[:, : c.shape[1]] = c
        L = lufs(y)
        g = LEVEL[role] + float(o.get('gain', 0)) - L - 20
        levels[name] = round(L, 1)
        p = float(o.get('pan', PAN[role])) * np.pi / 4 + np.pi / 4
        Y = np.fft.rfft(y * 10 ** (g / 20) * np.array([[np.cos(p)], [np.sin(p)]]) * 2**0.5, axis=1) * hpf(n, float(o.get('hp', HPF[role])))
        F += Y
        W += Y * float(o.get('send', SEND[role]))
        if role == 'mel':
            M += Y
    lead = []
    if loop:  # hold the melody between 1 dB under and 3 dB over the rest, section by section
        m, r = np.fft.irfft(M, n, axis=1), np.fft.irfft(F - M, n, axis=1)
        up = np.zeros(n)
        for bar, k, *_ in a.sections:
            i, j = int(bar * a.bb * beat * SR), int((bar + k) * a.bb * beat * SR)
            d = lufs(m[:, i:j]) - lufs(r[:, i:j])
            lead.append(round(d, 1))
            if d > -9:
                up[i:j] = np.clip(d, -1, 3) - d
        up = ndimage.uniform_filter1d(up, int(0.08 * SR), mode='wrap')
        D = np.fft.rfft(m * (10 ** (up / 20) - 1), axis=1)
        F += D
        W += 0.3 * D
    wet = W * np.fft.rfft(room(n, float(s.get('room', 1.5))), axis=1) * 0.8
    X = F + wet
    g, pts = balance(X, n)
    x = np.fft.irfft(X * g * hpf(n, 28), n, axis=1)
    if not loop:
        f = int(0.25 * SR)
        x[:, -f:] *= np.linspace(1, 0, f) ** 2
        x[:, :32] *= np.linspace(0, 1, 32)
    if loop:
        x = ride(x)
    for _ in range(4):
        x *= 10 ** ((want - lufs(np.concatenate([x, x[:, :SR]], 1) if loop else x)) / 20)
        x, gr = limit(x, wrap=loop)
    return (
        x.astype(np.float32),
        dict(seconds=round(n / SR, 2), samples=n, limited=round(gr, 1), eq=[round(d, 1) for _, d in pts], stems=levels, lead=lead),
        a,
        parts,
    )


def encode(x, cue, q, tags=()):
    """16-bit with dither -> Ogg Vorbis, in its place in the game"""
    path = sheets.place(cue)
    r = np.random.default_rng(1)
    d = (r.random(x.shape) - r.random(x.shape)) / 32768 * 0.7
    pcm = np.clip(np.round((x + d * (np.abs(x) > 0)) * 32767), -32768, 32767).astype('<i2').T
    with tempfile.TemporaryDirectory() as t:
        wavfile.write(t + '/a.wav', SR, pcm)
        args = sum((['-c', f'{k}={v}'] for k, v in tags), [])
        subprocess.run(['oggenc', '-Q', '-s', '7', '-q', str(q), *args, '-o', path, t + '/a.wav'], check=True)
    sheets.enter_length(path)
