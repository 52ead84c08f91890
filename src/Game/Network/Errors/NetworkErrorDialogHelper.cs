using System.Collections;

namespace Quorvin.Manager.Network;

/// The dialogs about failed requests. They are shown above the loading screen.
static class NetworkErrorDialogHelper
{
    /// Opens a dialog and waits until it closes. False without an answer.
    public static IEnumerator Show(OkCancelDialog.Argument argument, Action<bool>? answered = null)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        yield return OkCancelDialog.Ask(argument, answered, createDialogOnLoadingScreen: true);
    }

    /// A message with only the given button.
    public static OkCancelDialog.Argument Notice(string title, string description, OkCancelDialog.ButtonParameter button) =>
        new() { title = Localize.I.Get(title), description = description, okButton = button, cancelButton = null };

    public static void ShowApiErrorDialog(ErrorResponse? errorResponse, List<Reason>? targetErrorList, Action? callBack)
    {
        bool stays = errorResponse?.error != null && targetErrorList?.Contains(errorResponse.Code) == true;
        string message = errorResponse?.errorMessage ?? Localize.I.Get("Unknown");
        NetworkManager.I.Run(stays ? Stay() : GiveUp());

        IEnumerator Stay()
        {
            yield return Show(Notice("Error", message, OkCancelDialog.ButtonParameter.Close()));
            callBack?.Invoke();
        }

        IEnumerator GiveUp()
        {
            yield return Show(Notice("Error", $"{message}\n{Localize.I.Get("ApiUnauthorizedBody")}", OkCancelDialog.ButtonParameter.Ok()));
            TitleScene.ChangeTitleWithClearPlayerModel();
        }
    }

    /// Whether to retry; also false when the dialog closes without an answer.
    public static IEnumerator ShowRetryDialog(Action<bool> onClosed)
    {
        bool retry = false;
        yield return Show(new()
        {
            title = Localize.I.Get("Error"),
            description = Localize.I.Get("ErrorNetworkErrorMessageWithRetry"),
            okButton = new() { text = Localize.I.Get("Retry"), color = OkCancelDialog.ButtonColor.Yellow },
            preventMaskButtonEnable = true,
        }, answer => retry = answer);
        onClosed(retry);
    }
}
