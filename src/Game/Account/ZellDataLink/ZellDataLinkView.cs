namespace Quorvin.Scene;

/// Shows one page of the link at a time.
public sealed class ZellDataLinkView : Component
{
    public enum ViewMode { InAdvance, Input }

    [Layout] readonly ZellDataLinkInAdvanceView inAdvanceView = null!;
    [Layout] readonly ZellDataLinkInputView inputView = null!;

    ViewMode viewMode;

    protected override void OnStarted() => SetViewMode(ViewMode.InAdvance);

    public void SetViewMode(ViewMode next)
    {
        viewMode = next;
        inAdvanceView.Object.Active = next == ViewMode.InAdvance;
        inputView.Object.Active = next == ViewMode.Input;
    }

    /// The other platform opens this school with these credentials.
    public void SetCredentials(string userId, string password) => (inAdvanceView.userId, inAdvanceView.password) = (userId, password);

    public void OnBackKey()
    {
        if (viewMode == ViewMode.Input) SetViewMode(ViewMode.InAdvance);
        else TitleScene.ChangeScene();
    }
}
