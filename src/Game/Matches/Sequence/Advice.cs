namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;

/// What the announcer tells the skipper about her own part.
sealed class Advice(Sequence sequence)
{
    // From which on nobody expects another turn. Of a hundred such matches one turns all the same, since pitchers tire.
    const double Sure = 0.995;

    int whyToldIn = -1;
    bool isRuleTold;

    /// She knows that nothing more is to be expected.
    public bool HasOfferedEnd { get; private set; }

    /// The rule by which the match stops, in each one of her first day.
    public void TellWhenAsked()
    {
        if (isRuleTold || Player.User.User is not { loginDaysCount: 1 } || Context.GameData!.stopSetting.SimpleStopTiming != SimpleStopTiming.AtPinchOrChance) return;
        isRuleTold = true;
        sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchFieldWhenAsked")));
    }

    /// She would be asked about this at-bat, but the energy is spent, and not just now for her. Told once, she knows it, until a great chance passes in another half.
    public void TellWhyNobodyAsks()
    {
        var (now, inning) = (Context.AtBat.AfterGameSituation, sequence.InningIndex + 1);
        bool isDeciding = new MatchMoment(now, sequence.HalfInningIndex).IsDeciding;
        bool isExpected = isDeciding || now.IsGreatChance || now.IsLateChance(inning) || whyToldIn < 0 && (now.IsRally || sequence.IsBigMoment(now));
        if (!isExpected || whyToldIn == sequence.HalfInningIndex || sequence.Data.GivenOrders.Count > 0 || Sequence.SpeedXTimeUnit == 0
            || Context.GameData!.stopSetting.SimpleStopTiming == SimpleStopTiming.NoStop || !OrderMenu.For(inning).IsTooDear) return;
        sequence.Show(() =>
        {
            if (Context.Displays.Announcer?.SayAside(Localize.I.Get("MatchFieldNoEnergy")) == true) whyToldIn = sequence.HalfInningIndex;
        });
    }

    /// Who has seen enough of a decided match hears once how to get to its end. The last half is soon over anyway.
    public void OfferEnd(GameSituation now)
    {
        if (HasOfferedEnd || Sequence.IsTutorial || Sequence.SpeedXTimeUnit == 0 || now.outCount >= MatchCommon.OutCountMax
            || new MatchMoment(now, sequence.HalfInningIndex) is { IsInLastHalf: true } or { Certainty: < Sure }) return;
        HasOfferedEnd = true;
        sequence.Show(() => Context.Displays.SpeedHints?.ShowWayToEnd());
        sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchFieldWayToEnd")));
    }
}
