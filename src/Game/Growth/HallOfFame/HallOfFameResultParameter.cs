/*
 * Fills the level field with her level and the UR limits before and after, then pairs her skill
 * changes with the switchers by position.
 */
namespace Quorvin.Scene;

/// What the hall of fame changes: her highest level and two of her talents.
public sealed class HallOfFameResultParameter : Component
{
    [Layout] readonly HallOfFameLevelField levelField = null!;
    [Layout] readonly List<HallOfFameInbornSkillSwitcher> inbornSkillSwitchers = [];

    public void Set(Character girl)
    {
        var limits = SharedConstants.I.character;
        levelField.Set(girl.level, limits.GetMaxLevel(RarityEnum.UR, isHallOfFame: false), limits.GetMaxLevel(RarityEnum.UR, isHallOfFame: true));
        var changes = Master.CharacterHallOfFameInbornSkill.GetByCharacterId(girl.characterId).ToList();
        // Zip would silently drop the surplus of the longer list, so unequal counts are logged and
        // the switchers stay as they were.
        if (changes.Count != inbornSkillSwitchers.Count)
        {
            Log.Error("She didn't get two skills");
            return;
        }
        foreach (var (switcher, change) in inbornSkillSwitchers.Zip(changes)) switcher.SetSkill(change, girl);
    }
}
