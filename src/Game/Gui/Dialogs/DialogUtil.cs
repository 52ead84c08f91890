using R3;

namespace Quorvin.GUI;

public static partial class DialogUtil
{
    /// A notice with one button. The action runs when it is answered, also by the back key.
    public static void ShowOkDialog(string? title, string? body, Action? cancelAction = null, string? okButtonText = null,
        bool asSystemDialog = false) => OkCancelDialog.OpenAsObservable(new()
    {
        title = title,
        description = body,
        okButton = okButtonText == null ? OkCancelDialog.ButtonParameter.Ok() : new() { text = okButtonText },
        cancelButton = null,
    }, asSystemDialog).Subscribe(_ => cancelAction?.Invoke());
}
