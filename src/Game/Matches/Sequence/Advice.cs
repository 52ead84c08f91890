namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;

/// Tells the player about things that she can do herself.
sealed class Advice(Sequence sequence)
{
    // The chance to win from which on a match counts as decided. It is higher before the fifth inning, because pitchers still get
    // tired. Once the match is decided, a few runners don't change that.
    const double Sure = 0.96, SureEarly = 0.995, StillSure = 0.9;

    const int ClosersLead = 3;

    bool offersEnd;
    (int Half, bool IsLastWord)? lack;

    /// The player knows that the match is decided.
    public bool HasOfferedEnd { get; private set; }

    /// If the player can't pay for the orders she would be asked about, the match tells her why it doesn't stop. This happens
    /// once in a half, and again where the match may be decided. If the match runs too fast to read it, it does nothing.
    public bool TakeLack(StopPace pace)
    {
        var now = (Half: sequence.HalfInningIndex, IsLastWord: Context.AtBat.Moment().MayDecide);
        if (Sequence.SpeedXTimeUnit == 0 || now == lack || lack == (now.Half, true) || !pace.IsLackingIn(now.Half)) return false;
        lack = now;
        return true;
    }

    /// The bench notes promise a closer for a small lead. If nobody on the bench would do better, the match doesn't stop, and the
    /// player is told why.
    public void TellOfCloser(GameSituation now)
    {
        if (Sequence.SpeedXTimeUnit == 0 || sequence.AtBatIndex > 0 || !MatchCommon.IsDecidingInning(sequence.InningIndex + 1)
            || now.isPlayerTurn || !now.IsPlayerWinning || now.PointDiff > ClosersLead
            || !Context.LogicCore.Simulator!.PlayerTeam().GuardsLead
            || Context.AtBat.Pitcher is not { LuaModel.PitcherTurn: < (int)Position.PitcherTurn.Stopper } pitcher
            || SubstitutionCandidates.NextPitcher == null || ReliefOutlook.OfBest() is { IsBetter: true }) return;
        sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Format("MatchFieldNoCloser", pitcher.LastName)));
    }

    /// Offers a button that leads to the end of a decided match, and explains it once. It stays for the rivals' last half, but
    /// not for the player's own, where she mustn't give up.
    public void OfferEnd(GameSituation now)
    {
        var moment = new MatchMoment(now, sequence.HalfInningIndex);
        if (Sequence.IsTutorial || moment.IsHalfOver) return;
        offersEnd = moment.Certainty >= (offersEnd ? StillSure : moment.Half >= MatchMoment.FifthHalf ? Sure : SureEarly)
            && (!moment.MayEnd || HasOfferedEnd && !now.isPlayerTurn);
        sequence.Show(() => Context.Displays.SpeedHints?.OffersEnd = offersEnd);
        if (HasOfferedEnd || !offersEnd || Sequence.SpeedXTimeUnit == 0) return;
        HasOfferedEnd = true;
        if (OrderStops.IsWanted) sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchFieldWayToEnd")));
    }
}
