using System.Globalization;
using Quorvin.Model.Auth;

namespace Quorvin.Scene;

/// Shows whose school is about to come to this device: the <see cref="PretransferResponse"/> in the dialog data.
public sealed class ModelChangeConfirmDialog : DialogBase<ModelChangeConfirmDialog, int, ModelChangeConfirmDialog.ReturnType>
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

    public override void Show()
    {
        if (TempDataManager.DialogData.data is not PretransferResponse { user: { } user }) return;
        userNameText.Value = user.fullName;
        userIdText.Value = user.id.ToString(CultureInfo.InvariantCulture);
        rankText.Value = user.youthRank.ToString(CultureInfo.InvariantCulture);
    }
}
