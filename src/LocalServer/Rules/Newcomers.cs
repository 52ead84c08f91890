/*
 * Builds a new card from the content tables, with the experience, inborn skills and breaking balls
 * that belong to it at the given level. It only returns the card: the id is left unset, and the
 * caller has to assign one, as Orders does for opponents.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.LocalServer;

/// Cards as they join a school.
static class Newcomers
{
    public static Character Make(GameContent content, int characterId, int level = 1)
    {
        // An unknown card is an error of the caller or the content, so this isn't a Refusal.
        var card = content.Table<Model.Master.Character>().Find(characterId) ?? throw new ArgumentException($"There is no card {characterId}");
        // Experience must match the level, or the next Growth.Add would count from the wrong point
        // of the curve.
        return new()
        {
            characterId = card.id,
            level = level,
            exp = Growth.ExperienceAt(content, card, level),
            condition = content.Constants.condition.initial,
            isNew = true,
            skinCharacterId = card.id,
            potential = content.Table<CharacterPotential>().Find(card.potentialId)?.ToModel(),
            skills = [.. content.Table<CharacterSkill>().Where(row => row.characterId == card.id && row.isInborn).Select(row => new Model.Skill { skillId = row.skillId, isInborn = true, active = true })],
            breakingBalls = [.. content.Table<CharacterDefaultBreakingBall>().Where(row => row.characterId == card.id).Select(row => row.ToModel())],
            excesses = new(),
            statusEffort = new(),
        };
    }
}
