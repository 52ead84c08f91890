#!/usr/bin/env python3
"""Deals the girls out to the schools of server/schools.csv anew, so that a player rarely sees a face again soon.

    python3 tools/line_ups.py        # then look at the changes, and play a few: Quorvin.Workbench chances
    python3 tools/line_ups.py --keep # after a change of strengths: new levels, and new girls only where levels aren't enough

In five matches in a row hardly anybody plays for two schools, and whoever leads one leads no other nearby. Strengths stay, and so do the schools of the
tutorial, the captains that the stories tell of, and the classes of the last chapter.
"""
import csv
import random
import sys
from collections import Counter, defaultdict
from math import exp

sys.dont_write_bytecode = True
from rules import LEVEL_MAX, ROOT, SPEED, STATUS_INIT, STATUS_MAX, girls
from strength import Cards

PATH = ROOT / "server/schools.csv"
# As a player meets them, one after the other.
ROADS = [range(101, 811), range(1001, 1007), range(1101, 1107)]
STATUS = list(zip(STATUS_INIT, STATUS_MAX))
TUTORIAL, CLASSES = {100, 101}, range(801, 811)       # the last chapter is played against the club itself
OWN = range(1, 12)                                    # every player has them from the first day, so they play for nobody else
SOON, CHAPTER = 5, 10
SEEN = {"nine": 1, "pitcher": .5, "bench": .25}       # how much of her one sees
STRENGTH = 100000                                     # against a hundredth of it, two faces in a row weigh less
TRIES = 1_000_000
LEAD_OFF, CLEAN_UP = "run small hit all glove clutch arm slug".split(), "hit clutch slug arm all small run glove".split()

K = Cards()
CLUB = {g["id"]: g for g in girls() if not g["visitor"]}
profile = lambda card: int(K.card[card]["characterProfileId"])
rarity = lambda card: int(K.card[card]["rarity"])
CARDS = defaultdict(dict)
for card in sorted(K.card):
    if card > 1_000_000 and profile(card) in CLUB:
        CARDS[profile(card)].setdefault(rarity(card), card)


def card_of(girl, best):
    """the best that girls of her school have, or her first"""
    return CARDS[girl][max((r for r in CARDS[girl] if r <= best), default=min(CARDS[girl]))]


class Place:
    """One of thirteen: a position, or a role on the bench"""

    def __init__(self, school, position, role, card, level):
        self.school, self.position, self.role, self.card, self.level = school, position, role, card, level
        self.girl, self.captain, self.points = profile(card), card == school.captain, {}
        self.kind = "nine" if position else "pitcher" if role else "bench"
        self.fixed = school.id in TUTORIAL or self.girl not in CLUB

    def bounds(self):
        """her points at the first and at the last level"""
        if self.girl not in self.points:
            card, share = (self.school.card(self.girl), 1 if self.position else 3 / 4) if self.girl in CLUB else (self.card, 1)
            levels = (1, LEVEL_MAX[rarity(card)]) if self.girl in CLUB else (self.level, self.level)
            self.points[self.girl] = [sum(K.member(card, level, self.position, 1 if self.position == 1 else self.role)) * share / 10 for level in levels]
        return self.points[self.girl]

    def suits(self, girl):
        """0 is best, None impossible"""
        if girl in OWN and self.school.id not in CLASSES:
            return None
        card = self.school.card(girl)
        if self.kind == "bench":
            return None if CLUB[girl]["pitcher"] else 0
        if CLUB[girl]["pitcher"] != (self.position == 1 or self.role > 0):
            return None
        fit = K.fits(card, self.position, 1 if self.position == 1 else self.role)
        return {4: 0, 3: 0, 2: 3}.get(fit, 12 if self.role and fit else None)


class School:
    def __init__(self, row):
        self.row, self.id, self.strength, self.captain = row, int(row["id"]), int(row["strength"]), int(row["captain"])
        lineup, bench = ([tuple(map(int, member.split(":"))) for member in row[name].split()] for name in ("lineup", "bench"))
        self.changed = K.team(lineup, bench) != self.strength
        self.places = [Place(self, position, 0, card, level) for position, card, level in lineup] + [Place(self, 0, role, card, level) for card, level, role in bench]
        self.best = min(range(5), key=lambda best: sum(p.card != card_of(p.girl, best) for p in self.places if p.girl in CLUB))
        self.element = Counter(CLUB[p.girl]["element"] for p in self.places if p.girl in CLUB).most_common(1)[0][0]
        if self.id in CLASSES:
            for p in self.places:
                p.fixed |= self.belongs(p.girl) == 0
        while self.changed and self.best < 4 and self.bounds()[1] < self.strength:
            self.best += 1
            for p in self.places:
                p.points.clear()

    def belongs(self, girl):
        """0 if she is one of them: of the same class or element"""
        if self.id in CLASSES:
            year, letter = divmod(self.id - 801, 3)
            own = f"{year + 1}-{'ABC'[letter]}" if year < 3 else "3-"
            return 0 if CLUB[girl]["art"]["class"].startswith(own) else 2
        return 0 if CLUB[girl]["element"] == self.element else 1

    def card(self, girl):
        return card_of(girl, self.best)

    def bounds(self):
        return [sum(p.bounds()[i] for p in self.places) for i in (0, 1)]

    def misses(self):
        """by how much of its strength they are too strong at their first levels, or too weak at their last ones"""
        low, high = self.bounds()
        return max(0, low - self.strength, self.strength - high) / self.strength


def near(distance, one, other):
    """how much it disturbs that a girl has both places"""
    seen = SEEN[one.kind] * SEEN[other.kind]
    if distance < SOON:
        return seen * (220 - 20 * distance)
    return seen * ((40 if one.captain or other.captain else 0) + (CHAPTER - distance) ** 2) if distance < CHAPTER else 0


def levels(school):
    """Everybody is as good as the best cards of the school, as far as her own goes; pitchers throw as hard."""
    def at(growth):
        for p in school.places:
            if p.girl in CLUB:
                p.card = school.card(p.girl)
                scale = SPEED if p.position == 1 or p.role else STATUS
                (first, last), (low, high), top = scale[school.best], scale[rarity(p.card)], LEVEL_MAX[rarity(p.card)]
                p.level = max(1, min(top, round(1 + (first + (last - first) * growth - low) / (high - low) * (top - 1))))
        return abs(K.team(*members(school)) - school.strength)
    at(min((n / 500 for n in range(501)), key=at))


def members(school):
    """the nine in batting order, and the bench"""
    nine = [p for p in school.places if p.position > 1]
    arch = lambda p: CLUB[p.girl]["arch"] if p.girl in CLUB else "slug"
    order = sorted(nine, key=lambda p: LEAD_OFF.index(arch(p)))[:2]
    order += sorted((p for p in nine if p not in order), key=lambda p: CLEAN_UP.index(arch(p)))
    return ([(p.position, p.card, p.level) for p in order + [p for p in school.places if p.position == 1]],
        [(p.card, p.level, p.role) for p in school.places if not p.position])


class Road:
    def __init__(self, schools, chance):
        self.schools, self.random, self.where = schools, chance, defaultdict(dict)
        self.choose_captains()
        for i, school in enumerate(schools):
            for place in school.places:
                self.where[place.girl][i] = place
        self.free = [(i, p) for i, school in enumerate(schools) for p in school.places if not p.fixed]
        self.choice = {id(p): [(g, p.suits(g)) for g in CLUB if p.suits(g) is not None] for _, p in self.free}

    def choose_captains(self):
        """Who leads a school leads no other one nearby."""
        led = defaultdict(list)
        for i, school in enumerate(self.schools):
            led[next(p.girl for p in school.places if p.captain)].append(i)
        for i, school in enumerate(self.schools):
            place = next(p for p in school.places if p.captain)
            if not place.fixed and any(0 < abs(i - j) < CHAPTER for j in led[place.girl]):
                led[place.girl].remove(i)
                place.captain = False
                taken = {p.girl for p in school.places if p.fixed}
                spots = [(p, g) for p in school.places if p.kind == "nine" for g in ([p.girl] if p.fixed else CLUB.keys() - taken) if p.suits(g) == 0]
                place, girl = min(spots, key=lambda s: (any(abs(i - j) < CHAPTER for j in led[s[1]]), len(led[s[1]]), school.belongs(s[1]), rarity(school.card(s[1])) < school.best, self.random.random()))
                for other in school.places:
                    if other.girl == girl:
                        other.girl = place.girl
                place.girl, place.captain = girl, True
                led[girl].append(i)
            place.fixed = True

    def cost(self, girl, i, place):
        return sum(near(abs(i - j), place, other) for j, other in self.where[girl].items() if j != i) + (1000 if place.suits(girl) is None else place.suits(girl)) + self.schools[i].belongs(girl)

    def deal(self, tries, keep):
        free = [(i, p) for i, p in self.free if not keep or p.school.changed and p.school.misses()]
        for n in range(tries if free else 0):
            heat = (0 if keep else 12) * (1 - n / tries) ** 2 + .05
            i, place = self.random.choice(free)
            school, old = self.schools[i], place.girl
            new, _ = self.random.choice(self.choice[id(place)])
            other = self.where[new].get(i)
            if new == old or other and (other.fixed or other.suits(old) is None):
                continue
            before = self.cost(old, i, place) + (self.cost(new, i, other) if other else 0) + STRENGTH * school.misses()
            place.girl = new
            if other:
                other.girl = old
            after = self.cost(new, i, place) + (self.cost(old, i, other) if other else 0) + STRENGTH * school.misses()
            if after <= before or self.random.random() < exp((before - after) / heat):
                del self.where[old][i]
                if other:
                    self.where[old][i] = other
                self.where[new][i] = place
            else:
                place.girl = old
                if other:
                    other.girl = new


def main():
    keep = "--keep" in sys.argv
    with PATH.open(encoding="utf-8", newline="") as f:
        schools = [School(row) for row in csv.DictReader(f)]
    for road in ROADS:
        chosen = [s for s in schools if s.id in road]
        Road(chosen, random.Random(1)).deal(TRIES * len(chosen) // 80, keep)
        for school in chosen:
            if all(p.girl == profile(p.card) for p in school.places) and not school.changed:
                continue
            levels(school)
            nine, bench = members(school)
            school.row |= {"captain": next(p.card for p in school.places if p.captain), "strength": K.team(nine, bench),
                "lineup": " ".join(":".join(map(str, m)) for m in nine), "bench": " ".join(":".join(map(str, m)) for m in bench)}
    with PATH.open("w", encoding="utf-8", newline="") as f:
        out = csv.DictWriter(f, schools[0].row, lineterminator="\n")
        out.writeheader()
        out.writerows(school.row for school in schools)


if __name__ == "__main__":
    main()
