/*
 * Shows the title of a section's match with either its winning conditions or the notice that it
 * can't be lost. Show fills the RequirementView first, because Any is only known afterwards and
 * decides which of the two is visible.
 */
using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// The conditions of the match at the end of a section.
public sealed class SuccessMatchRequirementDialog : DialogBase<SuccessMatchRequirementDialog, int, Unit>
{
    [Layout] readonly Text sectionTitle = null!;
    [Layout] readonly RequirementView requirements = null!;
    [Layout] readonly SceneObject ways = null!, cannotBeLost = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(int sectionId)
    {
        // Without a match for the section, the layout keeps its state.
        if (Master.SuccessMatch.GetBySectionId(sectionId) is not { } match) return;
        sectionTitle.Value = match.title;
        requirements.SetRequirement(match.conditionGroup);
        ways.Active = requirements.Any;
        cannotBeLost.Active = !requirements.Any;
    }
}
