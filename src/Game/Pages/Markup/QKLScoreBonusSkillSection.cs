/*
 * Fills one section: the bonus arrives as finished text, and each skill id gets its own copy of
 * the skill widget under skillParent.
 */
namespace Quorvin.QKL;

/// Skills with the same bonus in a ranking.
public sealed class QKLScoreBonusSkillSection : Component
{
    [Layout] readonly Text bonusNum = null!;
    [Layout] readonly SceneObject skillParent = null!;
    [Layout] readonly SkillTitle skill = null!;

    public void InitData(string bonus, IEnumerable<int> skills)
    {
        bonusNum.Value = bonus;
        foreach (int id in skills) skill.Object.Copy<SkillTitle>(skillParent).SetSkill(Master.Skill.Get(id));
    }
}
