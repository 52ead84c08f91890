#!/usr/bin/env python3
"""Writes server/namesakes.csv: uniforms and teams of schools that have no girls of their own, only the name of their region.

    python3 tools/namesakes.py       # after a change of schools, girls or palettes

Girls of other regions play for them, each in her usual position and with her usual number. Captains and starting pitchers are left out. No two
teams have many girls in common, or the same pitcher if there are enough others. In a region, no two schools wear the same
palette.
"""
import json
import random
import sys
from collections import Counter

sys.dont_write_bytecode = True
from rules import ART, ROOT, read
from strength import load, save

SUFFIXES = 12                       # namesakes per region; suffix 12 is for the player's own classes
BENCH = [{"P"}, {"P"}, {"C", "1B", "2B", "3B", "SS"}, {"LF", "CF", "RF"}]
PLACES = [{p} for p in ("P", "C", "1B", "2B", "3B", "SS", "LF", "CF", "RF")] + BENCH
FIRST_STAGES = 30                   # those of the first three chapters
TAKEN = {"home", "clover", "target"}        # used by the player's school and by the fair

# Badges and palettes that suit each region.
SIGNS = {
    1: ("wave boat anchor fish", "shiomi harbour brook"), 2: ("snow rabbit peak", "brook kirimine mist"),
    3: ("sprout frog butterfly", "forest sprout canola"), 4: ("boat fish wave", "brook shiomi harbour"),
    5: ("cloud sun butterfly", "mist kirimine canola"), 6: ("sun wave boat", "sunset crimson shiomi"),
    7: ("magnolia butterfly sprout", "violet magnolia sprout"), 8: ("moon snow star", "night mist brook"),
    9: ("wave anchor tower fish", "shiomi harbour brook"), 10: ("orange", "sunset honey canola"),
    11: ("fish wave anchor", "rabbit crimson shiomi"), 12: ("sun bee butterfly", "honey sunset canola"),
    13: ("peak sun feather", "crimson sunset hayabusa"), 14: ("rice frog sprout", "paddy canola sprout"),
    15: ("tower gear bell", "mist night paddy"), 16: ("anchor boat sun", "sunset harbour night"),
}

KIT = json.loads((ART / "kit.json").read_text("utf-8"))
SCHOOLS = [s for s in load(ROOT / "server/schools.csv") if s["girls"] and int(s["suffix"]) < SUFFIXES]
GIRLS = [g for g in json.loads((ART / "girls.json").read_text("utf-8")) if str(g["school"]) in {s["id"] for s in SCHOOLS}]


def main():
    chance, helps, pitches, meets = random.Random(1), Counter(), Counter(), Counter()
    regions = [int(r["id"]) for r in read("Local")]
    home = {int(girl): int(s["localId"]) for s in SCHOOLS for girl in s["girls"].split()}
    stars = {int(star) for s in SCHOOLS for star in (s["captain"], s["girls"].split()[0])}
    # Girls whose own school is an opponent on the steps can't be captains here. Those from the first chapters don't play here at all,
    # if possible: there aren't enough pitchers.
    schools = {r["id"]: r["schoolId"] for r in load(ROOT / "server/matches.csv")}
    met = [schools[r["matchId"]] for r in read("OrivelleStairsGameStage")]
    known, first = ({int(girl) for s in SCHOOLS if s["id"] in stages for girl in s["girls"].split()} for stages in (met, met[:FIRST_STAGES]))
    worn = {region: Counter(s["palette"] for s in SCHOOLS if int(s["localId"]) == region) for region in regions}
    badges = {region: Counter(s["badge"] for s in SCHOOLS if int(s["localId"]) == region) for region in regions}
    there = {region: set() for region in regions}
    rows = []
    # A region with its own schools needs fewer namesakes, so the teams that are really used choose first.
    others = {region: len({s["name"] for s in SCHOOLS if int(s["localId"]) == region}) for region in regions}
    sisters = {(int(s["suffix"]), int(s["localId"])) for s in load(ROOT / "server/sisters.csv")}
    places = [(suffix, region) for suffix in range(SUFFIXES) for region in regions]
    for suffix, region in sorted(places, key=lambda place: place not in sisters and place[0] + others[place[1]] >= SUFFIXES):
        team = []
        for place in PLACES:
            def disturbs(girl):
                id, look = int(girl["id"][1:]), girl["look"]
                alike = sum(look["hair"] == other["look"]["hair"] for other in team) + 2 * sum(look["back"] == other["look"]["back"] for other in team)
                together = sum(meets[frozenset((id, int(other["id"][1:])))] for other in team) + sum(girl["school"] == other["school"] for other in team)
                same = any(girl["number"] == other["number"] for other in team)
                return id in first and "P" not in place, same, (pitches[id] > 0) == (not team), 4 * helps[id] + 3 * together + alike, chance.random()
            free = [g for g in GIRLS if g["position"] in place and int(g["id"][1:]) not in stars | there[region] and home[int(g["id"][1:])] != region]
            team.append(min(free, key=disturbs))
            there[region].add(int(team[-1]["id"][1:]))
        ids = [int(girl["id"][1:]) for girl in team]
        helps.update(ids)
        pitches[ids[0]] += 1
        meets.update(frozenset((a, b)) for a in ids for b in ids if a < b)
        signs, colors = (words.split() for words in SIGNS[region])
        palette = min(sorted(KIT["palettes"]["team"].keys() - TAKEN), key=lambda p: (worn[region][p], p not in colors, chance.random()))
        badge = min(sorted(set(KIT["badges"]["list"]) - TAKEN), key=lambda b: (b not in signs, badges[region][b], chance.random()))
        worn[region][palette] += 1
        badges[region][badge] += 1
        rows.append({"id": region * 100 + suffix, "palette": palette, "badge": badge, "captain": min([chance.choice(ids[:9]), *ids[:9]], key=lambda girl: girl in known), "girls": " ".join(map(str, ids))})
    save(ROOT / "server/namesakes.csv", sorted(rows, key=lambda row: row["id"]))
    print(len(rows), "teams; a girl helps", max(helps.values()), "of them at most")


if __name__ == "__main__":
    main()
