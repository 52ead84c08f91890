"""Writes the table of a skit."""
import re, sys

from people import CAST, number, person, spoken
from tables import write
from wording import split2, wrap_en, wrap_ja

SKY = {"": "", "day": "/Daylight", "evening": "/Sunset", "night": "/Night"}     # for skits


class Skit:
    def __init__(self, head):
        self.id, place, self.title, self.title_en = [p.strip() for p in head.split("|")]
        self.place, _, time = place.partition("/")
        self.rows, self.en, self.cast = [["", 0, "", f"{{BG_{self.place.replace('-', '_')}{SKY[time]}}}", 0]], [], []
        self.time, self.flags = SKY[time][1:], 0

    def add(self, name, profile, face, text, effect, english=None, name_en=""):
        self.rows.append([name, profile, face, text, effect])
        if english is not None:
            self.en.append((len(self.rows), english, name_en))

    def line(self, line):
        word, _, rest = line.partition(" ")
        if m := re.fullmatch(r"([og]?\d\d)([nlsruytbwc])(?:/(\d+))?", word):
            text, english = split2(rest)
            who = person(m[1])
            self.last = (CAST[who]["name"], number(who), spoken(m[2], rest)[1])
            self.cast.append(who)
            self.add(*self.last, "\\n".join(wrap_ja(text)), int(m[3] or 0), "\\n".join(wrap_en(english)))
        elif word == "P":
            text, english = split2(rest)
            self.add("{_USERNAME}", 0, "通常", "\\n".join(wrap_ja(text)), 0, "\\n".join(wrap_en(english)))
        elif word == "X":
            names, _, rest = rest.partition(":")
            text, english = split2(rest)
            name, _, name_en = names.partition("/")
            self.add(name.strip(), 0, "通常", "\\n".join(wrap_ja(text)), 0, "\\n".join(wrap_en(english)), name_en.strip())
        elif word in ("+", "-"):
            self.add("", 0, "", f"{{FACE_{number(person(rest))}/{'Add' if word == '+' else 'Remove'}}}", 0)
        elif word == "?":
            question, *options = [o.strip() for o in rest.split("//")]
            choices = [re.fullmatch(r"(?:(\d+):)?(?:(\d+)s )?(.*)", o) for o in options]
            parts = [split2(question), *(split2(c[3]) for c in choices)]
            choice = lambda i: "".join(f"{{{kind}_{value}}}" for kind, value in zip(("OID", "DELAY"), choices[i].groups()) if value)
            self.base = self.flags
            self.options = len(parts) - 1
            self.flags += self.options + 1
            tag = lambda i: "{FLAG_" + "ABCDEFGHIJKLMNOPQRSTUVWXYZ"[self.base + i] + "}"
            self.tag = tag
            cell = lambda k: "\\n".join([parts[0][k]] + [p[k] + tag(i) + choice(i) for i, p in enumerate(parts[1:])])
            self.add("選択肢", self.last[1], self.last[2], cell(0), 0, cell(1))
        elif m := re.fullmatch(r"([123])>", word):
            n = int(m[1])
            if n > 1:
                self.add("", 0, "", self.tag(self.options), 0)
            self.add(self.tag(n - 1)[1:-1], 0, "", "", 0)
        elif word == "end":
            self.add(self.tag(self.options)[1:-1], 0, "", "", 0)
        else:
            sys.exit(f"skit {self.id}: {line}")

    def save(self, folder):
        name = f"skit{self.id:0>7}" if self.id.isdigit() else f"skit{self.id}"
        write(folder / f"{name}.csv", ["characterName", "profileId", "face", "talk", "effect"], self.rows)
        write(folder / f"{name}.en.csv", ["no", "talk", "name"], self.en)
        return [self.id, name, self.place, self.time, self.title, self.title_en,
                " ".join(dict.fromkeys(self.cast)), len(self.en)]
