namespace Quorvin.Model;

/// The girls that the player can choose for the dream nine, and their skills.
public static class AssortmentLineupBuilder
{
    /// In the order of the list.
    public static readonly Position.Index[] Positions =
    [
        Position.Index.Pitcher, Position.Index.Catcher, Position.Index.First, Position.Index.Second, Position.Index.Third,
        Position.Index.ShortStop, Position.Index.Left, Position.Index.Center, Position.Index.Right,
    ];

    /// The candidates for a position. Girls whom the player has are listed with each of their cards.
    public static List<Character> GetFilteredCharacters(Position.Index position)
    {
        var candidates = Manager.Master.AssortmentOrderCharacter.GetByPositionEnum(position);
        var own = Player.Character.Characters.Where(card => candidates.Exists(candidate => candidate.characterId == card.characterId)).ToList();
        return [.. candidates.Where(candidate => !own.Exists(card => card.characterId == candidate.characterId)).Concat(own.Select(AsWish))
            .OrderBy(card => card.characterId).ThenBy(card => card.level)];
    }

    /// Prefers girls whom the club doesn't have, then new cards, then cards that it has only with a lower rarity, then high rarities,
    /// then the strongest.
    public static Character GetBest(Position.Index position)
    {
        var own = Player.Character.Characters;
        return GetFilteredCharacters(position).MaxBy(girl => (!own.Exists(card => card.CharacterProfileId == girl.CharacterProfileId),
            !own.Exists(card => card.CharacterMaster?.groupId == girl.CharacterMaster!.groupId),
            !own.Exists(card => card.CharacterMaster?.groupId == girl.CharacterMaster!.groupId && card.Rarity >= girl.Rarity), girl.Rarity,
            girl.GrownTo(girl.GetMaxLevel()).Evaluation.EvaluationScore))!;
    }

    static Character AsWish(Character card)
    {
        var wish = card.CharacterMaster!.CreateCharacter(card.level);
        (wish.id, wish.skills) = (card.id, ConvertLineupSkills(card));
        return wish;
    }

    /// Her talents, and the first level of all skills without a condition.
    public static List<Skill> ConvertLineupSkills(Character card)
    {
        var free = TakeoverableSkills(card).ToHashSet();
        return [.. card.AllSkills.Where(skill => skill.SkillMaster != null)
            .Select(skill => skill.isInborn ? skill : new Skill { skillId = FirstLevel(skill.SkillMaster!).id, active = skill.active })
            .Where(skill => skill.isInborn || free.Contains(skill.skillId))];
    }

    public static IEnumerable<int> TakeoverableSkills(Character card) => Manager.Master.CharacterSkill.GetByCharacterId(card.characterId)
        .Where(row => row is { isInborn: false, HasCondition: false, SkillMaster.level: 1 }).Select(row => row.skillId)
        .Concat(card.AllSkills.Where(skill => skill is { isInborn: false, SkillMaster.level: 1 }
            && !Manager.Master.CharacterSkill.GetByCharacterId(card.characterId).Any(row => row.skillId == skill.skillId)).Select(skill => skill.skillId));

    static Master.Skill FirstLevel(Master.Skill skill) => Manager.Master.Skill.GetByTreeId(skill.skillTreeId).MinBy(level => level.level) ?? skill;
}
