/*
 * Plays the skill animation for the first girl in the argument, with a figure beside her if a
 * second one learned the skill too. Taps and the back event only go to the animation, and the
 * dialog answers true once that reports its end.
 */
using Quorvin.Characters;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// One or two girls have learned the skill that only this drill teaches.
public sealed class DrillOriginalSkillDialog : DialogBase<DrillOriginalSkillDialog, DrillOriginalSkillDialog.Argument, bool>
{
    public sealed record Argument(List<int> CharacterProfileIds, Skill Skill);

    [Layout] readonly SkillMasterAnimation animation = null!;
    [Layout] readonly SmallFigure friend = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(OnBackEvent);

    protected override void OnBackEvent() => animation.Tap();

    public override void Show(Argument argument)
    {
        animation.SetSdCharacter(argument.CharacterProfileIds[0]);
        friend.Object.Active = argument.CharacterProfileIds.Count > 1;
        // Gives the second id, or the first again if there is no other: 9 for [7, 9], but 7 for
        // [7], where the figure is hidden anyway.
        friend.Person = PersonIds.Of(argument.CharacterProfileIds.Take(2).Last());
        animation.SetPreviousSkill(null);
        animation.SetAfterSkill(argument.Skill);
        animation.SetBg(participation: false);
        animation.OnComplete = () => Close(true);
    }
}
