/*
 * Compares the clock with the event's end in each frame and shows either a countdown or the label
 * for a finished event. Until Show supplies an end, OnFrame returns at once.
 */
namespace Quorvin.Scene;

/// The remaining time of an event.
public sealed class EventHeading : Component
{
    [Layout] readonly Text timeLimitText = null!;
    [Layout] readonly SceneObject timeLimitOpen = null!, timeLimitEnd = null!;

    DateTime? gameEndAt;
    Countdown countdown;

    public void Show(DateTime end)
    {
        (gameEndAt, countdown) = (end, default);
        Object.Active = true;
        // Sets the labels without waiting for the next frame.
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (gameEndAt is not { } end) return;
        bool isOver = TimeManager.Now > end;
        (timeLimitOpen.Active, timeLimitEnd.Active) = (!isOver, isOver);
        if (!isOver) countdown.Show(timeLimitText, TimeUtil.ToUnixTime(end), timeLimitText.Object);
    }
}
