using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Which skill of a girl's board goes into a place. Its levels can be looked at before; null for none.
public sealed class TrustSkillSelectDialog : DialogBase<TrustSkillSelectDialog, TrustSkillSelectDialog.Argument, TrustNodeSkill?>
{
    /// <param name="IsSelectableNewSkillCategory">There are points for one that isn't in use yet.</param>
    public sealed record Argument(int CharacterProfileId, SkillNodeType SkillNodeType, List<TrustNodeSkill> SkillsInSetting, bool IsSelectableNewSkillCategory);

    [Layout] readonly Text titleText = null!;
    [Layout] readonly TrustSkillDistributeItem distributeItem = null!;
    [Layout] readonly SceneObject notRemainSkillPointWarning = null!, skillTitleListItemOrigin = null!, skillTitleRoot = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    Argument argument = null!;
    TrustNodeSkill? selected;

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(selected));
        closeButton.OnOneClick(OnBackEvent);
        distributeItem.OnDistribute = RefreshPreview;
        distributeItem.OnMaximize = () =>
        {
            distributeItem.Attach(distributeItem.SkillCategoryId, distributeItem.MaximumPoint);
            RefreshPreview();
        };
    }

    protected override void OnBackEvent() => Close((TrustNodeSkill?)null);

    public override void Show(Argument argument)
    {
        this.argument = argument;
        titleText.Value = Localize.I.Format("TrustSkillSelectDialogTitle", argument.SkillNodeType.ToSkillCategoryLocalize());
        skillTitleRoot.DestroyChildren();
        foreach (var skill in Master.TrustNodeCharacterSkillCategory.GetMaximumLearnableTrustSkills(argument.CharacterProfileId,
            argument.SkillNodeType.ToSkillCategoryType()))
        {
            var row = skillTitleListItemOrigin.Copy<SkillTitleListItem>(skillTitleRoot);
            row.SetSkill(skill.SkillMaster!);
            row.SetInSetting(IsInSetting(skill));
            row.SetOnClick(() => Select(skill, row));
        }
        Select(null, null);
    }

    bool IsInSetting(TrustNodeSkill skill) => argument.SkillsInSetting.Exists(used => used.trustNodeSkillCategoryId == skill.trustNodeSkillCategoryId);

    void Select(TrustNodeSkill? skill, SkillTitleListItem? row)
    {
        selected = skill;
        foreach (var other in skillTitleRoot.AllInChildren<SkillTitleListItem>(inactive: true)) other.SetSelected(other == row);
        distributeItem.Attach(skill?.trustNodeSkillCategoryId ?? 0, skill?.MinimumSkill?.categoryLevel ?? 0);
        submitButton.Interactable = skill != null && (argument.IsSelectableNewSkillCategory || IsInSetting(skill));
        notRemainSkillPointWarning.Active = skill != null && !submitButton.Interactable;
        RefreshPreview();
    }

    void RefreshPreview()
    {
        var shown = distributeItem.DistributedSkill;
        distributeItem.Refresh(shown is { IsMaximum: false }, shown is { IsMinimum: false });
    }
}
