namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Scene.MatchSetting;

/// What the announcer tells the skipper about her own part.
sealed class Advice(Sequence sequence)
{
    // The chance to win, for either side, from which on nobody expects another turn.
    const double Sure = 0.98;

    bool isWhyTold, isEndOffered;

    /// She would be asked about this at-bat, but all energy is spent. Told once, she knows it for the match.
    public void TellWhyNobodyAsks()
    {
        var now = Context.AtBat.AfterGameSituation;
        if (isWhyTold || Sequence.SpeedXTimeUnit == 0 || Context.GameData!.stopSetting.SimpleStopTiming == SimpleStopTiming.NoStop
            || !(StopPace.IsRally(now) || sequence.IsBigMoment(now)) || LogicCore.CanOrder
            || !LogicCore.GetValidTactics().Exists(tactic => tactic is { IsLeftToBench: false, Substitution: false, EnoughCost: false })) return;
        sequence.Show(() => isWhyTold = Context.Displays.Announcer?.SayAside(Localize.I.Get("MatchFieldNoEnergy")) == true);
    }

    /// Who has seen enough of a decided match hears once how to get to its end. The last half is soon over anyway.
    public void OfferEnd(GameSituation now)
    {
        if (isEndOffered || Sequence.IsTutorial || Sequence.SpeedXTimeUnit == 0 || now.outCount >= MatchCommon.OutCountMax
            || new MatchMoment(now, sequence.HalfInningIndex) is { IsInLastHalf: true } or { Chance: > 1 - Sure and < Sure }) return;
        isEndOffered = true;
        sequence.Show(() => Context.Displays.SpeedHints?.ShowWayToEnd());
        sequence.Show(() => Context.Displays.Announcer?.SayWayToEnd());
    }
}
