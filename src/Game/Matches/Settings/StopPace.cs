using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// When a match asks its skipper, if a card helps: once in each half, as soon as somebody is on second or third. It asks again while a hit may tie the match or take the lead, at bat as long as her side is behind, and in the field after each run. A clear lead asks nothing.
/// From the eighth inning on it also asks before whoever may turn the match, or in a close one has a runner on first or is her pitcher.
/// The first time that what the opponent notes name would help, it asks, too. Her last attack begins with a question and ends with one. In a close match another attack begins with one, too, after two innings without any.
/// Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    // Of her chance to win: a lead that holds nineteen of twenty times.
    const double Clear = 0.95;

    // In halves. In a close match nobody looks on for longer: her next attack brings a question.
    const int Quiet = 4;

    const int BeforeTheMatch = -1;

    int half = BeforeTheMatch;
    bool hasFollowedNotes;
    (int Half, ulong Batter, int Taken, int Outs, int Runs) last = (BeforeTheMatch, 0, 0, 0, 0);

    static (int Half, ulong Batter, int Taken, int Outs, int Runs) At(int half) => Context.AtBat.AfterGameSituation is var now
        ? (half, Context.AtBat.Batter.memberId, now.baseSituation.Taken, now.outCount, now.playerScore + now.rivalScore) : default;

    /// She is asked, be it in a duel. One about her pitcher alone leaves the question of the half open.
    public void Ask(int halfIndex)
    {
        last = At(halfIndex);
        if (!MatchStopSetting.IsAboutRelief || Context.AtBat.Moment().IsTurningPoint) half = halfIndex;
        hasFollowedNotes |= CallsForNotes;
    }

    public bool HasAskedIn(int halfIndex) => half == halfIndex;

    /// She has been asked before this at-bat, and nothing has changed since, as after a throw to first.
    public bool HasJustAsked(int halfIndex) => last == At(halfIndex);

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex) =>
        !HasJustAsked(halfIndex) && setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
        {
            StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
            StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0
                && (IsMoment(new(Context.AtBat.AfterGameSituation, halfIndex)) ? Helpful.Any() : CallsForNotes),
            _ => false,
        };

    // The menu takes a while, and most notes name something for other moments.
    bool CallsForNotes => !hasFollowedNotes && LogicCore.GetValidTactics().Exists(order => order.IsWeakSpot) && Helpful.Any(offer => offer.Order.IsWeakSpot);

    static IEnumerable<OrderOffer> Helpful => OrderMenu.ForAll() is { IsSure: false } menu ? menu.Payable.Where(offer => offer.Gain >= OrderOffer.Least) : [];

    /// She expects a question here, if any card helps.
    public bool IsMoment(MatchMoment moment) => IsInLastAttack(moment) && (!HasAskedIn(moment.Half) || moment.MayBeLast)
        || IsOpen(moment) && (!HasAskedIn(moment.Half) || GoesOnAsking(moment))
            && (moment.HasScorer || moment is { IsLate: true, IsTurningPoint: true } or { IsLate: true, IsClose: true, Runners: > 0 } || CallsForPinchHitter(moment)
                || Context.AtBat.IsPlayerTurn && moment is { IsClose: true, Outs: 0 } && moment.Half - last.Half >= Quiet);

    /// There is something left for her to decide: she isn't clearly ahead, or one hit may change that.
    public static bool IsOpen(MatchMoment moment) => moment.IsOpen && ((Context.AtBat.IsPlayerTurn ? moment.Chance : 1 - moment.Chance) < Clear || moment.IsTurningPoint);

    bool GoesOnAsking(MatchMoment moment) => moment.IsTurningPoint || (Context.AtBat.IsPlayerTurn ? moment.Lead < 0 : last.Runs != At(moment.Half).Runs);

    /// The pitcher is at bat, her side needs a run, and there isn't much time left for it.
    static bool CallsForPinchHitter(MatchMoment moment) => Context.AtBat is { IsPlayerTurn: true, Batter.LuaModel.isPitcher: true } && moment is { IsLate: true, IsClose: true, Lead: <= 0 };

    /// As long as her side bats nobody gives up.
    static bool IsInLastAttack(MatchMoment moment) => Context.AtBat.IsPlayerTurn && moment is { IsInLastInning: true, Lead: <= 0, IsInReach: true };
}
