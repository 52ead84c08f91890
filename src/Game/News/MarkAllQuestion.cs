using R3;

namespace Quorvin.Scene;

static class MarkAllQuestion
{
    /// Whether everything in a list shall count as read.
    public static void Ask(Action agreed) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("Confirm"),
        description = Localize.I.Get("MarksAsReadBody"),
        okButton = new() { text = Localize.I.Get("Ok"), color = OkCancelDialog.ButtonColor.Yellow, se = "se_006" },
    }).Where(yes => yes).Subscribe(_ => agreed());
}
