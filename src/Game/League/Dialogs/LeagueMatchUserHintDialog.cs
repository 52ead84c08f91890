/*
 * Shows the given text as it is, without looking up a text key, until the player confirms.
 */
namespace Quorvin.Dialog;

/// What is known about a boss.
public sealed class LeagueMatchUserHintDialog : DialogBase<LeagueMatchUserHintDialog, string>
{
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(Close);

    public override void Show(string hint) => descriptionText.Value = hint;
}
