/*
 * Shows the time left until a present expires and refreshes it on each frame once a time is set.
 * An expiredAt of 0 means that none is set.
 */
namespace Quorvin.Scene;

/// How long a present stays in the box. The last hours are red.
public sealed class GiftItemCountdownTimer : Component
{
    static readonly TimeSpan Near = TimeSpan.FromHours(2);

    long expiredAt;
    Countdown countdown;

    [Layout] readonly Text remainText = null!;
    [Layout] readonly SceneObject near = null!;

    public void SetExpiredTime(DateTime time)
    {
        (expiredAt, countdown) = (TimeUtil.ToUnixTime(time), default);
        Refresh();
    }

    protected override void OnFrame()
    {
        if (expiredAt != 0) Refresh();
    }

    void Refresh()
    {
        long left = expiredAt - TimeManager.ClientTimeStamp;
        // Two hours are 7200 seconds: 7199 left turns the mark on, 7200 doesn't. It stays on after
        // expiry.
        near.Active = left < Near.TotalSeconds;
        if (left <= 0) remainText.Value = Localize.I.Get("GiftExpiredWarningOutdated");
        else countdown.Show(remainText, expiredAt, remainText.Object);
    }
}
