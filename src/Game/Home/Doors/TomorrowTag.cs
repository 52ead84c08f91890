namespace Quorvin.Scene.MyPage;

/// When nothing is left to do today: the best that tomorrow brings.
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
