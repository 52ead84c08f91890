/*
 * Passes its Argument on to LessonResult, which does the drawing and the celebration; Before has
 * to be the girl as she was ahead of the lesson, for the comparison.
 */
namespace Quorvin.Dialog;

/// Announces that she has learned a skill.
public sealed class SkillAcquisitionResultDialog : DialogBase<SkillAcquisitionResultDialog, SkillAcquisitionResultDialog.Argument>
{
    public sealed record Argument(Character Before, Character Character, Skill? RemoveSkill, Skill AcquisitionSkill);

    [Layout] readonly LessonResult result = null!;
    [Layout] readonly Button buttonClose = null!;

    public override void Load() => buttonClose.OnOneClick(Close);

    public override void Show(Argument argument) => result.Show(argument.Before, argument.Character, argument.RemoveSkill, argument.AcquisitionSkill);
}
