"""Makes the sounds of the game anew: build.py [music|effects|voices] [cue ...]"""
import glob, os, sys, warnings
from multiprocessing import Pool

os.environ.setdefault('OMP_NUM_THREADS', '1')
warnings.filterwarnings('ignore')
HERE = os.path.dirname(os.path.abspath(__file__))
sys.dont_write_bytecode = True
import render
from arrange import load


def one(s):
    warnings.filterwarnings('ignore')
    eff = s['id'].startswith('se_')
    x, info, a, parts = render.song(s, want=-16.0)
    tags = [] if eff else [('TITLE', s['title']), ('LOOPSTART', 0), ('LOOPLENGTH', x.shape[1])]
    render.encode(x, s['id'], 3 if eff else 2.2, tags)
    print(s['id'], info['seconds'], 's, limiter', info['limited'], 'dB, melody', info['lead'], flush=True)


def main():
    what = sys.argv[1] if len(sys.argv) > 1 else 'all'
    only = set(sys.argv[2:])
    songs = [s for f in sorted(glob.glob(HERE + '/*.score')) for s in load(f)]
    if what in ('all', 'music'):
        todo = [s for s in songs if not only or s['id'] in only]
        with Pool(min(8, os.cpu_count())) as p:
            for _ in p.imap_unordered(one, todo):
                pass
    if what in ('all', 'effects'):
        import effects

        effects.build(only)
    if what in ('all', 'voices'):
        import voices

        voices.build()


if __name__ == '__main__':
    main()
