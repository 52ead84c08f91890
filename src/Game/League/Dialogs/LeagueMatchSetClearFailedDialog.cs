/*
 * Tells the player that the set has failed, and closes with false.
 */
using R3;

namespace Quorvin.Dialog;

/// A set can't be cleared any more.
public sealed class LeagueMatchSetClearFailedDialog : DialogBase<LeagueMatchSetClearFailedDialog, Unit, bool>
{
    [Layout] readonly Button okButton = null!;
    [Layout] readonly Text advice = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(() => Close(false));
        // The advice names the character from NextToTrain, and stays empty if there is none.
        advice.Value = Player.Character.NextToTrain() is { } girl ? Localize.I.Format("LeagueMatchFailedAdvice", CharacterMenuScene.Advice(girl)) : "";
    }
}
