using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// How often a match asks its skipper: at each turning point where a card helps, whoever bats, from the sixth inning on wherever a close match may turn, in her last half at bat before each batter, late also for a change of players that helps much, and after a quiet while wherever she has a new choice. Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // So many questions are there for the first half, and so many more for each that follows: some are left for the end.
    const double First = 3.5, Each = 0.5;

    // Where the match turns only one that is full of such moments runs out of them, and with full bases hardly any.
    const double FirstTurning = 4, EachTurning = 0.55;

    // However full of moments the eighth inning was, some are left for the last one.
    const int MostBeforeLastInning = 10, Most = 11, MostAtLast = 13;

    // So many of them are only for moments at which the match turns.
    const int ForTurning = 2;

    // So many halves may go by without one, and so many while one side is well ahead.
    const int Quiet = 2, QuietWithLead = 4;

    // From here on a match is decided, and left alone.
    const double Decided = 0.99;

    // In percent. Nobody pays for what goes well anyway.
    const int Sure = 93;

    // In percent. With nobody on base less isn't worth a question.
    const int FromNothing = 6;

    int half = BeforeTheMatch, asked;
    (ulong Batter, int Taken, int Outs, int Runs) last;

    // The orders of the last question and of the one that is due, the best first.
    int[] known = [], found = [];

    static (ulong Batter, int Taken, int Outs, int Runs) Now => Context.AtBat.AfterGameSituation is var now
        ? (Context.AtBat.Batter.memberId, now.baseSituation.Taken, now.outCount, now.playerScore + now.rivalScore) : default;

    /// She is asked, be it in a duel.
    /// <param name="isSought">She is on the way to her next call: that leaves no fewer questions for the end.</param>
    public void Ask(int halfIndex, bool isSought = false) => (half, asked, last, known) = (halfIndex, isSought ? asked : asked + 1, Now, found);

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

    /// There is something to do that is worth it.
    public static bool HasReason => OrderMenu.ForAll().IsWorthAsking;

    /// Whether the match stops before this at-bat. A throw to first that has changed nothing brings no new question.
    public bool IsDue(MatchStopSetting setting, int halfIndex) => !HasJustAsked(halfIndex)
        && setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
    {
        StopWish.Always => MatchStopSetting.IsAboutRelief || HasReason,
        StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsWorth(new(Context.AtBat.AfterGameSituation, halfIndex), halfIndex),
        _ => false,
    };

    bool IsWorth(MatchMoment moment, int halfIndex)
    {
        int most = moment is { IsInLastHalf: true, IsTurningPoint: true } ? MostAtLast : moment.IsInLastInning ? Most : MostBeforeLastInning;
        if (asked >= most - (moment.IsTurningPoint || moment.IsLoaded || moment.IsLateAndNear ? 0 : ForTurning)) return false;
        bool isFirst = !HasAskedIn(halfIndex), isLastChance = moment.IsInLastHalf && Context.AtBat.IsPlayerTurn && (moment.Certainty < Decided || moment.IsInReach);
        bool isNews = isFirst && (moment.IsLateAndNear || asked < First + Each * halfIndex && moment.IsOpen && IsNewTrouble(moment));
        if (isNews || isLastChance || moment.IsLoaded || moment.IsPressing || moment.IsTurningPoint && asked < FirstTurning + EachTurning * halfIndex)
            return OrderMenu.ForAll() is { IsWorthAsking: true } menu && IsEnough(menu) && Finds(menu);
        int quiet = halfIndex - half - 1;
        bool isQuiet = quiet >= QuietWithLead && moment.Certainty < Decided || quiet >= Quiet && asked < First + Each * halfIndex && moment.IsOpen;
        return isQuiet && OrderMenu.ForPlay() is { IsQuestion: true, Now.Before: <= Sure } question && question.Most >= (moment.Runners > 0 ? OrderMenu.Worth : FromNothing) && !question.Ranking.SequenceEqual(known) && Finds(question);

        // With nobody on only her last half comes for little, and a single card comes once in a half.
        bool IsEnough(OrderMenu menu) => isFirst && isLastChance
            || (moment.Runners > 0 || menu.Most >= FromNothing) && (isFirst || moment.MayBeLast || menu.Payable.Skip(1).Any());
    }

    bool Finds(OrderMenu menu)
    {
        found = [.. menu.Ranking];
        return true;
    }
}
