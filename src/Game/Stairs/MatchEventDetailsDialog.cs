/*
 * Requests the description of an event by its announcement id and shows it as a page of markup
 * under a title. The dialog opens only after the request has succeeded.
 */
using Quorvin.QKL;

namespace Quorvin.Dialog;

/// Explains an event.
public sealed class MatchEventDetailsDialog : DialogBase<MatchEventDetailsDialog, MatchEventDetailsDialog.Argument, bool>
{
    public sealed class Argument
    {
        public string title = "";
        public string body = ""; // with markup
    }

    [Layout] readonly Text titleText = null!;
    [Layout] readonly QKLBase page = null!;
    [Layout] readonly Button closeButton = null!;

    public static void ShowSpecifiedAnnouncement(uint announcementId, string title = "")
    {
        var task = new EventMatchDescriptionTask(announcementId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // A successful answer without a description opens nothing.
                if (task.EventMatchDescription is { } found) Open(new() { title = title, body = found.content });
            },
        });
    }

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    /// <summary>
    /// The close button also ends here, so the result is true either way.
    /// </summary>
    protected override void OnBackEvent() => Close(true);

    public override void Show(Argument argument)
    {
        titleText.Value = argument.title == "" ? Localize.I.Get("EventRules") : argument.title;
        // The previous content has to go before the page is filled again.
        page.Destroy();
        page.InitContent(argument.body, showAfterAuthContent: true);
    }
}
