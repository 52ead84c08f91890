"""The captains of the schools on the stair. Each plays like a card of the club, and nobody can own hers."""
import json

from tables import ROOT, add, tables

SKIN = {"light": 1, "fair": 2, "warm": 3, "tan": 4, "deep": 5}
AT_BAT, ON_THE_MOUND = 19, 20


def build_rivals(misc_rows):
    people = {920 + int(p["id"][1:]): p for p in json.loads((ROOT / "story/guests.json").read_text("utf-8"))}
    cards = {row["id"]: row for row in tables["Character"]}
    for profile, model, ja, en, *lines in misc_rows["rivals"]:
        profile, model = int(profile), cards[int(model)]
        build_profile(profile, people[profile])
        card = (profile - 750) * 10_000 + 10 + model["rarity"]
        group = (profile - 750) * 100 + 1
        add("Character", card, {"asKnownAs": en}, **{**without_id(model), "groupId": group, "imageId": card, "soundId": profile, "characterProfileId": profile,
            "asKnownAs": ja, "firstTimeEncounterEpisodeId": 0, "awakeningEpisodeId": 0, "canBeMypageCharacter": False})
        for cue, words, words_en in zip((AT_BAT, ON_THE_MOUND), lines[::2], lines[1::2]):
            add("CharacterSerifInVoice", profile * 1000 + cue, {"serif": words_en}, characterProfileId=profile, soundId=profile, cueId=cue, serif=words)
        copy("CharacterExcess", "groupId", model["groupId"], group, lambda _: group)
        copy("CharacterPitcherMastery", "characterId", model["id"], card, lambda _: card)
        copy("CharacterDefaultBreakingBall", "characterId", model["id"], card, lambda k: card * 10 + k + 1)
        copy("CharacterSkill", "characterId", model["id"], card, lambda k: card * 100 + k + 1, lambda row: row["isInborn"])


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
