"""The part of economy.py that simulates what a school earns."""
import random
from collections import Counter, defaultdict
from math import exp, log

from raising import K, NEW, Team, grouped, load, number, profile, read, rows

RULES, PLAN = load("match-rules.json"), load("loginbonus.json")
BROUGHT = load("constants.json")["character"]["broughtDarumas"]
KEEPSAKES, PRESENTS = load("keepsakes.json")["keepsakes"], load("presents.json")["letters"]
STRONG = {int(r["id"]): int(r["threshold"]) for r in read("ShopIndividualSale")}
GIFTS = grouped("TrustPoint", "characterProfileId")     # the presents that each girl likes

# ---- matches
SCHOOL = {int(r["id"]): int(r["strength"]) for r in rows("schools.csv")}
OPPONENT = {int(r["id"]): SCHOOL[int(r["schoolId"])] for r in rows("matches.csv") if int(r["schoolId"]) in SCHOOL}
DROPS = defaultdict(list)
for r in rows("drops.csv"):
    DROPS[int(r["stageId"])].append(number(r))
COST = {int(r["id"]): int(r["amount"]) for r in read("OrivelleStairsGameStageRequireResource")}
STAGES = [number(r) for r in read("OrivelleStairsGameStage") if int(r["chapterId"]) < 2000000]
FIRST, POINTS = grouped("OrivelleStairsGameStageFirstWinReward", "gameStageId"), grouped("OrivelleStairsPointReward", "chapterId")
STORY = grouped("OrivelleStairsStoryStage", "chapterId")
CONDITION = {int(r["gameStageId"]): (int(r["matchWinConditionId"]), int(r["requireConditionClearStreak"]))
             for r in read("OrivelleStairsGameStageWinCondition")}
GROWTH = [number(r) for r in read("ActGrowthCurve")]
PLAYS = {"win": {1004: 9, 1005: 2, 1006: .2, 1007: .8, 1008: 3, 1009: .8, 1010: 5, 1013: .4, 1014: 6, 1015: 2, 4001: 1},
         "loss": {1004: 6, 1005: 1, 1006: .1, 1007: .4, 1008: 2, 1009: .5, 1010: 2, 1013: .8, 1014: 4, 1015: 5, 4003: 1}}
VALUE = {int(r["playType"]): int(r["coefficient"]) for r in read("MatchGradeEvaluate") if r["groupId"] == "1"}
CHEERS = {k: sum(n * VALUE[p] for p, n in v.items()) for k, v in PLAYS.items()}

# ---- missions
MISSIONS = [m for r in read("Mission") if (m := number(r) | {"kind": r["type"].rsplit("::", 1)[1]})["kind"] != "GetItem"]     # only festivals require items
REWARD, STEPS = grouped("MissionReward", "missionId"), grouped("MissionIntermediateReward", "missionId")
SHEET_REWARD = grouped("MissionSheetReward", "missionSheetId")
RESET = {int(sheet): period for sheet, period in load("missions.json")["reset"].items()}
FROM_OPENING, GROWTH_SHEETS = load("missions.json")["sinceOpening"], sorted(int(r["id"]) for r in read("MissionSheet") if r["category"] == "5")
SHEETS = [i for i in {m["missionSheetId"] for m in MISSIONS} if i not in GROWTH_SHEETS]

# ---- login stamps
PANELS, CONTENT = grouped("LoginBonusPanel", "loginBonusSheetId"), grouped("LoginBonusContent", "loginBonusPanelId")
TOTAL, TOTAL_CONTENT = [number(r) for r in read("TotalLoginBonus")], grouped("TotalLoginBonusContent", "totalLoginBonusId")


class Club(Team):
    """`ignored`: kinds of missions that this player doesn't try"""

    def __init__(self, seed, ignored=()):
        super().__init__()
        self.random, self.ignored = random.Random(seed), ignored
        u = NEW["user"]
        self.stock.update({("gem", 0): u["freeStar"], ("budget", 0): u["clubBudget"], ("PointResource::PocketMoney", 4): u["pocketMoney"],
                           ("PointResource::PieceOfWisdom", 10): u["pieceOfWisdom"]})
        self.stock.update({("PointResource::SoulStone" + size, 7 + i): u["skillPoints"][size.lower()] for i, size in enumerate(("Small", "Medium", "Large"))})
        self.exp = {c["characterId"]: c["exp"] for c in NEW["characters"]}
        self.rank, self.youth, self.act = u["youthRank"], u["youthPoint"], u["act"]
        for i in NEW["items"]:
            self.stock["Item::" + i["itemType"], i["itemId"]] += i["amount"]
        for m in NEW["materials"]:
            self.stock["Character", m["characterId"]] += m["amount"]
        self.count, self.today, self.week, self.done = Counter(), Counter(), Counter(), set()
        self.cleared, self.streak, self.cheers, self.earned = [], 0, Counter(), 0
        self.played, self.won, self.opened = 0, 0, {}
        self.sheet_day, self.sheet_from, self.monthly, self.next_offer, self.date = {}, Counter(), 0, 1, 1

    # ---- items
    def give(self, kind, id, amount):
        if kind == "PointResource::Star":
            self.stock["gem", 0] += amount
            self.earned += amount
        elif kind == "PointResource::StarPiece":
            self.give("PointResource::Star", 1, amount / 10)
        elif kind == "PointResource::ClubBudget":
            self.stock["budget", 0] += amount
        elif kind == "TrustPoint":
            self.bond.update({girl: amount * gift["point"] for girl, gifts in GIFTS.items() for gift in gifts if gift["id"] == id})
        elif kind == "Character" and id < 2000000:
            self.join(id)
        else:
            self.stock[kind, id] += amount

    def join(self, card):
        """A second card of the same girl is used for a limit break."""
        group = [c for c in self.exp if K.card[c]["groupId"] == K.card[card]["groupId"]]
        if group:
            self.breaks[int(K.card[card]["groupId"])] += 1
        if not group or all(int(K.card[c]["rarity"]) < int(K.card[card]["rarity"]) for c in group):
            self.exp[card] = 0
            if K.card[card]["rarity"] == "3":
                self.stock["Character", 2000012 + 10 * int(K.card[card]["element"])] += BROUGHT

    def give_rows(self, rs, amount="amount"):
        for r in rs:
            self.give(r["giftableType"], r["giftableId"], r[amount])

    def letters(self, wanted):
        for letter in PRESENTS:
            if wanted(letter):
                self.give_rows(letter.get("presents", []), "quantity")

    def add(self, what, n=1, target=0):
        for c in (self.count, self.today, self.week):
            c[what, target] += n

    # ---- a match
    def rival(self, stage):
        """the opponent's strength, approximately as in `RivalStrength.Of`"""
        first, number = OPPONENT[stage["matchId"]], stage["id"] % 100
        if stage["id"] in self.cleared or self.date == 1:
            return first
        return max(first, self.strength * (.9 if stage["chapterId"] == STAGES[0]["chapterId"] else 1.04 if number in (4, 7, 10) else .97))

    def odds(self, stage):
        """the probability of a victory, fitted to the results of `Workbench chances`"""
        return 1 / (1 + exp(-.4 - 8.3 * log(self.strength / self.rival(stage))))

    def play(self, stage):
        win = self.random.random() < self.odds(stage)
        result = "win" if win else "loss"
        self.settle(stage, win, CHEERS[result] * self.random.uniform(.8, 1.2))
        for _, c, _ in self.team:
            self.add("CharacterMatchPlay", 1, profile(c))
        for what, play in (("Hit", 1004), ("Homerun", 1007), ("Strikeout", 1014), ("Steal", 1009)):
            self.add(what, PLAYS[result][play])
        self.played += 1
        self.won += win
        condition, streak = CONDITION[stage["id"]]
        self.streak = self.streak + 1 if win and (not condition or self.random.random() < .8) else 0
        if self.streak >= streak and stage["id"] not in self.cleared:
            self.streak = 0
            self.clear(stage)

    def settle(self, stage, win, cheers):
        """the rewards of a match, also when it is skipped"""
        share, chapter = 1 if win else RULES["lossFactor"], stage["chapterId"]
        for c in [c for _, c, _ in self.team] + [c for c, _, _ in self.bench]:
            self.exp[c] += int(cheers * stage["matchGradeExpConversionRate"] / 100 * share)
        partner = min((profile(c) for _, c, _ in self.team), key=lambda p: (self.trust[p], self.bond[p]))     # the starters take turns
        self.bond[partner] += stage["baseTrustPoint"]
        self.stock["budget", 0] += int(cheers * stage["matchGradeClubBudgetConversionRate"] / 100 * share)
        self.stock["PointResource::PocketMoney", 4] += RULES["pocketMoneyPerMatch"]
        self.add("MatchPlay")
        self.add("ActSpend", COST[stage["orivelleStairsGameStageRequireResourceId"]])
        before = self.cheers[chapter]
        self.cheers[chapter] += cheers
        self.give_rows([r for r in POINTS[chapter] if before < r["requireTotalPoint"] <= self.cheers[chapter]], "quantity")
        bonus = RULES["bonus"]["rate"] / 1000 if 0 < self.date - self.opened.setdefault(chapter, self.date if self.cleared else -99) + 1 <= RULES["bonus"]["days"] else 1
        self.youth += OPPONENT[stage["matchId"]] / 100 * (1 if win else RULES["youthPoint"]["loss"]) * bonus
        while self.rank < len(GROWTH) and self.youth >= GROWTH[self.rank - 1]["youthPoint"]:
            self.youth -= GROWTH[self.rank - 1]["youthPoint"]
            self.rank += 1
            self.act += GROWTH[self.rank - 1]["actMax"]
            self.give("PointResource::Star", 1, RULES["rankUp"]["star"])
            self.letters(lambda l: l.get("youthRank") == self.rank and l["about"] not in self.ignored and not (l.get("untried") and self.count[l["about"], 0]))
        if win:
            self.add("MatchWin")
            for d in DROPS[stage["id"]]:
                if self.random.random() * 100 < d["percent"]:
                    self.give(d["giftableType"], d["giftableId"], d["quantity"])

    def clear(self, stage):
        chapter = stage["chapterId"]
        self.cleared.append(stage["id"])
        self.add("StageClear", 1, stage["id"])
        self.give_rows(FIRST[stage["id"]], "quantity")
        if stage["id"] % 100 == 10:
            self.add("ChapterClear", 1, chapter)
            self.give_rows(STORY[chapter], "quantity")
            self.add("StoryRead", 2)
            self.letters(lambda l: l["name"] == "chapter")

    # ---- missions
    def progress(self, m):
        counted = {"Day": self.today, "Week": self.week}.get(RESET.get(m["missionSheetId"]), self.count)
        return counted[m["kind"], m["targetId"]] - self.sheet_from[m["missionSheetId"], m["kind"]]

    def missions(self):
        self.count["BestTeamGradeScore", 0] = max(self.count["BestTeamGradeScore", 0], self.strength)
        self.count["YouthRank", 0] = self.rank
        self.count["CharacterLevel", 0] = max(l for _, _, l in self.team)
        for p, (rank, _) in self.trust.items():
            self.count["CharacterTrustRank", p] = rank
        growth = next((i for i in GROWTH_SHEETS if i not in self.sheet_day), 0)
        for sheet in SHEETS + [growth] * (growth > 0):
            own = [m for m in MISSIONS if m["missionSheetId"] == sheet and m["kind"] not in self.ignored]
            for m in own:
                have = self.progress(m)
                for s in STEPS.get(m["id"], []):
                    if have >= s["targetValue"] and ("s", s["id"]) not in self.done:
                        self.done.add(("s", s["id"]))
                        self.give_rows([s])
                if have >= m["targetValue"] and ("m", m["id"]) not in self.done:
                    self.done.add(("m", m["id"]))
                    self.give_rows(REWARD[m["id"]])
                    self.add("SheetMission", 1, sheet)
            if ("sheet", sheet) not in self.done and all(("m", m["id"]) in self.done for m in own):
                self.done.add(("sheet", sheet))
                self.give_rows(SHEET_REWARD[sheet])
                if sheet == growth:
                    self.open_next(growth)

    def open_next(self, sheet):
        """Opens the next growth sheet. Its missions only count what happens from now on, except for states such as a rank."""
        self.sheet_day[sheet] = self.date
        if following := next((i for i in GROWTH_SHEETS if i not in self.sheet_day), 0):
            self.sheet_from.update({(following, kind): self.count[kind, 0] for kind in FROM_OPENING})
            self.missions()

    # ---- a day
    def new_day(self, day):
        self.date = day
        for sheet, period in RESET.items():
            if period == "Day" or day % 7 == 1:
                (self.today if period == "Day" else self.week).clear()
                self.done -= {("m", m["id"]) for m in MISSIONS if m["missionSheetId"] == sheet} | {("sheet", sheet)}
        self.done.discard(31)
        self.keepsakes(day)
        self.login(day)

    def login(self, day):
        """Gives the login stamps. Day 1 is the first day of a month."""
        self.add("Login")
        normal, start, monthly = PLAN["normal"]["sheets"], PLAN["startDash"], PLAN["monthly"]
        week, panel = divmod(day - 1, 7)
        panels = [(start["sheets"][0] if day <= start["days"] else normal[week % len(normal)], panel + 1)]
        if (day - 1) % 30 < monthly["days"]:
            self.monthly = self.monthly + 1 if day % 30 != 1 else 1
            panels.append((monthly["sheets"][0], self.monthly))
        for sheet, place in panels:
            for p in PANELS[sheet]:
                if p["panelNumber"] == place:
                    self.give_rows(CONTENT[p["id"]])
        for t in TOTAL:
            if t["loginDaysCount"] == day:
                self.give_rows(TOTAL_CONTENT[t["id"]])
        if self.random.random() < len(self.exp) / 365:
            self.letters(lambda l: l["name"] == "birthday")
            girl = profile(self.random.choice(list(self.exp)))
            self.give("TrustPoint", GIFTS[girl][min((self.trust[girl][0] - 1) // 2, 2)]["id"], 1)

    def keepsakes(self, day):
        """takes all keepsakes except the one for a birthday"""
        for k in KEEPSAKES:
            offer = k.get("individualSale")
            if offer:
                due = self.strength >= STRONG[offer] and ("offer", offer) not in self.done and day >= self.next_offer
            else:
                due = day == 1 if "firstDays" in k or k["reset"] == "Month" else day % 7 == 1
            if due and not k.get("birthMonth"):
                if offer:
                    self.done.add(("offer", offer))
                    self.next_offer = day + 3
                self.give("PointResource::Star", 1, k["quantity"] + k.get("additionalQuantity", 0))
                self.give_rows(k["contents"])
