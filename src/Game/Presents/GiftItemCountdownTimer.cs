namespace Quorvin.Scene;

/// How long a present still waits. The last hours are red.
public sealed class GiftItemCountdownTimer : Component
{
    static readonly TimeSpan Near = TimeSpan.FromHours(2);

    long expiredAt, lastLook;
    bool isFirst;

    [Layout] readonly Text remainText = null!;
    [Layout] readonly SceneObject near = null!;

    public void SetExpiredTime(DateTime time)
    {
        (expiredAt, lastLook, isFirst) = (TimeUtil.ToUnixTime(time), 0, true);
        Refresh();
    }

    protected override void OnFrame()
    {
        if (expiredAt != 0) Refresh();
    }

    void Refresh()
    {
        long left = expiredAt - TimeManager.ClientTimeStamp;
        near.Active = left < Near.TotalSeconds;
        if (left <= 0) remainText.Value = Localize.I.Get("GiftExpiredWarningOutdated");
        else CountdownTimer.UpdateRemainTime(remainText, expiredAt, ref lastLook, ref isFirst, remainText.Object);
    }
}
