/*
 * Asks whether to skip a film and passes on the answer of an OK and cancel dialog. Stopping the
 * film is up to the subscriber.
 */
using R3;

namespace Quorvin.Dialog;

public static class MovieSkipDialog
{
    /// True when the player has seen enough.
    public static Observable<bool> OpenAsObservable() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("MovieSkipDialogTitle"),
        description = Localize.I.Get("MovieSkipDialogDescription"),
        okButton = new() { text = Localize.I.Get("Skip"), color = OkCancelDialog.ButtonColor.Yellow, se = Sound.Confirm },
    });
}
