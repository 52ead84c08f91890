using SkiaSharp;

namespace Quorvin.Scene;

/// How long a piece will be available. The last two hours are red.
public sealed class MusicTrackCountdownTimer : Component
{
    const int RedFrom = 2 * 60 * 60;

    static readonly SKColor Red = new(0xFF, 0x8C, 0x98);

    [Layout] readonly Text remainText = null!;

    long expiredAt;
    Countdown countdown;

    // Runs while hidden, too, to notice when the end is near.
    protected override void OnCreated() => EveryFrame(Refresh);

    public void SetExpiredTime(DateTime time)
    {
        (expiredAt, countdown) = (TimeUtil.ToUnixTime(time), default);
        Refresh();
    }

    void Refresh()
    {
        if (expiredAt == 0) return;
        countdown.Show(remainText, expiredAt, Object);
        long left = expiredAt - countdown.LookedAt;
        remainText.Color = left < RedFrom ? Red : SKColors.White;
        if (left < 1) remainText.Value = Localize.I.Get("MusicExpiredWarningOutdated");
    }
}
