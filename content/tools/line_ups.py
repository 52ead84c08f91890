#!/usr/bin/env python3
"""Changes the cards of schools until they have the `strength` in server/schools.csv. Run it after editing that column.

    python3 tools/line_ups.py        # then check the changes with: Workbench chances

It changes levels first, and cards of another rarity only if that isn't enough. The column `girls` stays the same.
"""
import sys
from collections import defaultdict

sys.dont_write_bytecode = True
from rules import LEVEL_MAX, ROOT, SPEED, STATUS_INIT, STATUS_MAX
from strength import Cards, load, recommend, save

PATH = ROOT / "server/schools.csv"
STATUS = list(zip(STATUS_INIT, STATUS_MAX))
STEPS, CLOSE = 500, .005

K = Cards()
CARDS = defaultdict(dict)           # the cards of each girl of the club, by rarity
for card, row in sorted(K.card.items()):
    CARDS[row["characterProfileId"]].setdefault(int(row["rarity"]), card)


def rarity(card):
    return int(K.card[card]["rarity"])


def members(cell):
    return [tuple(map(int, member.split(":"))) for member in cell.split()]


def at(card, pitches, best, growth):
    """the girl's card of at most that rarity, at the level where it equals the best cards of her team"""
    own = CARDS[K.card[card]["characterProfileId"]]
    card = own[max((r for r in own if r <= best), default=min(own))]
    scale, top = SPEED if pitches else STATUS, LEVEL_MAX[rarity(card)]
    (first, last), (low, high) = scale[best], scale[rarity(card)]
    return card, max(1, min(top, round(1 + (first + (last - first) * growth - low) / (high - low) * (top - 1))))


def teams(lineup, bench):
    """all possible line-ups, the most similar ones first"""
    now = max(rarity(card) for _, card, _ in lineup)
    for best in sorted(range(5), key=lambda best: abs(best - now)):
        for growth in range(STEPS + 1):
            yield ([(position, *at(card, position == 1, best, growth / STEPS)) for position, card, _ in lineup],
                [(*at(card, role > 0, best, growth / STEPS), role) for card, _, role in bench])


def main():
    schools = load(PATH)
    for school in schools:
        lineup, bench, wanted = members(school["lineup"]), members(school["bench"]), int(school["strength"])
        if K.team(lineup, bench) == wanted:
            continue
        misses = lambda team: abs(K.team(*team) - wanted)
        found = min(teams(lineup, bench), key=lambda team: (misses(team) > wanted * CLOSE, 0 if misses(team) <= wanted * CLOSE else misses(team)))
        school |= {"strength": K.team(*found), **{name: " ".join(":".join(map(str, m)) for m in part) for name, part in zip(("lineup", "bench"), found)}}
        print(school["id"], school["name"], wanted, "->", school["strength"])
    save(PATH, schools)
    recommend({s["id"]: int(s["strength"]) for s in schools})


if __name__ == "__main__":
    main()
