using R3;

namespace Quorvin.Dialog;

/// An earlier school was found: shows it, and asks whether to continue with it.
public sealed class AccountRestorationDialog : DialogBase<AccountRestorationDialog, Unit, bool>
{
    [Layout] readonly Button cancelButton = null!, restorationButton = null!;
    [Layout] readonly Text nameText = null!, rankText = null!, idText = null!;

    protected override void OnCreated()
    {
        restorationButton.OnOneClick(() => Close(true));
        cancelButton.OnOneClick(() => Close(false));
    }

    // The title stays open, and asks again later.
    protected override void OnBackEvent() => Close();

    public override void Show()
    {
        if (Player.User.Data?.user is { } user) (nameText.Value, rankText.Value, idText.Value) = (user.fullName, $"{user.youthRank}", $"{user.id}");
    }
}
