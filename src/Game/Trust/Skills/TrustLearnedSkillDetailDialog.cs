using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// The skills that trust has taught a girl. A tap tells what one of them does.
public sealed class TrustLearnedSkillDetailDialog : DialogBase<TrustLearnedSkillDetailDialog, List<Skill>>
{
    [Layout] readonly SceneObject skillTitleListItem = null!, content = null!, noSkillsText = null!, details = null!;
    [Layout] readonly Text description = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(List<Skill> skills)
    {
        content.DestroyChildren();
        foreach (var skill in skills)
        {
            var row = skillTitleListItem.Copy<SkillTitleListItem>(content);
            row.SetSkill(skill);
            row.SetOnClick(() => Select(row, skill));
        }
        noSkillsText.Active = skills.Count == 0;
        details.Active = skills.Count > 0;
        description.Value = "";
    }

    void Select(SkillTitleListItem row, Skill skill)
    {
        foreach (var other in content.AllInChildren<SkillTitleListItem>()) other.SetSelected(other == row);
        description.Value = skill.description;
    }
}
