using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;

namespace Quorvin.Scene.MatchSetting;

/// When a match asks its skipper: wherever a hit may turn it, somebody may break a tie, a rally begins, the bases are full or her side has its last chance, and one of her cards helps. Between these a card has to move the chance to win, the less the longer she hasn't been asked.
/// Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // In percent. By so much a card has to raise the chance to win for a further question in the same half, unless the bases are full. Late, little is enough.
    const double Again = 2.5, AgainLate = 1;

    // In percent. By so much a card has to raise the chance to win where no hit turns the match. Each half without a question divides it.
    const double Worth = 5, Quiet = 2.5;

    // After so many halves the next runner near home brings a question, late in an open match any runner.
    const int Long = 2;

    // What hangs on an at-bat that nobody lets pass. Late, less is enough for the first of a half.
    const double Great = 0.08, GreatLate = 0.055;

    // After so many questions only a late half that may decide brings another. A strong batter alone brings none much earlier.
    const int Many = 17, Enough = 10;

    // The second runner of a half makes a rally, home or not.
    const int Rally = 2;

    // From here on a match is decided, and left alone. Late it has to be surer than that, or whoever leads clearly would only look on.
    const double Decided = 0.99, DecidedLate = 0.995;

    int half = BeforeTheMatch, questions;
    (ulong Batter, int Taken, int Outs, int Runs) last;

    static (ulong Batter, int Taken, int Outs, int Runs) Now => Context.AtBat.AfterGameSituation is var now
        ? (Context.AtBat.Batter.memberId, now.baseSituation.Taken, now.outCount, now.playerScore + now.rivalScore) : default;

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex) => (half, last, questions) = (halfIndex, Now, questions + 1);

    public bool HasAskedIn(int halfIndex) => half == halfIndex;

    /// She has been asked before this at-bat, and nothing has changed since.
    public bool HasJustAsked(int halfIndex) => half == halfIndex && last == Now;

    /// Somebody may score on a single, or the rivals have scored in this half already, and she hasn't been asked since.
    public bool IsNewTrouble(MatchMoment moment)
    {
        var now = Now;
        bool isTrouble = Context.AtBat.AfterGameSituation.baseSituation.IsScoringArea || !Context.AtBat.IsPlayerTurn && Context.LogicCore.CurrentInning().inningScore > 0;
        return isTrouble && moment.Certainty < Decided && (!HasAskedIn(moment.Half) || (now.Taken, now.Runs) != (last.Taken, last.Runs));
    }

    /// It is worth a stop for who is on her way through the match.
    public static bool IsQuestion(MatchMoment moment) => OrderMenu.ForAll() is var menu && (menu.IsQuestion || menu.HasChoice && IsLastChance(moment));

    /// Whether the match stops before this at-bat. A throw to first that has changed nothing brings no new question.
    public bool IsDue(MatchStopSetting setting, int halfIndex) => !HasJustAsked(halfIndex)
        && setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
    {
        StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
        StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsWorth(new(Context.AtBat.AfterGameSituation, halfIndex), halfIndex),
        _ => false,
    };

    bool IsWorth(MatchMoment moment, int halfIndex)
    {
        if (OrderMenu.ForAll() is not { HasChoice: true } menu) return false;
        if (IsLastChance(moment)) return true;
        int quiet = halfIndex - half;
        var bases = Context.AtBat.AfterGameSituation.baseSituation;
        bool isLate = Context.AtBat.InningNumber >= MatchCommon.LateInning, isOverdue = quiet > Long && (bases.IsScoringArea || isLate && moment.IsOpen && bases.IsFirst);
        if (moment.Certainty >= (isLate && isOverdue ? DecidedLate : Decided) || questions >= Many && (HasAskedIn(halfIndex) || !moment.IsTense)) return false;
        if (moment.IsOpen && menu.HasNewTip) return true;       // before the runner has gone whom the notes warn of
        bool isFeared = questions < Enough && moment.IsOpen && bases.NumOfPerson > 0 && BatterStory.IsFeared(Context.AtBat);
        // However well it may go anyway, nobody passes over the cleanup hitter with somebody near home.
        if (!menu.IsQuestion) return (moment is { IsTense: true, IsOpen: true } || isFeared && moment.IsTurningPoint) && !HasAskedIn(halfIndex);
        if (bases.IsFullBase) return true;
        bool isBig = moment.IsTurningPoint || moment.IsTense || moment.Lead == 0 && bases.IsScoringArea || moment.Stakes >= Great || IsAboutBench(moment, menu);
        if (!HasAskedIn(halfIndex)) isBig |= moment.IsLate && moment.Stakes >= GreatLate || moment.IsLateStart || moment.IsOpen && HasRally;
        if (HasAskedIn(halfIndex)) return isFeared && moment.IsTurningPoint || (isBig || isFeared || IsNewTrouble(moment)) && menu.Worth >= (moment.IsLate || isFeared ? AgainLate : Again);
        return isBig || isFeared || isOverdue
            || moment.IsOpen && menu.IsTimely && menu.Worth >= Worth / Math.Pow(Quiet, quiet);
    }

    static bool HasRally => Context.LogicCore.CurrentInning().inningScore + Context.AtBat.AfterGameSituation.NumOfBaseRunner >= Rally;

    /// Late in a close match their bench sends somebody to bat, or ours could for the pitcher.
    static bool IsAboutBench(MatchMoment moment, OrderMenu menu) => moment.IsClose && Context.AtBat.InningNumber >= MatchCommon.LateInning
        && (Context.AtBat.IsPlayerTurn ? Context.AtBat.Batter.PlaceNow == Position.Index.Pitcher && menu.Payable.Any(offer => offer.Order.Substitution)
            : Context.AtBat.Batter.PlaceNow == Position.Index.PinchHitter);

    // Each of her batters may be the last, and in the last inning nobody with a runner on base is passed over. In the field it is the last out, while a swing may still cost the win.
    static bool IsLastChance(MatchMoment moment) => Context.AtBat.IsPlayerTurn
        ? moment is { IsInLastHalf: true, IsInReach: true } || moment is { IsInLastInning: true, IsOpen: true, Runners: > 0 }
        : moment is { IsInLastHalf: true, Outs: MatchCommon.OutCountMax - 1 } and ({ IsTurningPoint: true } or { Lead: 0 });
}
