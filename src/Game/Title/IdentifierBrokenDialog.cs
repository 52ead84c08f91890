/*
 * Offers three ways out of an unusable account: straight to the title, through the contact page,
 * or by deleting the local data after a second question. OnCreated connects the buttons, Show
 * hides the deletion in a prerelease, and the back key leads to the title too.
 */
using R3;

namespace Quorvin.Dialog;

/// The account on this device can't be used. All buttons lead to the title, where the login is tried again.
public sealed class IdentifierBrokenDialog : DialogBase<IdentifierBrokenDialog, bool, bool>
{
    [Layout] readonly Button cancelButton = null!, deleteButton = null!, contactButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => TitleScene.ChangeScene());
        deleteButton.OnOneClick(AskForDeletion);
        contactButton.OnOneClick(() => ContactUrlHelper.OpenContactUrl(() => TitleScene.ChangeScene()));
    }

    public override void Show(bool argument) => deleteButton.Object.Active = !GameDefine.IsPrerelease;

    protected override void OnBackEvent()
    {
        base.OnBackEvent();
        TitleScene.ChangeScene();
    }

    void AskForDeletion()
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("Error"),
            description = Localize.I.Get("ErrorIdentifierIsBrokenConfirm"),
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("Begin")),
        }, createDialogOnLoadingScreen: true).Where(yes => yes).Subscribe(_ =>
        {
            // The data has to go before the title opens, or the next login would meet the same
            // account. A no leaves this dialog open.
            PrefUtil.DeleteAll();
            Close(false);
            TitleScene.ChangeScene();
        });
    }
}
