namespace Quorvin.Scene;

/// Handles all input that leads on: a click anywhere, the wheel, the space bar and Enter. Turning the wheel backwards opens the backlog.
public sealed class TapArea : Component, IPointerClick, IPointerWheel
{
    // A double click counts as one tap, so that no line is skipped by accident.
    const double Interval = 0.3;

    [Layout] readonly DirarorevMainScene scene = null!;
    [Layout] readonly List<Group> hidden = [];
    [Layout] readonly Button ButtonHide = null!;

    double last;
    bool hides, pauses, elsewhere;

    protected override void OnCreated() => ButtonHide.OnOneClick(() => Hide(true));

    public void OnClicked(PointerEvent e) => Tap();

    public void OnWheel(PointerEvent e)
    {
        if (e.Wheel < 0) Tap();
        else if (e.Wheel > 0 && !hides) scene.OpenLog();
    }

    protected override void OnFrame()
    {
        bool dialog = DialogManager.FrontDialog != null, busy = elsewhere;
        // A clicked button loses the focus, so that the space bar leads on. Escape clears the focus that was set by a key.
        if (!dialog && (!World.Focus.ByKeyboard || World.Keys.Pressed(Key.Escape))) World.Focus.Set(null);
        elsewhere = dialog || World.Focus.Current != null;
        // A key press that has just closed a dialog, or pressed a button that has disappeared, doesn't lead on either.
        if (busy || elsewhere) return;
        if (World.Keys.Pressed(Key.Space) || World.Keys.Pressed(Key.Enter)) Tap();
    }

    void Tap()
    {
        if (World.RealTime < last + Interval) return;
        last = World.RealTime;
        if (hides) Hide(false);
        else if (scene.rewardManager.IsPlaying) scene.rewardManager.Press();
        else if (!DirarorevManager.IsPaused()) DirarorevManager.I!.OnOneClick = true;
    }

    /// Shows only the picture until the next tap, and pauses the story.
    void Hide(bool hide)
    {
        hides = hide;
        if (hide)
        {
            // During a choice the drama is paused already.
            pauses = !DirarorevManager.IsPaused();
            if (pauses) DirarorevManager.Pause();
        }
        else if (pauses) DirarorevManager.Resume();
        foreach (var group in hidden) (group.Alpha, group.TakesInput) = (hide ? 0 : 1, !hide);
    }
}
