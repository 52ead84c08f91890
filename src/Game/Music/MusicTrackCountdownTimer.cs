using SkiaSharp;

namespace Quorvin.Scene;

/// How long a tune can still be heard. Its last two hours are red.
public sealed class MusicTrackCountdownTimer : Component
{
    const int RedFrom = 2 * 60 * 60;

    static readonly SKColor Red = new(0xFF, 0x8C, 0x98);

    [Layout] readonly Text remainText = null!;

    long expiredAt, preTime;
    bool is1st;

    // Hidden, it must still notice that the end has come near.
    protected override void OnCreated() => EveryFrame(Refresh);

    public void SetExpiredTime(DateTime time)
    {
        (expiredAt, preTime, is1st) = (TimeUtil.ToUnixTime(time), 0, true);
        Refresh();
    }

    void Refresh()
    {
        if (expiredAt == 0) return;
        CountdownTimer.UpdateRemainTime(remainText, expiredAt, ref preTime, ref is1st, Object);
        long left = expiredAt - preTime;
        remainText.Colour = left < RedFrom ? Red : SKColors.White;
        if (left < 1) remainText.Value = Localize.I.Get("MusicExpiredWarningOutdated");
    }
}
