/*
 * Lists the skills of one kind that a girl can learn, and returns the one picked, at the level set
 * on the embedded item. Show builds the rows and selects the first skill without a place. Select
 * puts the lowest level on the item, and RefreshPreview redraws it after a change. The item holds
 * the choice, while the limit comes from the caller through PointsFor.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Chooses a skill of a girl's board for a place, and its level; null for none.
public sealed class TrustSkillSelectDialog : DialogBase<TrustSkillSelectDialog, TrustSkillSelectDialog.Argument, TrustNodeSkill?>
{
    /// <param name="PointsFor">The maximum number of points for a skill in this place.</param>
    public sealed record Argument(int CharacterProfileId, SkillNodeType SkillNodeType, List<TrustNodeSkill> SkillsInSetting, Func<int, int> PointsFor);

    [Layout] readonly Text titleText = null!;
    [Layout] readonly TrustSkillDistributeItem distributeItem = null!;
    [Layout] readonly SceneObject notRemainSkillPointWarning = null!, skillTitleListItemOrigin = null!, skillTitleRoot = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    Argument argument = null!;

    /// <summary>
    /// The lower of the highest level and the points granted by the caller: a maximum of 5 with 3
    /// points gives 3. It can be 0 or less when other places use up the points.
    /// </summary>
    int Most => Math.Min(distributeItem.MaximumPoint, argument.PointsFor(distributeItem.SkillCategoryId));

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(distributeItem.DistributedSkill));
        closeButton.OnOneClick(OnBackEvent);
        distributeItem.OnDistribute = RefreshPreview;
        distributeItem.OnMaximize = () =>
        {
            distributeItem.Attach(distributeItem.SkillCategoryId, Most);
            RefreshPreview();
        };
    }

    /// <summary>
    /// TrustSkillDistributeDialog ignores a null result, so its place stays as it was.
    /// </summary>
    protected override void OnBackEvent() => Close((TrustNodeSkill?)null);

    public override void Show(Argument argument)
    {
        this.argument = argument;
        titleText.Value = Localize.I.Format("TrustSkillSelectDialogTitle", argument.SkillNodeType.ToSkillCategoryLocalize());
        skillTitleRoot.DestroyChildren();
        // Must come before the loop, which takes a category of 0 on the item as the sign that no
        // row is selected yet.
        distributeItem.SetEmpty();
        foreach (var skill in Master.TrustNodeCharacterSkillCategory.GetMaximumLearnableTrustSkills(argument.CharacterProfileId,
            argument.SkillNodeType.ToSkillCategoryType()))
        {
            var row = skillTitleListItemOrigin.Copy<SkillTitleListItem>(skillTitleRoot);
            row.SetSkill(skill.MinimumSkill!.SkillMaster!);
            row.SetInSetting(IsInSetting(skill));
            row.SetOnClick(() => Select(skill, row));
            // Suggests the first skill that has no place yet.
            if (distributeItem.SkillCategoryId == 0 && !IsInSetting(skill)) Select(skill, row);
        }
    }

    bool IsInSetting(TrustNodeSkill skill) => argument.SkillsInSetting.Exists(used => used.trustNodeSkillCategoryId == skill.trustNodeSkillCategoryId);

    void Select(TrustNodeSkill skill, SkillTitleListItem row)
    {
        foreach (var other in skillTitleRoot.AllInChildren<SkillTitleListItem>(inactive: true)) other.SetSelected(other == row);
        distributeItem.Attach(skill.MinimumSkill!);
        // A skill without points to spare can still be looked at, but not submitted.
        submitButton.Interactable = Most > 0;
        notRemainSkillPointWarning.Active = !submitButton.Interactable;
        RefreshPreview();
    }

    /// <summary>
    /// Minus stops at the lowest level here. In TrustSkillDistributeDialog it may go on to 0 and
    /// empty the place, but here that would lose the selected skill.
    /// </summary>
    void RefreshPreview() => distributeItem.Refresh(distributeItem.SkillPoint < Most, distributeItem.DistributedSkill is { IsMinimum: false });
}
