using R3;

namespace Quorvin.GUI;

/// Interprets what the pointer does on a button. Bind once, when the component is created: a second binding on the same button never runs.
public static class ButtonExtensions
{
    public const float LongestTap = 0.7f;

    const float OtherClickIntervalSecond = 0.1f;
    const float LongestFlick = 0.25f, ShortestFlick = 50, TimeToSee = 0.6f;
    static readonly TimeSpan SameClickInterval = TimeSpan.FromSeconds(0.5), LongPress = TimeSpan.FromSeconds(LongestTap);

    static readonly PerWorld<double> MuteExpireTime = new(() => 0), SeenSince = new(() => 0);

    /// An accepted tap disables all buttons for a moment, so that two taps at once count as one.
    public static bool Muted => World.Current.RealTime < MuteExpireTime.Value;

    public static void MuteASecond(float muteTime) => MuteExpireTime.Value = World.Current.RealTime + muteTime;

    /// Disables the button while there is a reason, which appears above it when the player points at it or presses it.
    /// <param name="reason">A text key.</param>
    public static void OpenUnless(this Selectable button, string? reason, params object?[] values)
    {
        button.Interactable = reason == null;
        var hint = button.Get<Hint>();
        if (reason != null) (hint ?? button.Object.Add<Hint>()).WhyNot = Localize.I.Format(reason, values);
        else hint?.WhyNot = null;
    }

    /// The standard binding: ignores a second press in quick succession, and long presses where the button can also be held.
    public static void OnOneClick(this Button? button, Action? callback)
    {
        if (!button.Alive()) return;
        button.Own(button.OnPushAsObservable()
            .Where(seconds => (seconds < LongestTap || !button.Object.GetOrAdd<PressStreams>().IsForHolding) && !Muted)
            .ThrottleFirst(SameClickInterval)
            .Subscribe(_ =>
            {
                MuteASecond(OtherClickIntervalSecond);
                callback?.Invoke();
            }));
    }

    /// For actions that must not be triggered by mistake: ignores presses that were meant for the previous screen or dialog.
    public static void OnSeenClick(this Button? button, Action callback) =>
        button.OnOneClick(() => { if (World.Current.RealTime > SeenSince.Value + TimeToSee) callback(); });

    /// Called when another screen, page or dialog comes to the front.
    public static void LookAnew() => SeenSince.Value = World.Current.RealTime;

    /// Emits, for each click, how long the button was held.
    public static Observable<float> OnPushAsObservable(this Button button)
    {
        var pointer = button.Object.GetOrAdd<PressStreams>();
        var held = pointer.Pressed.Select(_ => World.Current.RealTime)
            .ZipLatest(pointer.Released.Select(_ => World.Current.RealTime), (down, up) => (float)(up - down));
        return held.ZipLatest(button.Clicks, (seconds, _) => seconds);
    }

    /// Runs for every click, except right after an accepted tap.
    public static void OnClick(this Button? button, Action? callback)
    {
        if (button.Alive()) button.Own(button.Clicks.Subscribe(_ => CallUnlessMuted(button, callback, "OnClick")));
    }

    /// Runs once for each press that is too long for a tap.
    public static void OnLongPress(this Button? button, Action? callback) =>
        button.WhileHeld(Observable.Timer(LongPress), () => CallUnlessMuted(button!, callback, "OnLongPress"));

    /// Also reports every release, even after a short press.
    public static void OnLongPress(this Button? button, Action? firstPressCallback, Action? releaseCallback) =>
        button.WhileHeld(Observable.Timer(LongPress), firstPressCallback, releaseCallback);

    /// Runs repeatedly while the button is held, for the first time after one interval.
    public static void OnIntervalLongPress(this Button? button, float intervalTime, Action? pressAction, Action? releaseAction) =>
        button.WhileHeld(Observable.Interval(TimeSpan.FromSeconds(intervalTime)), pressAction, releaseAction);

    static void WhileHeld(this Button? button, Observable<Unit> ticks, Action? callback, Action? released = null)
    {
        if (!button.Alive()) return;
        var pointer = button.Object.GetOrAdd<PressStreams>();
        pointer.IsForHolding = true;
        button.Own(pointer.Pressed.Where(_ => button.CanUse).Select(_ => ticks.TakeUntil(pointer.Released)).Switch().Subscribe(_ => callback?.Invoke()));
        button.Own(pointer.Released.Subscribe(_ => released?.Invoke()));
    }

    static void CallUnlessMuted(Button button, Action? callback, string kind)
    {
        if (Muted || callback == null) return;
        CrashService.Log($"[{kind}] {button.Object.Path}");
        callback();
    }

    /// Detects a quick horizontal swipe. The names tell which way the view moves, which is opposite to the finger.
    public static void OnDrag(this Button? button, Action toRightCallback, Action toLeftCallback)
    {
        if (!button.Alive()) return;
        var drag = button.Object.GetOrAdd<DragStreams>();
        double began = 0;
        button.Own(drag.Started.Subscribe(_ => began = World.Current.RealTime));
        button.Own(drag.Ended.Where(_ => World.Current.RealTime - began < LongestFlick).Subscribe(e =>
        {
            float way = e.PressPosition.X - e.Position.X;
            if (way > ShortestFlick) toRightCallback();
            else if (way < -ShortestFlick) toLeftCallback();
        }));
    }
}
