/*
 * Asks for a last look at the previewed school before the account on this device changes. Without
 * a user id the link request goes out at once; otherwise the device's own school is fetched, and
 * ZELLLinkConfirmationDialog lets the player send the request or drop it. A successful answer goes
 * to Arrive, which switches the account, logs in and opens the completion dialog.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Dialog;

/// Shows the school that is about to open on this device, and links it.
public sealed class ZELLLinkCheckDialog : DialogBase<ZELLLinkCheckDialog, ZELLLinkCheckDialog.Argument>
{
    public sealed record Argument(PreLinks PreLinks, LinksRequest Param);

    static readonly List<Reason> HandlingErrorCodes = [Reason.UnknownSchool, Reason.OwnSchool, Reason.WrongLink, Reason.EndedLink];

    [Layout] readonly Button cancelButton = null!, linkButton = null!;
    [Layout] readonly Text confirmText = null!;

    Argument argument = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(Close);
        linkButton.OnOneClick(Link);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        confirmText.Value = argument.PreLinks.Summary("AccountLinkCheckBody");
    }

    void Link()
    {
        var param = argument.Param;     // this dialog may have been reused by then
        if (AuthUtil.GetUserId() == "")
        {
            ZellLink(param);
            return;
        }
        // Fetches the school already on this device, so the player sees what the link would cost
        // before agreeing.
        var own = new PreLinksTask(PreLinksTask.Mode.Show);
        NetworkManager.I.Connect(new(own)
        {
            OnSuccess = () =>
            {
                ZELLLinkConfirmationDialog.Open(new(own.PreLinks, () => ZellLink(param)));
                Close();
            },
            OnError = NetworkManager.TellRefusal,
        });
    }

    static void ZellLink(LinksRequest param)
    {
        var link = new LinksTask(LinksTask.Mode.Update, param);
        NetworkManager.I.Connect(new(link)
        {
            OnSuccess = () => Arrive(link.ResponseLinksUpdate!),
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes),
        });
    }

    // From here on the school belongs to this device, even if a later request fails.
    static void Arrive(TransfersResponse school)
    {
        // Guards the switch and the start of the requests: an exception here ends in
        // AccountChange.End, while a refused request goes to OnError below.
        try
        {
            AccountChange.To(school);
            var login = new LoginTask { RetryEnabled = false };
            login.SetZellForceLogin();
            // Success and failure both open the completion dialog, because the account has already
            // changed; that dialog leads back to the title.
            NetworkManager.I.Connect(new(login, new GetTutorialProgressTask(), new UserTask())
            {
                OnSuccess = () => ZELLLinkCompletionDialog.Open(),
                OnError = _ => ZELLLinkCompletionDialog.Open(),
            });
        }
        catch (Exception e)
        {
            Log.Error($"[ZellLink] {e.Message}");
            AccountChange.End("Error", "ZellLinkFailure", clear: false);
        }
    }
}
