"""The part of economy.py that simulates how a school spends its earnings on its team."""
import csv
import json
from collections import Counter, defaultdict
from math import prod
from pathlib import Path

from rules import EXCESS_ONE, EXCESS_TOTAL, LEVEL_MAX, SLOTS, read
from strength import Cards

SERVER = Path(__file__).resolve().parent.parent / "server"
load = lambda name: json.loads((SERVER / name).read_text("utf-8"))
rows = lambda name: list(csv.DictReader((SERVER / name).open(encoding="utf-8", newline="")))
number = lambda r: {k: int(v) if v.lstrip("-").isdigit() else v for k, v in r.items()}


def grouped(table, key):
    out = defaultdict(list)
    for r in read(table):
        out[int(r[key])].append(number(r))
    return out


K = Cards()
NEW, CONSTANTS = load("newplayer.json"), load("constants.json")
PER_LEVEL = CONSTANTS["character"]["combine"]["clubBudgetPerLevel"]
EXP = defaultdict(dict)
for r in read("GrowthType"):
    EXP[int(r["growthType"])][int(r["level"])] = int(r["exp"])
RAISED = next(int(r["targetId"]) for r in read("Mission") if r["type"] == "Mission::Type::Raised")
AWAKEN = {int(r["baseCharacterId"]): number(r) for r in read("Awakening")}
MATERIAL = grouped("AwakeningMaterialRequirement", "awakeningId")
TRUST_ITEMS = grouped("TrustRankMaterialRequirement", "rank")
TRUST_POINT = {(r["trustGrowthGroup"], int(r["rank"]), int(r["level"])): int(r["requirePoint"]) for r in read("TrustGrowthCurve")}
TRUST_GROUP = {int(r["id"]): r["trustGrowthGroup"] for r in read("CharacterProfile")}
STATUSES = ("meet", "power", "agility", "defence", "accuracy", "stamina")
TRUST = {(int(r["characterProfileId"]), int(r["rank"]), int(r["level"])): sum(int(r[n]) for n in STATUSES) for r in read("TrustEffect")}
TRUST_NODES = grouped("TrustNode", "characterProfileId")
SKILL = {i: number(r) for i, r in K.skill.items()}
TREE = defaultdict(dict)
for s in SKILL.values():
    TREE[s["skillTreeId"]][s["level"]] = s
LESSON = defaultdict(list)
for r in read("SkillFormula"):
    LESSON[int(r["skillId"])].append(number(r))
LEARNS = {c: {SKILL[s]["skillTreeId"] for s in skills if s in SKILL} for c, skills in K.learned.items()}
# The strength from trust skills, by the number of unlocked points on the board.
TRUST_SKILL = {points: sum(SKILL[int(r["skillId"])]["gradePoint"] for r in read("TrustNodeSkill") if r["trustNodeSkillCategoryId"] == "1" and int(r["requirePoint"]) == points) for points in range(6)}
EXCESS = {int(r["groupId"]): [int(r[n]) for n in STATUSES] for r in reversed(read("CharacterExcess"))}
NODES = {int(r["id"]): number(r) for r in read("TacticNode")}
PARENTS = defaultdict(list)
for r in read("TacticNodeRelation"):
    PARENTS[int(r["nodeId"])].append(int(r["parentNodeId"]))
CRESTS = sorted((number(r) | {"slots": r["shape"].count("1")} for r in read("Emblem")), key=lambda r: (r["groupId"], r["rank"]))
CREST_NEEDS = {int(r["emblemId"]): number(r) for r in read("EmblemCondition")}
RING, CIRCLES = CONSTANTS["emblem"]["positionSlot"], CONSTANTS["buddyAchievement"]["slot"]
FRIENDS = {i: [r["characterProfileId"] for r in rs] for i, rs in grouped("BuddyAchievementCharacter", "buddyAchievementId").items()}
CIRCLE = grouped("BuddyAchievementRank", "buddyAchievementId")
CIRCLE_CURVE = {int(r["id"]): [c for c in read("BuddyAchievementGrowthCurve") if c["groupId"] == r["growthCurveGroupId"] and c["type"].endswith("TrustRank")] for r in read("BuddyAchievement")}


class Team:
    """The team and everything that makes it stronger. `stock` has the items by (type, id), `exp` the experience by card."""

    def __init__(self):
        self.stock, self.exp = Counter(), {}
        self.trust, self.bond = defaultdict(lambda: (1, 1)), Counter()
        self.skills, self.talents, self.breaks = defaultdict(dict), defaultdict(int), Counter()
        self.nodes = set(NEW["tactics"])

    def add(self, what, n=1, target=0):
        """counts something for the missions"""

    # ---- strength
    def level(self, card):
        row = K.card[card]
        top, curve = LEVEL_MAX[int(row["rarity"])], EXP[int(row["growthType"])]
        return max(l for l in range(1, top + 1) if curve[l] <= self.exp[card])

    def extra(self, card):
        """the points from trust, limit breaks, and skills that she has learned or improved"""
        p = profile(card)
        rank, level = self.trust[p]
        board = sum(n["point"] for n in TRUST_NODES[p] if (n["requireTrustRank"], n["requireTrustLevel"]) <= (rank, level))
        taught = sorted((TREE[tree][l]["gradePoint"] for tree, l in self.skills[p].items()), reverse=True)[:SLOTS[int(K.card[card]["rarity"])]]
        talents = sum(grade(tree, self.talents[p, tree] or first) - grade(tree, first) for tree, first in inborn(card) if self.talents[p, tree] > first)
        return TRUST[p, rank, level] + TRUST_SKILL[min(board, 5)] + sum(taught) + talents + self.broken(card)

    def broken(self, card):
        best = sorted(EXCESS.get(int(K.card[card]["groupId"]), [0]), reverse=True)
        n = min(EXCESS_TOTAL, self.breaks[int(K.card[card]["groupId"])])
        return sum(gain * max(0, min(EXCESS_ONE, n - i * EXCESS_ONE)) for i, gain in enumerate(best))

    def pick(self):
        """chooses the best team, beginning with positions that few girls can play"""
        lv = {c: self.level(c) for c in self.exp}
        worth = {c: self.extra(c) for c in lv}
        used, self.team = set(), []
        for p in (1, 2, 6, 8, 4, 5, 3, 7, 9):
            free = [c for c in lv if profile(c) not in used]
            fit = [c for c in free if K.fits(c, p, 1 if p == 1 else 0) >= 2] or free
            c = max(fit, key=lambda c: prod(K.member(c, lv[c], p, 1 if p == 1 else 0, worth[c])))
            used.add(profile(c))
            self.team.append((p, c, lv[c]))
        self.bench = []
        for role in (2, 4, 0, 0):
            rest = [c for c in lv if profile(c) not in used and (K.card[c]["pitcherStatusId"] != "0") == (role > 0)]
            if rest:
                c = max(rest, key=lambda c: prod(K.member(c, lv[c], 0, role, worth[c])))
                used.add(profile(c))
                self.bench.append((c, lv[c], role))
        self.strength = K.team(self.team, self.bench, lambda c: worth[c]) + self.crests() + self.circles()

    def crests(self):
        """places the best crests that fit on the ring, and returns their points"""
        held = {}
        for crest in CRESTS:
            need = CREST_NEEDS.get(crest["id"])
            know = sum(skills.get(need["requireSkillTreeId"], 0) >= need["requireSkillLevel"] for skills in self.skills.values()) if need else 0
            if (not need or know >= need["requireCharacterCount"]) and held.get(crest["groupId"], {"rank": 0})["rank"] == crest["rank"] - 1:
                held[crest["groupId"]] = crest
        room, points, self.placed = RING, 0, []
        for crest in sorted(held.values(), key=lambda c: -SKILL[c["skillId"]]["gradePoint"] / c["slots"]):
            if crest["slots"] <= room:
                room -= crest["slots"]
                points += SKILL[crest["skillId"]]["gradePoint"]
                self.placed.append(crest["id"])
        return points

    def circles(self):
        def points(circle):
            trust = sum(self.trust[p][0] for p in FRIENDS[circle])
            rank = sum(int(c["requireValue"]) <= trust for c in CIRCLE_CURVE[circle])
            return next((SKILL[r["skillId"]]["gradePoint"] for r in CIRCLE[circle] if r["rank"] == rank), 0)
        return sum(sorted(map(points, FRIENDS), reverse=True)[:CIRCLES])

    # ---- improvements
    def train(self):
        members = [c for _, c, _ in self.team] + [c for c, _, role in self.bench if role]
        members += {self.hope()} - {None, *members}
        self.use_darumas(members + [c for c in self.exp if K.card[c]["rarity"] == "4" and c not in members])     # UR cards start at level 1 again
        for c in members:
            self.awaken(c)
        for p in sorted({profile(c) for c in members}, key=lambda p: self.trust[p]):
            self.trust_more(p)
        self.learn([c for c in members if c in self.exp])
        self.raise_talents(members)
        self.open_tactics()
        self.pick()

    def use_darumas(self, members):
        full = lambda c: self.level(c) >= LEVEL_MAX[int(K.card[c]["rarity"])]
        for kind, id in [k for k, n in self.stock.items() if k[0] == "Character" and 2000010 < k[1] < 2000050 and n]:
            trained, grown = set(), sum(self.level(c) >= RAISED for c in members)
            while self.stock[kind, id]:
                c = min(members, key=lambda c: (full(c), self.exp[c] / (1 + int(K.card[c]["rarity"]))))
                price = self.level(c) * PER_LEVEL
                if full(c) or self.stock["budget", 0] < price:
                    break
                self.stock["budget", 0] -= price
                self.stock[kind, id] -= 1
                self.exp[c] += int(int(K.card[id]["baseCombineExp"]) * (1.5 if K.card[c]["element"] == K.card[id]["element"] else 1))
                trained.add(c)
            self.add("Levelup", len(trained))
            self.add("Raised", sum(self.level(c) >= RAISED for c in members) - grown, RAISED)

    def awaken(self, c):
        if not self.ready(c) or self.stock["budget", 0] < AWAKEN[c]["clubBudgetRequirement"]:
            return
        row = AWAKEN[c]
        self.stock.subtract(dict(needs(c)))
        self.stock["budget", 0] -= row["clubBudgetRequirement"]
        # She keeps her experience, except when she becomes a UR card
        self.exp[row["resultCharacterId"]] = max(self.exp.get(row["resultCharacterId"], 0), self.exp[c] if int(K.card[c]["rarity"]) < 3 else 0)
        del self.exp[c]
        self.add("Awakening")
        self.pick()

    def ready(self, c):
        """whether she can awaken; only the budget may be missing"""
        return c in AWAKEN and c in self.exp and self.level(c) == LEVEL_MAX[int(K.card[c]["rarity"])] and not self.missing(c)

    def missing(self, c):
        return [m for m, n in needs(c) if self.stock[m] < n]

    def saved(self):
        """the budget that is reserved for the next awakening"""
        return max((AWAKEN[c]["clubBudgetRequirement"] for c in self.exp if self.ready(c)), default=0)

    def hope(self):
        """the card that can become UR next"""
        team = [c for _, c, _ in self.team]
        return max((c for c in self.exp if c in AWAKEN and best(c) == 4), key=lambda c: (K.card[c]["rarity"], c in team, self.exp[c]), default=None)

    def trust_more(self, p):
        while step := next_trust(p, *self.trust[p]):
            need = [(("Item::TrustRankMaterial", m["itemTrustRankMaterialId"]), m["amount"]) for m in TRUST_ITEMS[step[0]] if step[1] == 1]
            price = TRUST_POINT[TRUST_GROUP[p], *step]
            if self.bond[p] < price or any(self.stock[m] < n for m, n in need):
                return
            self.bond[p] -= price
            self.stock.subtract(dict(need))
            self.trust[p] = step
            if need:
                self.add("TrustGrow")

    def learn(self, members):
        """teaches skills: first the girl with the fewest skills, and first skills that others know, because these give crests"""
        kept = Counter({("budget", 0): self.saved()})
        while True:
            offers = []
            for c in members:
                known = self.skills[profile(c)]
                for tree in LEARNS.get(c, ()):
                    skill = TREE[tree].get(known.get(tree, 0) + 1)
                    if not skill or skill["id"] not in LESSON or skill["level"] == 1 and (skill["rarity"] > 3 or len(known) >= SLOTS[int(K.card[c]["rarity"])]):
                        continue
                    price = {("budget", 0) if r["consumableType"].endswith("ClubBudget") else (r["consumableType"], r["consumableId"]): r["consumableAmount"] for r in LESSON[skill["id"]]}
                    if all(self.stock[k] - kept[k] >= n for k, n in price.items()):
                        offers.append((len(known), -sum(tree in s for s in self.skills.values()), skill["id"], profile(c), price))
            if not offers:
                return
            _, _, id, p, price = min(offers, key=lambda o: o[:4])
            self.stock.subtract(price)
            self.skills[p][SKILL[id]["skillTreeId"]] = SKILL[id]["level"]
            self.add("SkillLearn")

    def raise_talents(self, members):
        for c in members:
            for tree, first in inborn(c):
                while step := TREE[tree].get(max(first, self.talents[profile(c), tree]) + 1):
                    price = {("PointResource::SoulStone" + size, 7 + i): step["require" + size] for i, size in enumerate(("Small", "Medium", "Large"))}
                    if not any(price.values()) or any(self.stock[k] < n for k, n in price.items()):
                        break
                    self.stock.subtract(price)
                    self.talents[profile(c), tree] = step["level"]
                    self.add("SkillUpgrade")

    def open_tactics(self):
        """unlocks tactics, the cheapest first"""
        while free := [n for n in NODES.values() if n["id"] not in self.nodes and n["youthRank"] <= self.rank and all(p in self.nodes for p in PARENTS[n["id"]])]:
            node = min(free, key=lambda n: (n["pieceAmount"], n["id"]))
            if self.stock["PointResource::PieceOfWisdom", 10] < node["pieceAmount"]:
                return
            self.stock["PointResource::PieceOfWisdom", 10] -= node["pieceAmount"]
            self.nodes |= {n["id"] for n in NODES.values() if n["tacticId"] == node["tacticId"]}
            self.add("TacticUnlock")

    def describe(self):
        """the team in the form of schools.csv, with learned skills and the crests"""
        skills = lambda c: "".join(f":{TREE[tree][l]['id']}" for tree, l in self.skills[profile(c)].items())
        return " ".join(f"{p}:{c}:{l}{skills(c)}" for p, c, l in self.team), " ".join(f"{c}:{l}:{role}{skills(c)}" for c, l, role in self.bench), " ".join(map(str, self.placed))


def profile(card):
    return int(K.card[card]["characterProfileId"])


def best(card):
    """the highest rarity that a card can reach"""
    return best(AWAKEN[card]["resultCharacterId"]) if card in AWAKEN else int(K.card[card]["rarity"])


def needs(card):
    return [(("Item::AwakeningMaterial", m["awakeningMaterialId"]), m["amount"]) for m in MATERIAL[AWAKEN[card]["id"]]]


def inborn(card):
    return [(SKILL[s]["skillTreeId"], SKILL[s]["level"]) for s in K.inborn.get(card, []) if s in SKILL]


def grade(tree, level):
    return TREE[tree][level]["gradePoint"]


def next_trust(p, rank, level):
    return next((step for step in ((rank, level + 1), (rank + 1, 1)) if (TRUST_GROUP[p], *step) in TRUST_POINT), None)
