"""Where the sounds belong: each lies beside the cues.json that names it."""
import glob, os, re, struct

SOUND = os.path.join(os.path.dirname(os.path.abspath(__file__)), '../../../content/sound')


def place(cue):
    """a new one still has to be entered in the cues.json of its folder"""
    found = glob.glob(f'{SOUND}/*/{cue}.ogg')
    path = found[0] if found else f"{SOUND}/{cue if cue.startswith('bgm_') else 'se_download'}/{cue}.ogg"
    os.makedirs(os.path.dirname(path), exist_ok=True)
    return path


def enter_length(path):
    """The last page of an ogg file tells how many samples it has; where cues.json names them, it must be the same number."""
    cue, sheet = os.path.basename(path), os.path.dirname(path) + '/cues.json'
    if not os.path.exists(sheet):
        return
    d = open(path, 'rb').read()
    i = d.rfind(b'OggS')
    samples = struct.unpack('<q', d[i + 6 : i + 14])[0]
    old = open(sheet, encoding='utf-8').read()
    new = re.sub(rf'("file": "{re.escape(cue)}", "length": )\d+', rf'\g<1>{samples}', old)
    if new != old:
        open(sheet, 'w', encoding='utf-8').write(new)
