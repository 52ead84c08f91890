namespace Quorvin.Scene.MyPage;

/// Shows the best thing that the next day brings, when nothing is left to do today.
public sealed class TomorrowTag : Component
{
    [Layout] readonly Text label = null!;

    public void Show(bool isDayDone)
    {
        var tomorrow = isDayDone ? Player.Mypage.Data?.mypage?.tomorrow : null;
        Object.Active = tomorrow != null;
        if (tomorrow != null) label.Value = Localize.I.Format("AimNextDay", BestOf(tomorrow));
    }

    static string BestOf(Tomorrow tomorrow) => tomorrow switch
    {
        { begins: { } next } => TomorrowNote.NameOf(next),
        { cupMatches: > 0 and var matches } => Localize.I.Format("AimNextCup", matches),
        { lastDayOf: { } last } => Localize.I.Format("AimNextLastDay", TomorrowNote.NameOf(last)),
        _ => Localize.I.Get("AimNextScouting"),
    };
}
