/*
 * Shows the name, id and rank of the account that the server found, and returns the player's
 * choice. The caller goes on only with Do; the back key counts as Cancel.
 */
using System.Globalization;
using Quorvin.Model.Auth;

namespace Quorvin.Scene;

/// Shows whose school is about to come to this device.
public sealed class ModelChangeConfirmDialog : DialogBase<ModelChangeConfirmDialog, PretransferResponse, ModelChangeConfirmDialog.ReturnType>
{
    public enum ReturnType { Cancel, Do }

    [Layout] readonly Button cancelButton = null!, doButton = null!;
    [Layout] readonly Text userNameText = null!, userIdText = null!, rankText = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(ReturnType.Cancel));
        doButton.OnOneClick(() => Close(ReturnType.Do));
    }

    protected override void OnBackEvent() => Close(ReturnType.Cancel);

    public override void Show(PretransferResponse school)
    {
        // An answer without a user leaves the three texts as they are.
        if (school.user is not { } user) return;
        userNameText.Value = user.fullName;
        // The invariant culture keeps the format independent of the device's language.
        userIdText.Value = user.id.ToString(CultureInfo.InvariantCulture);
        rankText.Value = user.youthRank.ToString(CultureInfo.InvariantCulture);
    }
}
