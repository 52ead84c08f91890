using R3;

namespace Quorvin.Dialog;

/// There is a school of before: whose it is, and whether to go on with it.
public sealed class AccountRestorationDialog : DialogBase<AccountRestorationDialog, Unit, bool>
{
    [Layout] readonly Button cancelButton = null!, restorationButton = null!;
    [Layout] readonly Text nameText = null!, rankText = null!, idText = null!;

    protected override void OnCreated()
    {
        restorationButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    // The title stays, and asks again.
    protected override void OnBackEvent() => Close();

    public override void Show()
    {
        if (Player.User.Data?.user is { } user) (nameText.Value, rankText.Value, idText.Value) = (user.fullName, $"{user.youthRank}", $"{user.id}");
    }
}
