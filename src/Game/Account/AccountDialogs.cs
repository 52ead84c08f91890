using R3;

namespace Quorvin.Scene;

/// Messages that several screens about the account need.
static class AccountDialogs
{
    public static void ShowError(string message, string title = "Error") => DialogUtil.ShowRefusal(Localize.I.Get(title), message);

    /// These texts replace those of the server.
    public static void ShowRefusal(ErrorResponse error, string message, string title = "Error")
    {
        if (!error.Shown) ShowError(message, title);
    }

    /// A notice with one button that leads on. The parameters are keys of texts.
    public static void ShowNotice(string title, string body, string button, Action closed) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get(title),
        description = Localize.I.Get(body),
        okButton = new() { text = Localize.I.Get(button), color = OkCancelDialog.ButtonColor.Blue, se = Sound.Confirm },
        cancelButton = null,
    }).Subscribe(_ => closed());

    /// The second button leads back to the previous page.
    public static void ShowInvalidCode(string body, Action back)
    {
        OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("Error"),
            description = Localize.I.Get(body),
            okButton = OkCancelDialog.ButtonParameter.Ok(),
            cancelButton = new() { text = Localize.I.Get("AuthCodeInvalidReturn"), color = OkCancelDialog.ButtonColor.Blue, se = Sound.Confirm },
            preventMaskButtonEnable = true,
        }).Where(ok => !ok).Subscribe(_ => back());
        AudioManager.I.PlaySe(Sound.Refusal);
    }

    /// Asks before the player leaves something half done.
    /// <param name="keys">The prefix of the text keys.</param>
    public static void AskToLeave(string keys, Action leave) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get($"{keys}Title"),
        description = Localize.I.Get($"{keys}Body"),
        okButton = new() { text = Localize.I.Get($"{keys}Ok"), color = OkCancelDialog.ButtonColor.Yellow, se = Sound.Press },
    }).Where(ok => ok).Subscribe(_ => leave());
}
