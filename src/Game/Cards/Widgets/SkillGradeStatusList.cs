namespace Quorvin.GUI;

/// The combined rank of her skills, and which skill slots are used.
public sealed class SkillGradeStatusList : Component
{
    [Layout] readonly RankMark? rankIcon;
    [Layout] readonly SkillIndicatorList? skillIndicatorList;

    public void SetCharacter(ICharacter character) => rankIcon?.Rank = character.AvailableSkills.GetSkillRank();

    public void SetSkillIndicatorList(ICharacter? character)
    {
        if (character != null)
            skillIndicatorList?.SetSkills([.. character.Skills.Where(skill => !skill.isInborn).Masters()],
                character.SkillSlots);
    }
}
