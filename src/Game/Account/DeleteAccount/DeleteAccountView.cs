/*
 * Holds the four pages of the deletion and switches between them. The pages call SetViewMode
 * themselves to move on, and the scene reads CurrentViewMode to decide whether leaving needs a
 * question.
 */
namespace Quorvin.Scene;

/// Shows one page of the deletion at a time.
public sealed class DeleteAccountView : Component
{
    public enum ViewMode { Manual, Input, CodeAuth, Complete }

    [Layout] readonly DeleteAccountViewManual manualView = null!;
    [Layout] readonly DeleteAccountViewInput inputView = null!;
    [Layout] readonly DeleteAccountViewCodeAuth codeAuthView = null!;
    [Layout] readonly DeleteAccountViewComplete completeView = null!;

    public ViewMode CurrentViewMode { get; private set; }

    protected override void OnStarted() => SetViewMode(ViewMode.Manual);

    public void SetViewMode(ViewMode next)
    {
        CurrentViewMode = next;
        // Each mode matches one of these comparisons, so one page is on and the other three are
        // off.
        manualView.Object.Active = next == ViewMode.Manual;
        inputView.Object.Active = next == ViewMode.Input;
        codeAuthView.Object.Active = next == ViewMode.CodeAuth;
        completeView.Object.Active = next == ViewMode.Complete;
    }
}
