/*
 * Turns a refused login into a dialog and a way on from it. Handle parses the response text and
 * picks a coroutine by its code, and each one waits for its dialog before it goes on. An expired
 * and a forced login end with ChangeTitleWithClearPlayerModel, a deleted account with ChangeScene,
 * while a damaged key leaves what follows to its own dialog.
 */
using System.Collections;

namespace Quorvin.Manager.Network;

static class LoginErrorHandler
{
    public static IEnumerator Handle(ApiTask apiTask)
    {
        var response = ErrorResponseParser.Parse(apiTask.ResponseText);
        switch (response.Code)
        {
            case Reason.BrokenIdentifier:
                Log.Info("The account's key is damaged");
                AudioManager.I.PlaySe(Sound.Refusal);
                yield return IdentifierBrokenDialog.Ask(true, createDialogOnLoadingScreen: true);
                break;
            case Reason.OpenElsewhere:
                yield return AskForForcedLogin(response.errorMessage);
                break;
            case Reason.DeletedAccount:
                yield return DeleteAccount();
                break;
            default:
                // Codes without a case of their own are treated like an expired login; only those
                // that come with an error object are logged.
                if (response.error != null) Log.Error($"Login failed with the unknown code {response.Code}");
                yield return HandleLoginExpiration();
                break;
        }
    }

    static IEnumerator HandleLoginExpiration()
    {
        Log.Info("The login has run out");
        // With 0, IsExpired is true at once, so Logined is false and a later list that needs a
        // login gets a LoginTask in front.
        OAuth2MacToken.Instance.ExpireAt = 0;
        var button = new OkCancelDialog.ButtonParameter { text = Localize.I.Get("submitInJapanese"), color = OkCancelDialog.ButtonColor.Yellow };
        yield return NetworkErrorDialogHelper.Show(NetworkErrorDialogHelper.Notice("ApiUnauthorizedHeader", Localize.I.Get("ApiUnauthorizedBody"), button));
        TitleScene.ChangeTitleWithClearPlayerModel();
    }

    static IEnumerator AskForForcedLogin(string message)
    {
        bool here = false;
        yield return NetworkErrorDialogHelper.Show(new()
        {
            title = Localize.I.Get("ZellLoginErrorTitle"),
            description = message,
            okButton = new() { text = Localize.I.Get("ZellLoginErrorOk"), color = OkCancelDialog.ButtonColor.Yellow, se = Sound.Confirm },
        }, answer => here = answer);
        // Stays false when the dialog closes without an answer; then no second login is sent and
        // only the title follows.
        if (here)
        {
            var login = new LoginTask();
            login.SetZellForceLogin();
            yield return NetworkManager.I.RequestSerialAsync(new(login));
        }
        TitleScene.ChangeTitleWithClearPlayerModel();
    }

    static IEnumerator DeleteAccount()
    {
        var notice = NetworkErrorDialogHelper.Notice(
            "DeleteAccountAlreadyDeletedTitle", Localize.I.Get("DeleteAccountAlreadyDeletedDescription"), new());
        yield return NetworkErrorDialogHelper.Show(notice);
        // Starts only after the player has closed the notice, and the title waits for both.
        yield return Quorvin.DeleteAccount.Process();
        TitleScene.ChangeScene();
    }
}
