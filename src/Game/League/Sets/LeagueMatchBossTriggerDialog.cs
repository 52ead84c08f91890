/*
 * Plays the entrance of a boss over the screen and shows her school, name and words. Show fills in
 * the argument and starts Enter, which holds back the close button until the animator has reached
 * its waiting state. The result is false and carries no choice; LeagueMatchBossPart only waits for
 * the answer before it shows the boss.
 */
using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// The entrance animation of a boss, with her words to the player.
public sealed class LeagueMatchBossTriggerDialog : DialogBase<LeagueMatchBossTriggerDialog, LeagueMatchBossTriggerDialog.Argument, bool>
{
    public sealed record Argument(bool IsVip, Model.Master.Character Opponent, string School, Uniform? Uniform, string Words, bool IsGlad);

    /// <summary>
    /// The animator must reach a state of exactly this name, because the close button appears only
    /// then.
    /// </summary>
    const string WaitStateName = "Wait";

    [Layout] readonly Animator animator = null!;
    [Layout] readonly Portrait characterImage = null!;
    [Layout] readonly Text schoolName = null!, captainName = null!, words = null!;
    [Layout] readonly Image crest = null!;
    [Layout] readonly SceneObject promotionMatchContent = null!, challengeMatchContent = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(false));

    public override void Show(Argument argument)
    {
        (promotionMatchContent.Active, challengeMatchContent.Active) = (!argument.IsVip, argument.IsVip);
        // She is ready here whatever she says, while on the boss screen that depends on her words.
        characterImage.Shot = Match.Bearing.Awaiting(characterImage.Shot, argument.Opponent, argument.Uniform, ready: true, looksRight: false) with
        {
            Expression = argument.IsGlad ? "laugh" : "serious", Eyes = argument.IsGlad ? "normal" : null,
        };
        (schoolName.Value, words.Value) = (argument.School, argument.Words);
        // The parent is hidden along with the text, so that nothing empty is left around missing
        // words.
        words.Object.Parent!.Active = argument.Words != "";
        crest.Picture = Crests.Of(argument.School, argument.Uniform);
        captainName.Value = argument.Opponent.GetCharacterProfile()?.FullName ?? "";
        Run(Enter());
    }

    IEnumerator Enter()
    {
        // Runs before the first yield, so the button is gone before the entrance plays.
        closeButton.Object.Active = false;
        yield return animator.WaitFor(WaitStateName);
        closeButton.Object.Active = true;
    }
}
