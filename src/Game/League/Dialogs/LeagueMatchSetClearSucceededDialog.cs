using R3;

namespace Quorvin.Dialog;

/// There were enough victories in a set.
public sealed class LeagueMatchSetClearSucceededDialog : DialogBase<LeagueMatchSetClearSucceededDialog, Unit, bool>
{
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));
}
