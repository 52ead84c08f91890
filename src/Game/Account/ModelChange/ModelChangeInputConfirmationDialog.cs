/*
 * Puts the given password on the screen and returns whether the player goes on with it: Do for one
 * button, Cancel for the other and for the back key.
 */
namespace Quorvin.Scene;

/// Shows the password once more, for the player to note.
public sealed class ModelChangeInputConfirmationDialog : DialogBase<ModelChangeInputConfirmationDialog, string, ModelChangeInputConfirmationDialog.ReturnType>
{
    public enum ReturnType { Cancel, Do }

    [Layout] readonly Button cancelButton = null!, doButton = null!;
    [Layout] readonly Text passwordText = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(ReturnType.Cancel));
        doButton.OnOneClick(() => Close(ReturnType.Do));
    }

    protected override void OnBackEvent() => Close(ReturnType.Cancel);

    public override void Show(string password) => passwordText.Value = password;
}
