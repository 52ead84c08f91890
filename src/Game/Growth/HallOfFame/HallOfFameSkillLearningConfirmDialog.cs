/*
 * Shows the selected skill's title, with a note if Rests is set, and hands true or false to
 * HallOfFameSkillChange, which opens it when there is no current skill to replace and sends the
 * request only on true.
 */
namespace Quorvin.Dialog;

/// Asks whether she should learn her first skill of the hall of fame.
public sealed class HallOfFameSkillLearningConfirmDialog : DialogBase<HallOfFameSkillLearningConfirmDialog, HallOfFameSkillLearningConfirmDialog.Argument, bool>
{
    public sealed record Argument(Model.Master.Skill SelectedSkill, bool Rests);

    [Layout] readonly SceneObject restsText = null!;
    [Layout] readonly SkillTitle selectedSkillTitle = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument)
    {
        selectedSkillTitle.SetSkill(argument.SelectedSkill);
        restsText.Active = argument.Rests;
    }
}
