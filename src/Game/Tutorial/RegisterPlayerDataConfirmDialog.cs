/*
 * Displays the entered names and hands the answer back as the dialog's result, without saving or
 * sending anything itself.
 */
namespace Quorvin.Dialog;

/// Shows the names once more before they count. True when they do.
public sealed class RegisterPlayerDataConfirmDialog : DialogBase<RegisterPlayerDataConfirmDialog, RegisterPlayerDataConfirmDialog.InputData, bool>
{
    public sealed record InputData(string UserName, string SchoolName, int SchoolSuffixIndex, string LocalName);

    [Layout] readonly Text userNameText = null!, schoolNameText = null!, localNameText = null!;
    [Layout] readonly Button confirmButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        // Cancelling closes without passing a value; only the confirm button passes true.
        cancelButton.OnOneClick(Close);
        confirmButton.OnOneClick(() => Close(true));
    }

    /// <summary>
    /// The school's name is put together here from the name and the suffix index, while the local
    /// name has to arrive as finished text.
    /// </summary>
    public override void Show(InputData input) => (userNameText.Value, schoolNameText.Value, localNameText.Value) =
        (input.UserName, PlayerExtension.SchoolNameWith(input.SchoolName, input.SchoolSuffixIndex), input.LocalName);
}
