namespace Quorvin.GUI;

/// Asks whether the player likes to rate the game. True when she has gone there.
public sealed class ReviewDialog : DialogBase<ReviewDialog, int, bool>
{
    [Layout] readonly Button closeButton = null!, reviewButton = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(false));
        cancelButton.OnOneClick(() => Close(false));
        reviewButton.OnOneClick(() => ExternalLink.ExternalLink.OpenURL(GameDefine.ApplicationStoreUrl, () =>
        {
            if (!this.Alive()) return;
            Close(true);
            PassingNote.Show(Localize.I.Get("ReviewThanks"));
        }));
    }

    protected override void OnBackEvent() => Close(false);
}
