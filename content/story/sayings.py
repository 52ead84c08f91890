"""Collects what girls say outside of stories: their lines, and the talk in town."""
import json, re, sys

from people import CONTENT, MOODS, person, profile
from tables import write
from wording import ja, split2

SOURCE = CONTENT / "story/source"
KINDS = ["greeting_morning", "greeting_noon", "greeting_evening", "greeting_night", "home", "home", "at_bat", "hit",
         "home_run", "strikeout", "out", "win", "lose", "level_up", "login_bonus", "practice", "thanks", "beyond"]
COSTUMES = [1, 1, 3, 3, 4, 1]  # school uniform, practice wear and track suit, by time of day
SISTERS = ["sister_asks", "sister_accepts", "sister_practice"]


def sisters():
    """Reads source/sisters.txt: the number of a school, then one line for each of SISTERS."""
    rows = [line for line in (SOURCE / "sisters.txt").read_text("utf-8").splitlines() if line and line[0] != "#"]
    yield from zip(*[iter(rows)] * (len(SISTERS) + 1), strict=True)


def lines():
    """Reads source/lines-*.txt: a character id, then one line for each of KINDS; after "P", the lines of the pitchers.
    A line can begin with a face, as in stories, if its punctuation would suggest another one."""
    kinds = {}
    for source in sorted(SOURCE.glob("lines-*.txt")):
        who, n, pitchers = None, 0, False
        for line in [*source.read_text("utf-8").splitlines(), "P"]:
            line = line.strip()
            if not line or line[0] == "#":
                continue
            if line == "P" or re.fullmatch(r"[co]\d\d", line):
                if who and n != (needed := 1 if pitchers else len(KINDS)):
                    sys.exit(f"{source.name}: {who} has {n} lines instead of {needed}{' below P' * pitchers}")
                pitchers, who, n = pitchers or line == "P", None if line == "P" else line, 0
                continue
            face, words = re.fullmatch(r"(?:([nlsrub]) )?(.*)", line).groups()
            kind = "pitcher_strikeout" if pitchers else KINDS[n]
            kinds.setdefault(kind, []).append([who, profile(who), *split2(words), MOODS.get(face, "")])
            n += 1
    for line in (SOURCE / "worries.txt").read_text("utf-8").splitlines():
        if line and line[0] != "#":
            who, _, words = line.partition(" ")
            kinds.setdefault("worry", []).append(["c" + who, int(who), *split2(words), ""])
    for n, line in enumerate(line for line in (SOURCE / "journey-words.txt").read_text("utf-8").splitlines() if line[0] != "#"):
        who, _, words = line.partition(" ")
        kinds.setdefault(("journey_choice", "journey_on")[n % 2], []).append([person(who), profile(person(who)), *split2(words), ""])
    for school, *words in sisters():
        for kind, line in zip(SISTERS, words, strict=True):
            kinds.setdefault(kind, []).append([school, 0, *split2(line), ""])
    return kinds


def doing(place, nth):
    """What girls do in a room: some walk, some stand, and half of those in the clubroom sit (1 and 2 are cushions, where they can eat, 3 and 4 the sofa, 5 a stool)."""
    if place == 13 and nth % 2:
        return {"positionId": nth // 2 % 5 + 1, "motion": 4 if nth % 10 == 1 else 2}
    return {"motion": nth // 2 % 2} if place in (3, 7, 13) else {}


def town():
    """Writes data/Map/Data/MobSerifLibrary.json and its English from source/town.txt."""
    rows, english, who = [], [], 0
    for line in (SOURCE / "town.txt").read_text("utf-8").splitlines():
        if line[:1] == "@":
            who = int(line[1:])
        elif line and line[0] != "#":
            place, moment, words = line.split(" ", 2)
            time, _, looks = moment.partition(":")
            motion, face, answer = looks.split("/") if looks else ("-", 0, 1)
            before, before_en, after, after_en = [part.strip() for part in words.split("|")]
            key, time = who * 10 + sum(row["profileId"] == who for row in rows) + 1, "mlbpah".index(time)
            rows.append({"id": key, "profileId": who, "location": int(place), "timePeriod": time, "costume": COSTUMES[time],
                         **doing(int(place), sum((row["location"], row["timePeriod"]) == (int(place), time) for row in rows)),
                         **({} if motion == "-" else {"motion": int(motion)}),
                         **{field: int(shown) for field, shown in (("facialBeforeTap", face), ("facialAfterTap", answer)) if int(shown)},
                         "serifBeforeTap": ja(before), "serifAfterTap": ja(after)})
            english += [(key, "serifBeforeTap", before_en), (key, "serifAfterTap", after_en)]
    text = ",\n".join("    " + json.dumps(row, ensure_ascii=False) for row in rows)
    (CONTENT / "data/Map/Data/MobSerifLibrary.json").write_text(f'{{\n  "mobSerifs": [\n{text}\n  ]\n}}\n', "utf-8")
    write(CONTENT / "texts/MobSerif.en.csv", ["id", "field", "text"], english)
    return len(rows)
