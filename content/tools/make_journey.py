"""The journey: its maps with their events, endings, tools and prices."""
import csv

from make_rivals import build_townspeople
from rules import ROOT, sections
from tables import CAST, add, tables, write

JOURNEY, DAY = 1, 24 * 60 * 60
START_POINTS, PROLOGUE, FIRST_EVENT = 36, 100, 101
COLUMNS, ROWS, FARTHEST = 5, (5, 4, 3, 2, 1), 2
CLUB = {girl["id"] for girl in CAST if not girl["visitor"]}
KINDS = {"scout": "Scout", "event": "Event", "treasure": "Reward", "match": "Match"}
ON, FOUR_POINTS = 400, 500              # contents: the way to the next map; a souvenir that was taken before
FIRST_BOX, BOXES_A_SQUARE = 11, 2

COSTS = [2, 4, 6, 9, 12]                # the price for a companion, N to UR
OPPONENTS = [55, 71, 82]                # strength in percent of the best team, by map; 10 more in the last column
MOODS = [("やさしめの", "Gentle,"), ("中くらいの", "Average,"), ("手ごわい", "Hard, even")]
WIN, CONSOLATION = 8, 3
GRADES = [0, *range(200, 1001, 100)]

# Groups of rewards: (weight, things) each
POINT, SPIRIT, TOOL = "Adventure::Point", "Adventure::TrustPoint", "Item::AdventureSupport"
GEM, BUDGET = ("PointResource::Star", 1), ("PointResource::ClubBudget", 3)
RARE_TICKET, PROMISE, TICKET, DRINK, DIARY = ("Item::GachaTicket", 2), ("Item::GachaTicket", 4), ("Item::GachaTicket", 1), ("Item::RecoverItem", 901), ("Item::TrustRankMaterial", 1)
TITLE = ("Epithet", 1004)
ANSWERS = {
    # A surprise is added to the promised points, never taken from them
    "small": [(40, [(POINT, 0, 3)]), (35, [(POINT, 0, 4)]), (19, [(POINT, 0, 5)]), (3, [(POINT, 0, 3), (SPIRIT, 0, 1)]), (3, [(POINT, 0, 3), (TOOL, 3, 1)])],
    "points": [(50, [(POINT, 0, 5)]), (30, [(POINT, 0, 8)]), (20, [(POINT, 0, 12)])],
    "spirit": [(1, [(SPIRIT, 0, 1)])],
    "tool": [(1, [(TOOL, tool, 1)]) for tool in (1, 2, 3, 7, 9)],
}
FIRST_TIME = {"gems": [(*GEM, 15)], "rare": [(*GEM, 30), (*RARE_TICKET, 1)], "crown": [(*GEM, 50), (*TITLE, 1)]}
IN_A_BOX = [(4, [(*GEM, 10)]), (2, [(*TICKET, 1)]), (2, [(*DRINK, 1)]), (3, [(*DIARY, 2)])]
FIRST_TODAY, LATER = [(*GEM, 5), (*BUDGET, 5000)], [(*BUDGET, 1000)]
ALL_SEEN, ALL_SEEN_SOON, SOON = [(*PROMISE, 1)], [(*GEM, 100)], 14 * DAY

# The server and other tables refer to these numbers
ENDINGS, BOX, TODAY, AFTERWARDS, COMPLETE, COMPLETE_SOON, POINTS, ANSWER, SOUVENIR = 0, 20, 21, 22, 23, 24, 30, 40, 50


def reward_group(group, sets):
    for n, (weight, things) in enumerate(sets, 1):
        id = add("AdventureRewardSet", group * 10 + n, groupId=group, weight=weight)
        for k, (kind, thing, amount) in enumerate(things, 1):
            add("AdventureReward", id * 10 + k, adventureRewardSetId=id, resourceType=kind, resourceId=thing, amount=amount)


def content(id, kind, value=0, words=("", "")):
    add("AdventureSquareContent", id, {"matchDescription": words[1]} if words[1] else None, type=f"Adventure::Square::Content::{kind}", value1=value, value2=0, value3=0, matchDescription=words[0])
    return id


def build_journey():
    texts = sections("journey.txt", lambda words: " ".join(words[:2]) if words[0] == "map" else words[0])
    add("Adventure", JOURNEY, {"title": "Away-Trip Diary"}, scheduleId=1, enemyOrderId=0, initialPoint=START_POINTS, title="遠征日記", prologueId=PROLOGUE)
    for group, sets in ((BOX, IN_A_BOX), (TODAY, [(1, FIRST_TODAY)]), (AFTERWARDS, [(1, LATER)]), (COMPLETE, [(1, ALL_SEEN)]), (COMPLETE_SOON, [(1, ALL_SEEN_SOON)]), (POINTS, [(1, [(POINT, 0, 4)])])):
        reward_group(group, sets)
    for n, sets in enumerate(ANSWERS.values()):
        reward_group(ANSWER + n, sets)
    build_tools(texts)
    slips = build_scouting()
    events = build_events(texts)
    endings = build_endings(texts)
    content(ON, "Clear")
    content(FOUR_POINTS, "Reward", POINTS)
    boxes = {map: [SOUVENIR + n for n, row in enumerate(texts["souvenirs"]) if int(row[0]) == map] for map in (1, 2, 3)}
    squares = []
    for map in (1, 2, 3):
        add("AdventureMap", map, adventureId=JOURNEY, orderNumber=map, bgPath=f"Background/OrivelleAdventure/Pre_adventure_BG_{map:02}")
        squares += build_map(map, texts[f"map {map}"], slips, events[map], boxes[map])
    write(ROOT / "server/journey-squares.csv", ("id", "category", "contents"), squares)
    write(ROOT / "server/journey-stories.csv", ("id", "cast"), [(id, cast_of(id)) for stories in events.values() for id in stories])
    write(ROOT / "server/journey-endings.csv", ("id", "condition"), [(n, row[3]) for n, row in enumerate(texts["endings"], 1)])
    build_chart(events, endings)
    town = [(n, *build_townspeople(row)) for n, row in enumerate(texts["townspeople"], 1)]
    write(ROOT / "server/journey-town.csv", ("id", "characterId", "position"), town)


def build_map(map, drawing, slips, events, boxes):
    """The squares with their possible contents. A road leads to the next column, at most two rows up or down."""
    found = {}
    for line in drawing:
        for column, cell in enumerate(line[1:], 1):
            if cell:
                found[column, int(line[0])] = cell
    id_of = lambda column, row: map * 100 + column * 10 + row
    fail = lambda place, why: exit(f"journey.txt: map {map}, column {place[0]}, row {place[1]}: {why}")
    reached, squares = {place for place in found if place[0] == 1}, []
    for place, cell in sorted(found.items(), key=lambda square: (square[0][0], -square[0][1])):
        column, row = place
        id = add("AdventureSquare", id_of(*place), adventureMapId=map, turn=column, orderNumber=row)
        kind, _, ways = cell.partition(">")
        if place not in reached:
            fail(place, "no road leads there")
        if column == COLUMNS:
            squares.append((id, "Clear", " ".join(str(ON if way == "on" else ON + int(way)) for way in kind.split())))
            continue
        if not ways:
            fail(place, "no road leads on")
        if "," in ways and column + 1 < COLUMNS and len({found.get((column + 1, int(way)), "").partition(">")[0] for way in ways.split(",")}) == 1:
            fail(place, "all its roads lead to the same")
        for next in (int(way) for way in ways.split(",")):
            if (column + 1, next) not in found:
                fail(place, f"there is nothing in row {next} of the next column")
            if abs(next - row) > FARTHEST:
                fail(place, f"nobody can draw a road to row {next}")
            reached.add((column + 1, next))
            add("AdventureSquareRoute", id * 10 + next, adventureSquareId=id, nextAdventureSquareId=id_of(column + 1, next))
        if kind == "treasure":
            waiting = [*(boxes.pop(0) for _ in range(BOXES_A_SQUARE)), FOUR_POINTS]
        elif kind == "match":
            last = column == COLUMNS - 1
            waiting = [200 + map * 10 + last]
            if not any(known["id"] == waiting[0] for known in tables["AdventureSquareContent"]):
                (ja, en), share = MOODS[map - 1], OPPONENTS[map - 1] + 10 * last
                content(waiting[0], "Match", share, (f"この旅では、{ja}相手です。負けると、元気が一つ減ります。\n勝つと{WIN}ポイント、引き分けか負けでも{CONSOLATION}ポイント。",
                    f"{en} for this trip. A defeat costs a spirit.\n{WIN} points for a win, {CONSOLATION} for a draw or a defeat."))
        else:
            waiting = slips if kind == "scout" else events
        squares.append((id, KINDS[kind], " ".join(str(thing) for thing in waiting)))
    return squares


def build_tools(texts):
    for id, (effect, value, price, day, ja, en, what, what_en) in enumerate(texts["tools"], 1):
        add("AdventureSupportEffect", id, type=f"Adventure::SupportEffect::{effect}", value1=int(value), value2=0)
        add("ItemAdventureSupport", id, {"title": en, "description": what_en}, title=ja, description=what, overrideImagePath="", availableDays=0, expireScheduleId=0, adventureSupportEffectId=id)
        add("AdventureShopProduct", id, adventureId=JOURNEY, unavailableSeconds=(int(day) - 1) * DAY, requireShopPoint=int(price), itemAdventureSupportId=id)
    box = len(texts["tools"]) + 1
    add("AdventureSupportEffect", box, type="Adventure::SupportEffect::TreasureBox", value1=BOX, value2=0)
    for n, (map, ja, en, what, what_en) in enumerate(texts["souvenirs"]):
        add("ItemAdventureSupport", FIRST_BOX + n, {"title": en, "description": what_en}, title=ja, description=what, overrideImagePath="", availableDays=0, expireScheduleId=0, adventureSupportEffectId=box)
        reward_group(SOUVENIR + n, [(1, [(TOOL, FIRST_BOX + n, 1)])])
        content(SOUVENIR + n, "Reward", SOUVENIR + n)


def build_scouting():
    """Scouting slips with one condition each."""
    for base in range(len(COSTS)):
        for rarity in range(base, len(COSTS)):
            for pitcher in (False, True):
                add("AdventureScoutRequirePoint", base * 100 + rarity * 10 + pitcher + 1, baseRarity=base, rarity=rarity, isPitcher=pitcher, point=COSTS[rarity])
    conditions = [("Element", element) for element in range(4)] + [("SchoolGrade", year) for year in (1, 2, 3)] + [("ThumbnailPrimaryPosition", place) for place in range(1, 10)] + [("BaseRarity", 1)]
    for id, (kind, value) in enumerate(conditions, 1):
        add("AdventureScoutPolicy", id, type=f"Adventure::ScoutPolicy::{kind}", value=value)
        content(300 + id, "Scout", id)
    return [300 + id for id in range(1, len(conditions) + 1)]


def build_events(texts):
    found = {1: [], 2: [], 3: []}
    for id, (map, *answers) in enumerate(texts["events"], FIRST_EVENT):
        found[int(map)].append(content(id, "Event", id))
        answers = [(answer.partition(":")[0], int(answer.partition(":")[2] or 0)) for answer in answers]
        free = next((kind for kind, price in answers if price == 0), None) or exit(f"journey.txt: every answer of event {id} costs something")
        for choice, (kind, price) in enumerate([(free, 0), *answers]):
            add("AdventureSquareEventChoice", id * 10 + choice, adventureSquareContentId=id, choice=choice, requirePoint=price, adventureRewardSetGroupId=ANSWER + list(ANSWERS).index(kind))
    return found


def cast_of(story):
    """The girls of the club who speak in a story."""
    with open(ROOT / f"story/skits/skitOA_{story}.csv", encoding="utf-8") as rows:
        return " ".join(dict.fromkeys(row["profileId"] for row in csv.DictReader(rows) if int(row["profileId"]) in CLUB))


def build_endings(texts):
    for grade, points in enumerate(GRADES, 1):
        add("AdventureGradeScore", grade, grade=grade, minGradeScore=points)
    for id, (rarity, points, first, _, ja, en, what, what_en, hint, hint_en) in enumerate(texts["endings"], 1):
        reward_group(ENDINGS + id, [(1, FIRST_TIME[first])])
        add("AdventureEnding", id, {"title": en, "description": what_en, "hint": hint_en}, title=ja, description=what, hint=hint, adventureRewardSetGroupId=ENDINGS + id, shopPoint=int(points), rarity=int(rarity), labelNumber=id)
        content(ON + id, "Clear", id)
    add("AdventureEndingCompleteReward", 1, adventureId=JOURNEY, availableSeconds=0, adventureRewardSetGroupId=COMPLETE)
    add("AdventureEndingCompleteReward", 2, adventureId=JOURNEY, availableSeconds=SOON, adventureRewardSetGroupId=COMPLETE_SOON)
    return {1: [1], 2: [2, 3], 3: [4, 5, 6, 7, 8, 9]}


def build_chart(events, endings):
    """The chart with one route per map: four stories, then its endings and the way to the next map. An ending also reveals the previous maps."""
    EVENT, ENDING, JUNCTION = 0, 1, 2
    groups = {}

    def group(known):
        if tuple(known) not in groups:
            groups[tuple(known)] = id = len(groups) + 1
            for ending in known:
                add("AdventureChartNodeEndingGroup", id * 10 + ending, groupId=id, endingId=ending)
        return groups[tuple(known)]

    def node(id, kind, skit, map, known, line, row):
        return add("AdventureChartNode", id, adventureId=JOURNEY, skitId=skit, route=map - 1, endingGroupId=group(known), nodeType=kind, line=line, orderInLine=row)

    def path(left, right):
        add("AdventureChartPath", left * 1000 + right, leftNodeId=left, rightNodeId=right)

    first = {map: map * 100 + 1 for map in events}
    for map, stories in events.items():
        beyond = sorted(ending for other in endings if other >= map for ending in endings[other])
        a, b, c, d = (node(map * 100 + n, EVENT, skit, map, beyond, *place) for n, (skit, place) in enumerate(zip(stories, ((0, 3), (1, 4), (1, 2), (2, 3))), 1))
        for left, right in ((a, b), (a, c), (b, d), (c, d)):
            path(left, right)
        places = [(3, 5), (3, 3), (3, 1), (4, 5), (4, 3), (4, 1)] if map == 3 else [(3, 3), (3, 1)]
        for ending, place in zip(endings[map], places):
            id = node(map * 100 + 10 + ending, ENDING, ending, map, [ending], *place)
            path(d, id)
        if map + 1 in events:
            later = sorted(ending for other in endings if other > map for ending in endings[other])
            path(d, node(map * 100 + 50, JUNCTION, 0, map, later, 3, 5))
            path(map * 100 + 50, first[map + 1])
