namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

/// All skills of a player with what they do, the best first.
public sealed class SkillDetailView : Component, IFrontPanel
{
    [Layout] readonly SceneObject skill = null!, skillRoot = null!, talentRoot = null!, talentBase = null!, resting = null!, empty = null!;

    public void Show(List<Skill> allSkills)
    {
        Object.Active = true;
        skillRoot.DestroyChildren();
        talentRoot.DestroyChildren();
        foreach (var shown in allSkills.OrderByDescending(shown => shown.SkillMaster?.gradePoint))
            skill.Copy<SkillDetailItem>(shown.isInborn ? talentRoot : skillRoot).Show(shown);
        skillRoot.Active = skillRoot.Children.Count > 0;
        talentBase.Active = talentRoot.Children.Count > 0;
        resting.Active = allSkills.Exists(shown => shown.inActive);
        empty.Active = allSkills.Count == 0;
    }

    public void Close() => Object.Active = false;
}
