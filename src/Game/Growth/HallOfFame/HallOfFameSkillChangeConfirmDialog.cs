/*
 * Shows the current and the selected skill with the book that the change costs, and returns the
 * player's answer. Load wires the buttons to Close, whose value reaches the opener as the dialog's
 * result, and Show fills in the Argument. The request itself isn't sent here:
 * HallOfFameSkillChange does that when the answer is true.
 */
namespace Quorvin.Dialog;

/// Asks whether to replace one skill of the hall of fame by another.
public sealed class HallOfFameSkillChangeConfirmDialog : DialogBase<HallOfFameSkillChangeConfirmDialog, HallOfFameSkillChangeConfirmDialog.Argument, bool>
{
    public sealed record Argument(Model.Master.Skill CurrentSkill, Model.Master.Skill SelectedSkill, MaterialRequirementListItemArgument Book, bool Rests);

    [Layout] readonly Text bodyText = null!;
    [Layout] readonly SceneObject restsText = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly SkillTitle currentSkillTitle = null!, selectedSkillTitle = null!;
    [Layout] readonly MaterialRequirementListItem skillBookThumbnail = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument)
    {
        currentSkillTitle.SetSkill(argument.CurrentSkill);
        selectedSkillTitle.SetSkill(argument.SelectedSkill);
        skillBookThumbnail.SetMaterialRequirement(argument.Book);
        restsText.Active = argument.Rests;
        // The text names the book's item and the needed quantity, not how many are owned.
        bodyText.Value = Localize.I.Format("HallOfFameSkillChangeConfirmDialogBodyText", Item.GetMasterItem(argument.Book.ItemType, argument.Book.ItemId).title,
            argument.Book.RequiredQuantity);
    }
}
