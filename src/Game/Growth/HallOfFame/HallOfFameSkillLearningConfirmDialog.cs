namespace Quorvin.Dialog;

/// Asks whether she shall learn her first skill of the hall of fame.
public sealed class HallOfFameSkillLearningConfirmDialog : DialogBase<HallOfFameSkillLearningConfirmDialog, Model.Master.Skill, bool>
{
    [Layout] readonly SkillTitle selectedSkillTitle = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    public override void Load()
    {
        submitButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(Model.Master.Skill selectedSkill) => selectedSkillTitle.SetSkill(selectedSkill);
}
