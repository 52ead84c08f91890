using R3;

namespace Quorvin.Dialog;

/// A set can't be cleared any more.
public sealed class LeagueMatchSetClearFailedDialog : DialogBase<LeagueMatchSetClearFailedDialog, Unit, bool>
{
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));
}
