"""The girls of other schools, and the townspeople on the journey. Each plays like a card of the club, and nobody can own their cards."""
import json

from rules import ART, POSITIONS, ROOT
from tables import add, tables

SKIN = {"light": 1, "fair": 2, "warm": 3, "tan": 4, "deep": 5}
AT_BAT, ON_THE_MOUND = 19, 20
RIVALS, TOWN = 921, 178     # the first profile of a rival captain, the first number of the townspeople's cards
LOOKS = 3_000_000           # the cards that only show somebody begin here
POSITION = {**POSITIONS, "P": POSITIONS["SP"]}


def build_girls():
    """Names and looks of the girls at other schools. How they play is in schools.csv."""
    models = {}
    for card in tables["Character"]:
        if card["rarity"] == 1 and card["canBeMypageCharacter"]:
            models.setdefault(card["thumbnailPrimaryPosition"], card)
    for girl in json.loads((ART / "girls.json").read_text("utf-8")):
        profile = int(girl["id"][1:])
        build_profile(profile, girl)
        card, model = LOOKS + profile * 100 + 11, models[POSITION[girl["position"]]]
        title, title_en = girl["role"]["ja"].split()[-1], girl["role"]["en"].split(",")[0]
        add("Character", card, {"asKnownAs": title_en[0].upper() + title_en[1:]}, **{**without_id(model), **hands(girl), "groupId": card // 10, "imageId": card,
            "soundId": 0, "pitcherStatusId": 0, "pitcherSuitabilityId": 0, "characterProfileId": profile, "asKnownAs": title, "firstTimeEncounterEpisodeId": 0, "awakeningEpisodeId": 0, "canBeMypageCharacter": False})


def hands(person):
    return {"battingHand": "RLS".index(person.get("bats", person["throws"])), "throwingHand": "RL".index(person["throws"])}


def build_rivals(misc_rows):
    people = {920 + int(p["id"][1:]): p for p in json.loads((ROOT / "story/guests.json").read_text("utf-8"))}
    for profile, model, ja, en, *lines in misc_rows["rivals"]:
        build_person(people[int(profile)], int(profile), int(profile) - 750, int(model), ja, en, lines)


def build_townspeople(row):
    """The card and position of a townsperson."""
    profile, model, place, *texts = row
    profile = int(profile)
    if profile >= RIVALS:
        return next(card["id"] for card in tables["Character"] if card["characterProfileId"] == profile), int(place)
    people = {900 + int(p["id"][1:]): p for p in json.loads((ART / "others.json").read_text("utf-8"))}
    number = TOWN + len({card["groupId"] for card in tables["Character"] if TOWN * 100 < card["groupId"] < 20_000})
    return build_person(people[profile], profile, number, int(model), texts[0], texts[1], texts[2:]), int(place)


def build_person(person, profile, number, model, ja, en, lines):
    model = next(row for row in tables["Character"] if row["id"] == model)
    build_profile(profile, person)
    card, group = number * 10_000 + 10 + model["rarity"], number * 100 + 1
    add("Character", card, {"asKnownAs": en}, **{**without_id(model), **hands(person), "groupId": group, "imageId": card, "soundId": profile, "characterProfileId": profile,
        "asKnownAs": ja, "firstTimeEncounterEpisodeId": 0, "awakeningEpisodeId": 0, "canBeMypageCharacter": False})
    for cue, words, words_en in zip((AT_BAT, ON_THE_MOUND), lines[::2], lines[1::2]):
        add("CharacterSerifInVoice", profile * 1000 + cue, {"serif": words_en}, characterProfileId=profile, soundId=profile, cueId=cue, serif=words)
    copy("CharacterExcess", "groupId", model["groupId"], group, lambda _: group)
    copy("CharacterPitcherMastery", "characterId", model["id"], card, lambda _: card)
    copy("CharacterDefaultBreakingBall", "characterId", model["id"], card, lambda k: card * 10 + k + 1)
    tied = {row["characterSkillId"] for row in tables["CharacterSkillCondition"]}      # skills that only the player's cards can learn
    copy("CharacterSkill", "characterId", model["id"], card, lambda k: card * 100 + k + 1, lambda row: row["isInborn"] or row["id"] not in tied)
    return card


def build_profile(id, person):
    (last, first), (en_first, en_last) = person["name"].split(), person["latin"].split()
    add("CharacterProfile", id, {"registeredName": en_last, "description": person["personality"]["en"]},
        lastName=last, firstName=first, registeredName=last, englishLastName=en_last, englishFirstName=en_first, cvActor="", schoolGrade=3, schoolClass=1,
        skinColor=SKIN[person["look"]["skin"]], threeSize="", birthday="", bloodType="", interest="", dream="", description=person["personality"]["ja"],
        trustGrowthGroup=1, constancy=False, priority=0, category=0, groupId=0)


def without_id(row):
    return {name: value for name, value in row.items() if name != "id"}


def copy(table, column, old, new, id_of, chosen=lambda _: True):
    for k, row in enumerate([row for row in tables[table] if row[column] == old and chosen(row)]):
        add(table, id_of(k), **{**without_id(row), column: new})
