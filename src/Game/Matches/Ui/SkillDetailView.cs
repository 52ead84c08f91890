namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

/// All skills of a player, the best first. Each tells what it does when the pointer rests on it.
public sealed class SkillDetailView : Component, IFrontPanel
{
    [Layout] readonly SceneObject skillTitleOrigin = null!, skillRoot = null!, talentRoot = null!, talentBase = null!, resting = null!, empty = null!;

    public void Show(List<Skill> allSkills)
    {
        Object.Active = true;
        skillRoot.DestroyChildren();
        talentRoot.DestroyChildren();
        foreach (var skill in allSkills.OrderByDescending(skill => skill.SkillMaster?.gradePoint))
        {
            var title = skillTitleOrigin.Copy<SkillTitle>(skill.isInborn ? talentRoot : skillRoot);
            title.SetSkill(skill);
            title.SetMask(skill.inActive);
            title.Get<Hint>()!.Words = skill.SkillMaster?.description ?? "";
        }
        skillRoot.Active = skillRoot.Children.Count > 0;
        talentBase.Active = talentRoot.Children.Count > 0;
        resting.Active = allSkills.Exists(skill => skill.inActive);
        empty.Active = allSkills.Count == 0;
    }

    public void Close() => Object.Active = false;
}
