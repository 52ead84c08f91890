namespace Quorvin.Scene;

/// Everything by which the player reads on: a click anywhere, the wheel, the space bar and Enter. Backwards the wheel
/// opens the backlog.
public sealed class TapArea : Component, IPointerClick, IPointerWheel
{
    // A double click is one tap, or a line would pass unread.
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
        // A button that was clicked keeps no focus: the space bar reads on. Escape lets go of one that a key has reached.
        if (!dialog && (!World.Focus.ByKeyboard || World.Keys.Pressed(Key.Escape))) World.Focus.Set(null);
        elsewhere = dialog || World.Focus.Current != null;
        // Nor does a stroke read on that has just closed a dialog or pressed a button which is gone by now.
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

    /// Only the picture is left until the next tap, and the story waits.
    void Hide(bool hide)
    {
        hides = hide;
        if (hide)
        {
            // A choice holds the drama on its own.
            pauses = !DirarorevManager.IsPaused();
            if (pauses) DirarorevManager.Pause();
        }
        else if (pauses) DirarorevManager.Resume();
        foreach (var group in hidden) (group.Alpha, group.TakesInput) = (hide ? 0 : 1, !hide);
    }
}
