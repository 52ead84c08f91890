"""What the points of the story training buy: skills and items. Also the grades, and the medals for unused points."""
from skilltext import KINDS
from tables import add, sheet_skills, tables

# Results of the median run from `Workbench training 200`: points by kind, all points, all evidence
MEDIAN = {
    1: ((172, 76, 39), 272, 3),
    20: ((311, 204, 306), 826, 9), 21: ((441, 272, 421), 1160, 11), 22: ((511, 316, 477), 1321, 11),
    30: ((402, 199, 195), 807, 9), 31: ((573, 272, 290), 1152, 10), 32: ((675, 330, 333), 1354, 11),
    40: ((408, 387, 281), 1116, 12),
}
EVIDENCE = 40                           # the value of one evidence in points

# The kind of points that a skill costs, by the first two digits of its tree. Each story has one kind at a lower price
FAMILIES = {10: 0, 11: 1, 12: 1, 13: 2, 14: 2}
CHEAP_FAMILY, CHEAPER = {1: 10, 2: 14, 3: 10, 4: 12}, 0.7
RAREST = [2, 2, 3, 5]                   # tutorial, Lite, Normal, Hard
SHARE = {1: 0.6, 2: 0.8, 3: 0.9, 4: 1, 5: 1.1}      # the price in relation to the median run, by rarity
PROOF = {3: 1, 4: 2, 5: 3}              # the price in evidence, by rarity

GRADES = [0, 30, 50, 70, 85, 100, 120, 145, 175, 210]       # points in percent of the median run, from grade G
BUDGET = [100, 100, 100, 100, 100, 110, 120, 135, 150, 200]
MEDALS, MOST_MEDALS = 40, 60
GOODS = [("Item::Medal", 7, 10), ("PointResource::SoulStoneSmall", 7, 20), ("Item::SkipTicket", 1000, 1)]
A_WEEK = 3


def rounded(value):
    return max(5, round(value / 5) * 5)


def price(points, evidence=(0, 0, 0)):
    return {f"require{what}{kind}": value for what, values in (("Point", points), ("BondsEvidence", evidence)) for kind, value in zip(("Power", "Speed", "Technique"), values)}


def build_prices():
    trees = sorted((tree, KINDS[kind[0]][0][0]) for tree, kind in sheet_skills.items() if tree // 100 in FAMILIES)
    for story in tables["SuccessStory"]:
        id, group = story["id"], story["groupId"]
        kinds, points, evidence = MEDIAN[id]
        for number, (tree, rarity) in enumerate(trees, 1):
            if rarity > RAREST[0 if group == 1 else story["difficulty"] + 1]:
                continue
            kind, cheap = FAMILIES[tree // 100], tree // 100 == CHEAP_FAMILY[group]
            cost = rounded(kinds[kind] * SHARE[rarity] * (CHEAPER if cheap else 1))
            add("SuccessPointExchange", id * 1000 + number, storyId=id, skillId=tree * 10 + 1, recommended=cheap, locked=False,
                **price([cost if k == kind else 0 for k in range(3)], [PROOF.get(rarity, 0) if k == kind else 0 for k in range(3)]))
        for number, (what, thing, count) in enumerate(GOODS, 1):
            add("SuccessPointExchangeItem", id * 10 + number, storyId=id, giftableId=thing, giftableType=what, count=count, exchangeableLimit=A_WEEK,
                **price([rounded(kinds[k] * SHARE[2] / 2) if k == number - 1 else 0 for k in range(3)]))
        total = points + evidence * EVIDENCE
        for grade, percent in enumerate(GRADES):
            add("SuccessPointGrade", id * 10 + grade, storyId=id, grade=grade, minimumTotalScore=total * percent // 100, clubBudgetBonusPercentage=BUDGET[grade])
        rate = round(total / MEDALS)
        add("SuccessPointConversionRate", id, giftableId=7, giftableType="Item::Medal", upperLimit=MOST_MEDALS, pointPowerRate=rate, pointSpeedRate=rate, pointTechniqueRate=rate,
            bondsEvidencePowerRate=max(1, rate // EVIDENCE), bondsEvidenceSpeedRate=max(1, rate // EVIDENCE), bondsEvidenceTechniqueRate=max(1, rate // EVIDENCE))
        story["pointConversionRateId"] = id
