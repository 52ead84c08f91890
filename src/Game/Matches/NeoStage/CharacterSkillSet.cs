namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The active skills in a scene: the first with its name, some more as icons.
public sealed class CharacterSkillSet : Component
{
    [Layout] readonly SkillTitle[] skillTitles = [];
    [Layout] readonly SkillIndicator[] skillIndicators = [];

    public void SetSkills(IReadOnlyList<Skill> skills)
    {
        foreach (var (title, skill) in skillTitles.Zip(skills))
        {
            title.SetSkill(skill);
            title.Object.Active = true;
        }
        foreach (var (indicator, skill) in skillIndicators.Zip(skills.Skip(skillTitles.Length)))
        {
            indicator.SetSkill(skill.SkillMaster);
            indicator.Object.Active = true;
        }
    }
}
