"""The people of the stories, and their faces."""
import json
from pathlib import Path

CONTENT = Path(__file__).resolve().parent.parent
CAST = {person["id"]: person for file in ("art/characters/characters.json", "art/characters/others.json", "story/guests.json")
        for person in json.loads((CONTENT / file).read_text("utf-8"))}
FIRST = {"c": 0, "o": 900, "g": 920}  # first numbers of the club, the people around it, and the rival captains
FACE = {"n": ("01", "通常"), "l": ("02", "笑い"), "s": ("03", "悲しみ"), "r": ("04", "真剣"), "u": ("05", "びっくり"), "z": ("06", ""),
        "y": ("07", "叫び"), "t": ("08", "涙"), "b": ("09", "照れ"), "w": ("10", "驚き"), "c": ("11", "嘆き")}
MOODS = {"n": "Calm", "l": "Happy", "s": "Sad", "r": "Serious", "u": "Surprised", "b": "Shy"}      # for lines outside of stories
ALOUD = {"r": "y", "u": "w", "s": "c"}
EXPRESSION = {"n": "normal", "l": "laugh", "s": "sad", "r": "serious", "u": "surprised", "y": "shout", "t": "tears", "b": "shy", "w": "gasp", "c": "wail"}     # the same in close-ups


def person(word):
    """Adds the c of the club's ids: 02 becomes c02, o05 and g04 stay."""
    return word if word[0] in "og" else "c" + word


def spoken(face, words):
    """The face for these words. An exclamation mark opens her mouth, but not in brackets, which are for thoughts and whispers."""
    return FACE[ALOUD.get(face, face) if words[0] != "(" and "!" in words.partition("|")[0] else face]


def number(who):
    return FIRST[who[0]] + int(who[1:])


def profile(who):
    """The profile of a girl of the club. The visiting captains o05 to o08 are 61 to 64."""
    return int(who[1:]) + (56 if who[0] == "o" else 0)
