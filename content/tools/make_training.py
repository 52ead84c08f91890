"""The story training: its cards, stories, partners and matches, and the rewards of its dramas."""
from collections import defaultdict

from rules import ELEMENTS, ROOT, sections
from tables import CAST, add, tables, write

KINDS = ["Power", "Speed", "Technique"]
KINDS_JA = ["力", "速さ", "技術"]
COLORS_JA, COLORS = ["花", "蝶", "風", "月"], ["flower", "butterfly", "wind", "moon"]
MOON = 4
ACTION, HOMEWORK, TASK = 128, 256, 512
DECK, STORE = 1, 2

TRAINING = [8, 11, 15, 20, 26]          # points of a card, N to UR; 80 % are of its own kind
SPECIAL = [12, 15, 19, 24, 30]          # the same in special practices, with a third of it in each other kind
STORE_GAIN, STORE_PRICE = 1.25, 0.9     # a partner's second card is stronger; its price in relation to its points
INTIMACY = [(1, 3), (8, 5), (11, 6), (15, 8), (20, 10), (26, 12), (33, 15)]
STORE_ACTIONS = {(1, 3): 10, (1, 4): 14, (2, 3): 11, (2, 4): 8, (3, 3): 9, (3, 4): 5, (4, 3): 13, (4, 4): 15}    # by color and rarity
LATE_POINTS, LATE_INTIMACY = 25, 10
TASK_DAYS = 5
DRAMA_POINTS, POOL_POINTS, WIN_POINTS, LOSS_POINTS = 25, 9, 40, 15

TUTORIAL, LITE, NORMAL, HARD = range(4)
EXAMS, CAMP, FESTIVAL = 2, 3, 4
SECTIONS, DAYS = [1, 3, 4, 5], [10, 6, 7, 7]
STAY = [8, 9, 10, 10]
STORY_SHOP = {1: [], 2: [304, 306, 316], 3: [304, 306], 4: [306, 307]}
SIGNPOST = 312                          # the only place for the signpost
TASKS = {(EXAMS, NORMAL): [504], (EXAMS, HARD): [501, 507], (CAMP, NORMAL): [506], (CAMP, HARD): [505, 508], (FESTIVAL, NORMAL): [502, 503]}
SEEDLING = 904
SNACKS = 6
HELP_PAGES = 470                        # the pages of the landmarks follow this id
HOMEWORK_DAYS = [5, 5, 4, 3]
HOMEWORKS = [[], [1, 3], [1, 2, 4], [1, 2, 3, 4, 5]]
REQUIRED_INTIMACY = [[25, 30, 35], [25, 30, 35], [37, 42, 47], [42, 47, 52]]
TURNS = [3, 4, 4]
# Players who try to reach these goals miss about one of seven, and every second practice is decided by the last try; random play misses most.
GOALS = [                               # points of the partner's kind, of the others; of each kind if she is of the moon
    [(25, 8, 13), (28, 9, 14), (31, 10, 15)],
    [(58, 23, 34), (82, 30, 41), (100, 37, 47)],
    [(67, 25, 37), (91, 34, 44), (115, 42, 54)],
    [(74, 25, 38), (98, 36, 47), (122, 44, 61)],
]
MATCHES = [                             # either of these wins: evidence of one kind, or the team's strength
    [(0, 0)],
    [(1, 11500), (3, 15600), (4, 19800)],
    [(1, 15000), (3, 18600), (5, 22800), (6, 22800)],
    [(1, 15000), (3, 18600), (5, 22800), (6, 25800), (7, 25800)],
]
CAMP_EVIDENCE = {NORMAL: 7, HARD: 9}    # for its last match, because the tasks of the camp give more evidence
CAPTAINS = [61, 62, 63, 64]
BRONZE, SILVER = 1, 2
COMMON_POOL, CAMP_POOL = range(300001, 300007), range(300351, 300356)
ACT = [0, 20, 25, 30]
STORY_NEWS = 12     # the announcement that explains story training
GRADE_B = 5
BOXES = ["", ("ClubBudget", 3, 1000), ("AwakeningMaterial", None, 3), ("Star", 1, 10)]      # the crystals have the partner's color

# The deck of the tutorial isn't shuffled: color and points, "h" homework, "t" tidying up. After the first hand, the cards drawn each day
FIRST_DECK = "F8 F8 W20 B11 M11  F11  W8 B8 W8  h F8  F8 B8 F11  t W11 B8  F11 M8 F8  W8 B11 F8 W11"


def split(total, color, gain=1):
    """Points of a card by kind."""
    total = round(total * gain)
    if color == MOON:
        return [total // 3 + (k < total % 3) for k in range(3)]
    main = round(total * 0.8)
    return [main if k == color - 1 else total - main if k == color % 3 else 0 for k in range(3)]


def card(id, ja, en, group, image, effects=(), conditions=(), rarity=0, lifetime=0, price=(0, 0, 0), what=("", "")):
    add("SuccessPlanningCard", id, {"title": en, **({"description": what[1]} if what[1] else {})}, title=ja, description=what[0], cardGroup=group, rarity=rarity, lifetime=lifetime, imageId=image,
        pricePointPower=price[0], pricePointSpeed=price[1], pricePointTechnique=price[2])
    for k, (effect, value) in enumerate(effects, 1):
        name = effect.lstrip("-")
        add("SuccessPlanningCardEffect", id * 10 + k, planningCardId=id, positive=name == effect, effect=name, value=value)
    for k, (condition, value) in enumerate(conditions, 1):
        add("SuccessPlanningCardCondition", id * 10 + k, planningCardId=id, condition=condition, value=value)


def gains(points):
    return [(f"GetPoint{kind}", value) for kind, value in zip(KINDS, points) if value]


def listed(text):
    return [(name, int(value)) for name, value in (part.split(":") for part in text.split())]


def told(points):
    found = [(ja, en, value) for ja, en, value in zip(KINDS_JA, KINDS, points) if value]
    return "　".join(f"{ja}+{value}" for ja, _, value in found), ", ".join(f"{en} +{value}" for _, en, value in found)


def build_training():
    texts = sections("training.txt")
    for k, (points, intimacy) in enumerate(INTIMACY, 1):
        add("SuccessIntimacyCurve", k, totalPoint=points, intimacy=intimacy)
    build_practice_cards(texts)
    build_other_cards(texts)
    build_character_cards()
    build_stories(texts)


def build_practice_cards(texts):
    for drill, (color, place, *titles) in enumerate(texts["drills"]):
        color, store = int(color), place == "store"
        for rarity, total in enumerate(TRAINING):
            points = split(total, color, STORE_GAIN if store else 1)
            more = [("WildGroup", rarity - 1)] if color == MOON and rarity > 1 else []
            more += [("ProtectDiscard", 1)] if rarity > 2 else []
            ja, en = told(points)
            if color == MOON and rarity > 1:
                ja, en = f"{ja}　{COLORS_JA[rarity - 2]}とも一緒に", f"{en}. Goes with {COLORS[rarity - 2]}, too"
            card((STORE if store else DECK) * 100 + color * 10 + rarity, titles[rarity * 2], titles[rarity * 2 + 1], 1 << color - 1, (color * 2 - 1 + store) * 10 + rarity,
                 gains(points) + more, rarity=rarity, price=[round(p * STORE_PRICE) if store else 0 for p in points], what=(ja, en))
    titles = texts["special"][0]
    for color in range(1, 5):
        for rarity, main in enumerate(SPECIAL):
            points = [round(main / 2)] * 3 if color == MOON else [main if k == color - 1 else round(main / 3) for k in range(3)]
            card(600 + color * 10 + rarity, titles[rarity * 2], titles[rarity * 2 + 1], 1 << color - 1, 0, gains(points), rarity=rarity)


def build_other_cards(texts):
    for picture, ja, en, what, what_en, effects, conditions, price in texts["actions"]:
        third = [int(price) // 3 + (k < int(price) % 3) for k in range(3)]
        card(300 + int(picture), ja, en, ACTION, int(picture), listed(effects), listed(conditions), price=third, what=(what, what_en))
    for picture, ja, en, what, what_en, effects, conditions in texts["tasks"]:
        card(500 + int(picture), ja, en, TASK, int(picture), listed(effects), listed(conditions), lifetime=TASK_DAYS, what=(what, what_en))
    for difficulty, days in enumerate(HOMEWORK_DAYS):
        for picture, ja, en in texts["homework"]:
            picture = int(picture)
            loss = [LATE_POINTS if k == picture - 1 else 0 for k in range(3)] if picture < MOON else split(LATE_POINTS, MOON)
            color, color_en = (COLORS_JA[picture - 1] + "属性", f"a {COLORS[picture - 1]}") if picture <= MOON else ("どれか", "any")
            lost = "、".join(f"{name} −{value}" for name, value in zip(KINDS_JA, loss) if value), ", ".join(f"{name} -{value}" for name, value in zip(KINDS, loss) if value)
            card(400 + difficulty * 10 + picture, ja, en, HOMEWORK, picture, [("Discard", 2)] * (picture == SNACKS) + [(f"-GetPoint{kind}", -value) for kind, value in zip(KINDS, loss) if value] + [("-IntimacyUp", -LATE_INTIMACY)],
                 [("BatchPlayGroup", picture if picture <= MOON else 9)], lifetime=days,
                 what=(f"あと{{0}}日・{color}の練習と一緒に。遅れると{lost[0]}、練習相手全員の親しさ −{LATE_INTIMACY}",
                       f"Days left: {{0}}. Play it with {color_en} card. Late: {lost[1]}, and friendship -{LATE_INTIMACY} with every partner"))
    for status, ja, en, colors, points in texts["seedling"]:
        points = [int(p) for p in points.split()]
        card(900 + int(status), ja, en, int(colors), 10 + min(4, sum(points) // 8), gains(points), rarity=min(4, sum(points) // 8), what=told(points))


def build_character_cards():
    for row in tables["Character"]:
        if row["combineStuffCharacter"] or row["element"] < 0 or row["id"] == 1:
            continue
        color, rarity = row["element"] + 1, row["rarity"]
        cards = [(0, DECK * 100 + color * 10 + rarity), (1, STORE * 100 + color * 10 + rarity)]
        if (color, rarity) in STORE_ACTIONS:
            cards.append((1, 300 + STORE_ACTIONS[color, rarity]))
        for k, (store, planning) in enumerate(cards, 1):
            add("SuccessCharacterCard", row["id"] * 10 + k, characterId=row["id"], deployCategory=store, planningCardId=planning)


def pay(episode, points, evidence, box=0, color=0):
    """Adds the rewards of an episode: points and evidence by kind, and a box."""
    rewards = [(f"{kind}Point", 0, p, 0) for kind, p in zip(KINDS, points) if p] + [(f"{kind}BondsEvidence", 0, e, 0) for kind, e in zip(KINDS, evidence) if e]
    if box:
        category, thing, amount = BOXES[box]
        rewards.append((category, thing or color * 100 + 1, amount, box))
    for k, (category, thing, amount, rank) in enumerate(rewards, 1):
        add("EpisodeReward", episode * 10 + k, episodeId=episode, rewardCategory=category, rewardId=thing, amount=amount, treasureRank=rank)


def of_kind(kind, amount):
    return [amount if k == kind else 0 for k in range(3)]


def build_stories(texts):
    girls = {g["id"]: g for g in CAST}
    color_of = lambda profile: ELEMENTS.index(girls[profile]["element"]) + 1
    section_titles, decks, arrivals, dramas = defaultdict(list), [], [], []
    for group, ja, en in texts["sections"]:
        section_titles[int(group)].append((ja, en))
    for drama in (*COMMON_POOL, *CAMP_POOL):
        pay(drama, of_kind(drama % 3, POOL_POINTS), [0, 0, 0])
    for group, ja, en, summary, summary_en, kind, partners, captain, months in texts["stories"]:
        group, kind, partners, months = int(group), [k.lower() for k in KINDS].index(kind), [int(p) for p in partners.split()], [int(m) for m in months.split()]
        episode = 300000 + group * 100
        for number in range(1, len(months) + 1):
            pay(episode + 10 + number, of_kind(kind, DRAMA_POINTS), of_kind(kind, 1))
        for number in range(1, len(months)):
            pay(episode + 30 + number, [0, 0, 0], [0, 0, 0], BRONZE if number < 3 else SILVER, kind + 1)
        pay(episode + 22, of_kind(kind, WIN_POINTS), [0, 0, 0])
        pay(episode + 23, of_kind(kind, LOSS_POINTS), [0, 0, 0])
        for partner in partners:
            build_partner_rewards(partner, color_of(partner), kind)
        for difficulty in [TUTORIAL] if group == 1 else [NORMAL] if group == 4 else [LITE, NORMAL, HARD]:
            story = 1 if group == 1 else group * 10 + difficulty - 1 if group < 4 else group * 10
            add("SuccessStory", story, {"title": en, "summary": summary_en}, priority=100 - story if group < 4 else 200, title=ja, requireAct=ACT[difficulty], scheduleId=1, preannounce=False,
                summary=summary, difficulty=max(0, difficulty - 1), category=int(group == 4), groupId=group, imageId=group, maxCompleteCount=int(group == 1), requireStoryId=0 if group == 1 else story - 1 if difficulty == HARD else 1,
                requireStoryPointGrade=GRADE_B if difficulty == HARD else 0, prologueEpisodeId=episode + 1, pointConversionRateId=0, recommendElements=1 << kind, playOnAlbum=False, announcementId=STORY_NEWS)
            if difficulty == HARD:
                build_bonuses(story, partners[:2])
            build_sections(texts, story, difficulty, episode, section_titles[group], months, int(captain))
            shop = STORY_SHOP[group] + [SIGNPOST] * (group == CAMP and difficulty != LITE)
            decks.append((story, listing(deck(difficulty, group)), listing(shop), listing(landmark_cards(texts, group, difficulty)), str(difficulty == TUTORIAL).lower(),
                listing(CAMP_POOL if group == CAMP else COMMON_POOL)))
            for number in range(1, SECTIONS[difficulty] + 1):
                section = story * 10 + number
                for turn in [3, 3] if difficulty == TUTORIAL else [1, 4]:
                    partner = partners[len([a for a in arrivals if a[1] == story]) % len(partners)]
                    arrivals.append((len(arrivals) + 1, story, section * 10 + 1, turn, STAY[difficulty], difficulty * 100 + partner, partner, color_of(partner)))
                for turn, drama in [(4, episode + 10 + number), (9, 0)] if difficulty == TUTORIAL else [(2, episode + 10 + number), (5, 0)]:
                    dramas.append((len(dramas) + 1, story, section * 10 + 1, turn, drama))
            for partner in partners:
                build_levels(texts, difficulty, partner, color_of(partner))
    write(ROOT / "server/training-decks.csv", ("id", "deck", "shop", "landmarkCards", "stacked", "pool"), decks)
    write(ROOT / "server/training-partners.csv", ("id", "storyId", "monthId", "turn", "duration", "partner", "profile", "color"), arrivals)
    write(ROOT / "server/training-dramas.csv", ("id", "storyId", "monthId", "turn", "episodeId"), dramas)


def build_bonuses(story, profiles):
    """In a hard story, two girls add a card to the deck. In one of these, Mahiro has to bat first."""
    for profile in profiles:
        card = next(row for row in tables["Character"] if row["characterProfileId"] == profile and row["rarity"] == 1)
        awakened = [row["resultCharacterId"] for row in tables["Awakening"] if row["baseCharacterId"] == card["id"]]
        for id in [card["id"], *awakened]:
            add("SuccessBonus", len(tables["SuccessBonus"]) + 1, storyId=story, characterId=id, planningCardId=DECK * 100 + (card["element"] + 1) * 10 + 3, deployCategory=0, excessCountLimit=0)
    if story == 32:
        add("SuccessOrderCondition", 1, storyId=story, profileId=1, battingOrder=1)


def listing(ids):
    return " ".join(map(str, ids))


def landmark_cards(texts, group, difficulty):
    """The cards of a story's landmarks: snacks from the shelf, or all stages of the seedling."""
    return {2: [400 + difficulty * 10 + SNACKS], 4: [900 + int(row[0]) for row in texts["seedling"]]}.get(group, [])


def deck(difficulty, group):
    if difficulty == TUTORIAL:
        colors = {"F": 1, "B": 2, "W": 3, "M": 4}
        return [304 if c == "t" else 403 if c == "h" else DECK * 100 + colors[c[0]] * 10 + TRAINING.index(int(c[1:])) for c in FIRST_DECK.split()]
    # A task takes a place in the hand, which better cards compensate. At the festival, the seedling does.
    drills = (0, 1, 1) if group != FESTIVAL and (group, difficulty) in TASKS else (0, 0, 1)
    cards = [DECK * 100 + color * 10 + rarity for color in range(1, 5) for rarity in drills]
    return cards + [301, 302, 303] + [400 + difficulty * 10 + picture for picture in HOMEWORKS[difficulty]] + TASKS.get((group, difficulty), []) + [SEEDLING] * (group == FESTIVAL)


def build_sections(texts, story, difficulty, episode, titles, months, captain):
    for number in range(1, SECTIONS[difficulty] + 1):
        section, last = story * 10 + number, number == SECTIONS[difficulty]
        ja, en = titles[number - 1]
        add("SuccessSection", section, {"title": en}, storyId=story, sectionNumber=number, title=ja, prologueEpisodeId=episode + number if number > 1 else 0, epilogueEpisodeId=0)
        add("SuccessMonth", section * 10 + 1, sectionId=section, month=months[number - 1], turn=DAYS[difficulty])
        evidence, grade = MATCHES[difficulty][number - 1]
        if last and story // 10 == CAMP:
            evidence = CAMP_EVIDENCE.get(difficulty, evidence)
        match, match_en = ("紅白戦", "Red Against White") if difficulty == TUTORIAL else ("最後の試合", "The Last Match") if last else (f"練習試合・{number}", f"Practice Match {number}")
        if difficulty == TUTORIAL:
            before, won, lost = 0, 22, 0
        elif last:
            before, won, lost = 21, 22, 23
        else:
            before, won, lost = 0, 30 + number, 40 + number
        others = [other for other in CAPTAINS if other != captain]
        add("SuccessMatch", section, {"title": match_en}, sectionId=section, title=match, forceGameOver=last, successEnemyId=captain if last else others[(story // 10 + number) % len(others)],
            beforeEpisodeId=before and episode + before, afterWinEpisodeId=episode + won, afterLoseEpisodeId=lost and episode + lost, conditionGroup=section)
        ways = [(0, of_kind(kind, evidence)) for kind in range(3)] + [(grade, [0, 0, 0])] if evidence else [(0, [0, 0, 0])]
        for k, (score, (power, speed, technique)) in enumerate(ways, 1):
            add("SuccessMatchCondition", section * 10 + k, conditionGroup=section, requireTeamGradeScore=score, requireBondsEvidencePower=power, requireBondsEvidenceSpeed=speed, requireBondsEvidenceTechnique=technique)
        for picture, rule, mark_ja, mark_en, places in texts["landmarks"]:
            if f"{story}.{number}" in places.split():
                add("SuccessLandmark", section, {"title": mark_en}, sectionId=section, title=mark_ja, landmark=rule, imageId=int(picture), helpId=HELP_PAGES + int(picture))


def build_levels(texts, difficulty, profile, color):
    ja1, en1, ja2, en2, ja3, en3, what, what_en = next(row for row in texts["partners"] if int(row[0]) == profile)[1:]
    for level, (ja, en) in enumerate(((ja1, en1), (ja2, en2), (ja3, en3)), 1):
        main, other, moon = GOALS[difficulty][level - 1]
        power, speed, technique = [moon] * 3 if color == MOON else [main if k == color - 1 else other for k in range(3)]
        partner = difficulty * 100 + profile
        card_of_level = max((row for row in tables["Character"] if row["characterProfileId"] == profile and row["rarity"] <= level), key=lambda row: row["rarity"])
        add("SuccessPartnerCharacterLevel", partner * 10 + level, {"title": en, "description": what_en}, partnerCharacterId=partner, level=level, requireIntimacy=REQUIRED_INTIMACY[difficulty][level - 1],
            specialTurnCount=TURNS[level - 1], targetPointPower=power, targetPointSpeed=speed, targetPointTechnique=technique, winEpisodeId=310000 + profile * 10 + level,
            imageId=card_of_level["id"], title=ja, description=what)


def build_partner_rewards(profile, color, kind):
    """A partner of the moon gives evidence of the story's kind at level 1, of the others at level 2, and of all at level 3."""
    for level, points in enumerate((50, 75, 100), 1):
        moon = color == MOON
        evidence = [int(level == 3 or (level == 1) == (k == kind)) for k in range(3)] if moon else of_kind(color - 1, level)
        pay(310000 + profile * 10 + level, split(points, MOON) if moon else of_kind(color - 1, points), evidence, level, color)
