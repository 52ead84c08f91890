/*
 * Shows tomorrow's stamp with one line of news, taken from the held home data.
 */
namespace Quorvin.Scene;

/// Reasons to come back tomorrow: the next stamp, and other news. Hidden while they are unknown.
public sealed class TomorrowNote : Component
{
    [Layout] readonly GiftableObjectIcon stamp = null!;
    [Layout] readonly Text words = null!;

    public void Show()
    {
        var tomorrow = Player.Mypage.Data?.mypage?.tomorrow;
        // Once startAt is reached, the announced day has begun and the note would be out of date.
        Object.Active = tomorrow is { stamp: not null } && TimeManager.ClientTimeStamp < tomorrow.startAt;
        if (!Object.Active) return;
        stamp.SetGiftItem(tomorrow!.stamp!.giftableType, tomorrow.stamp.giftableId, tomorrow.stamp.amount);
        // A beginning goes before a last day when both are known; with neither, free scouting is
        // named.
        words.Value = tomorrow switch
        {
            { begins: { } next } => Localize.I.Format("TomorrowBegins", NameOf(next)),
            { lastDayOf: { } last } => Localize.I.Format("TomorrowLastDay", NameOf(last)),
            _ => Localize.I.Get("TomorrowFreeScouting"),
        };
    }

    public static string NameOf(WeeklyEvent what) => Localize.I.Get($"Tomorrow{what}");
}
