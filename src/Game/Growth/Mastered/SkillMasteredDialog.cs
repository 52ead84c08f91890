/*
 * Forms the shared base of dialogs that differ only in their own type, which they pass as TDialog.
 * Show hands both skills to the animation, and the dialog closes when the animation reports its
 * end, not directly on the button.
 */
namespace Quorvin.Dialog;

/// Shows a skill that a girl has learned, beside the one that it replaces.
public abstract class SkillMasteredDialog<TDialog> : DialogBase<TDialog, SkillMasteredDialog<TDialog>.Argument> where TDialog : SkillMasteredDialog<TDialog>
{
    public sealed record Argument(Model.Master.Character TargetCharacter, Model.Master.Skill? PreviousSkill, Model.Master.Skill GetSkill,
        bool Participation = false);

    [Layout] readonly SkillMasterAnimation animation = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(animation.Tap);
        animation.OnComplete = Close;
    }

    public override void Show(Argument argument)
    {
        animation.SetSdCharacter(argument.TargetCharacter.characterProfileId);
        animation.SetCard(argument.TargetCharacter);
        // Null hides the earlier skill's title and empties its text.
        animation.SetPreviousSkill(argument.PreviousSkill);
        animation.SetAfterSkill(argument.GetSkill);
        animation.SetBg(argument.Participation);
    }
}
