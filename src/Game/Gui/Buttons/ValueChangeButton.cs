/*
 * Listens to its own OnStateChanged: a press runs Push at once and starts the timer, which OnFrame
 * uses to repeat Push at shrinking intervals. Release or disabling stops it and runs AfterPush.
 */
namespace Quorvin.Scene.Stair;

/// Changes a value when pressed, and ever faster while held.
public sealed class ValueChangeButton : PushButton
{
    bool pushed;

    /// <summary>
    /// With these defaults the waits are 0.5, 0.45, 0.405 seconds and so on, but never below 0.1.
    /// </summary>
    [Layout] readonly float defaultInterval = 0.5f, minInterVal = 0.1f, intervalAcceleration = 0.9f;

    public Action? Push { get; set; }
    public Action? AfterPush { get; set; }
    public float Interval { get; private set; }
    public float ElapsedTime { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnStateChanged += CallOnPush;
    }

    public void CallOnPush(bool onPush)
    {
        (pushed, ElapsedTime, Interval) = (onPush, 0, defaultInterval);
        if (!onPush)
        {
            AfterPush?.Invoke();
            return;
        }
        Push?.Invoke();
        AudioManager.I.PlaySe(Sound.Press);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!pushed) return;
        ElapsedTime += World.Delta;
        if (ElapsedTime < Interval) return;
        (ElapsedTime, Interval) = (0, Math.Max(minInterVal, Interval * intervalAcceleration));
        // At most once per frame, as surplus time is discarded.
        Push?.Invoke();
    }
}
