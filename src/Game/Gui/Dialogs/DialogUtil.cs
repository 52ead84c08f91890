using R3;

namespace Quorvin.GUI;

public static partial class DialogUtil
{
    /// A message with one button. The action runs when it is closed, also by the back key.
    public static void ShowOkDialog(string? title, string? body, Action? cancelAction = null, string? okButtonText = null,
        bool asSystemDialog = false) => OkCancelDialog.OpenAsObservable(new()
    {
        title = title,
        description = body,
        okButton = okButtonText == null ? OkCancelDialog.ButtonParameter.Ok() : new() { text = okButtonText },
        cancelButton = null,
    }, asSystemDialog).Subscribe(_ => cancelAction?.Invoke());

    /// The same for something that isn't possible, with a different sound.
    public static void ShowRefusal(string? title, string? body, Action? then = null, string? okButtonText = null)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        ShowOkDialog(title, body, then, okButtonText);
    }
}
