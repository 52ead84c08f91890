using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A boss makes her entrance.
public sealed class LeagueMatchBossTriggerDialog : DialogBase<LeagueMatchBossTriggerDialog, LeagueMatchBossTriggerDialog.Argument, bool>
{
    public sealed record Argument(bool IsVip, Model.Master.Character Opponent, Uniform? Uniform);

    const string WaitStateName = "Wait";

    [Layout] readonly Animator animator = null!;
    [Layout] readonly Portrait characterImage = null!;
    [Layout] readonly Text captainName = null!;
    [Layout] readonly SceneObject promotionMatchContent = null!, challengeMatchContent = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(false));

    public override void Show(Argument argument)
    {
        (promotionMatchContent.Active, challengeMatchContent.Active) = (!argument.IsVip, argument.IsVip);
        characterImage.Shot = characterImage.Shot with { Person = PersonIds.Of(argument.Opponent.characterProfileId), Uniform = argument.Uniform };
        captainName.Value = argument.Opponent.GetCharacterProfile()?.FullName ?? "";
        Run(Enter());
    }

    IEnumerator Enter()
    {
        closeButton.Object.Active = false;
        yield return animator.WaitFor(WaitStateName);
        closeButton.Object.Active = true;
    }
}
