namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Scene.MatchSetting;

/// What the skipper is told about her own part.
sealed class Advice(Sequence sequence)
{
    // From which on nobody expects another turn. Before the fifth inning that takes more: there is time left for pitchers to tire.
    // A runner or two don't change that.
    const double Sure = 0.96, SureEarly = 0.995, StillSure = 0.9;

    const int ClosersLead = 3;

    bool offersEnd;
    (int Half, bool IsLastWord)? lack;

    /// She knows that nothing more is to be expected.
    public bool HasOfferedEnd { get; private set; }

    /// Who can't pay what she would be asked about sees why no question comes, once in a half, and once more where it may be decided. Where
    /// the match runs too fast to read it, the moment would be over before she did.
    public bool TakeLack(StopPace pace)
    {
        var now = (Half: sequence.HalfInningIndex, IsLastWord: Context.AtBat.Moment().MayDecide);
        if (Sequence.SpeedXTimeUnit == 0 || now == lack || lack == (now.Half, true) || !pace.IsLackingIn(now.Half)) return false;
        lack = now;
        return true;
    }

    /// The notes promise a closer for a small lead. Where nobody on the bench would do better, as the button on the pitcher's card judges
    /// it, too, the match doesn't stop, and she hears why.
    public void TellOfCloser(GameSituation now)
    {
        if (Sequence.SpeedXTimeUnit == 0 || sequence.AtBatIndex > 0 || !MatchCommon.IsDecidingInning(sequence.InningIndex + 1)
            || now.isPlayerTurn || !now.IsPlayerWinning || now.PointDiff > ClosersLead
            || !Context.LogicCore.Simulator!.PlayerTeam().GuardsLead
            || Context.AtBat.Pitcher is not { LuaModel.PitcherTurn: < (int)Position.PitcherTurn.Stopper } pitcher
            || SubstitutionCandidates.NextPitcher == null || PitcherWatch.Relief is { } relief && new OrderOffer(relief, new()).IsBetterOnMound) return;
        sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Format("MatchFieldNoCloser", pitcher.LastName)));
    }

    /// Who has seen enough of a decided match gets a button that leads to its end, and hears of it once. It stays for the rivals' last
    /// half; in her own nobody gives up.
    public void OfferEnd(GameSituation now)
    {
        if (Sequence.IsTutorial || now.outCount >= MatchCommon.OutCountMax) return;
        var moment = new MatchMoment(now, sequence.HalfInningIndex);
        offersEnd = moment.Certainty >= (offersEnd ? StillSure : moment.Half >= MatchMoment.FifthHalf ? Sure : SureEarly)
            && (!moment.MayEnd || HasOfferedEnd && !now.isPlayerTurn);
        sequence.Show(() => Context.Displays.SpeedHints?.OffersEnd = offersEnd);
        if (HasOfferedEnd || !offersEnd || Sequence.SpeedXTimeUnit == 0) return;
        HasOfferedEnd = true;
        sequence.Show(() => Context.Displays.Announcer?.SayNews(Localize.I.Get("MatchFieldWayToEnd")));
    }
}
