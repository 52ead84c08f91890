namespace Quorvin.Scene;

/// How long an event still runs.
public sealed class EventHeading : Component
{
    [Layout] readonly Text timeLimitText = null!;
    [Layout] readonly SceneObject timeLimitOpen = null!, timeLimitEnd = null!;

    DateTime? gameEndAt;
    long preTime;
    bool is1st = true;

    public void Show(DateTime end)
    {
        (gameEndAt, preTime, is1st) = (end, 0, true);
        Object.Active = true;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (gameEndAt is not { } end) return;
        bool isOver = TimeManager.Now > end;
        (timeLimitOpen.Active, timeLimitEnd.Active) = (!isOver, isOver);
        if (!isOver && TimeManager.ClientTimeStamp != preTime)
            CountdownTimer.UpdateRemainTime(timeLimitText, TimeUtil.ToUnixTime(end), ref preTime, ref is1st, timeLimitText.Object);
    }
}
