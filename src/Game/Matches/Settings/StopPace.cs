using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// How often a match asks its skipper: where the best of her cards moves the chance to win the match. The more she has been asked already, the more that has to be. Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // In percent. By so much a card usually has to raise the chance to win, however few questions there have been, and where a hit may turn the match.
    const double Usual = 1.5, Least = 0.8, Turning = 0.7;

    // The same late in a close match, and for who hasn't been asked at all.
    const double Little = 0.1;

    // So many questions are expected in a half, and each one more makes the next so many times as hard to get. Where a hit may turn the match it does less.
    const double AHalf = 0.25, Harder = 3, HarderToTurn = 1.5;

    // So many times as much has to hang on a question with a single order: two are a choice.
    const double Single = 2.5;

    // So many times with each one in the same half.
    const double Again = 3;

    // After so many the rest is left for the end of a close match, and after more only one for each half of it.
    const int Early = 7, Enough = 9;

    // From here on a match is decided, and left alone.
    const double Decided = 0.99;

    int half = BeforeTheMatch, asked, askedInHalf;
    (ulong Batter, int Taken, int Outs, int Runs) last;

    static (ulong Batter, int Taken, int Outs, int Runs) Now => Context.AtBat.AfterGameSituation is var now
        ? (Context.AtBat.Batter.memberId, now.baseSituation.Taken, now.outCount, now.playerScore + now.rivalScore) : default;

    /// She is asked, be it in a duel.
    /// <param name="isSought">She is on the way to her next call: that leaves no fewer questions for the end.</param>
    public void Ask(int halfIndex, bool isSought = false) =>
        (half, asked, askedInHalf, last) = (halfIndex, isSought ? asked : asked + 1, HasAskedIn(halfIndex) ? askedInHalf + 1 : 1, Now);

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

    /// There is something to do.
    public static bool HasReason => OrderMenu.ForAll().HasChoice;

    /// Whether the match stops before this at-bat. A throw to first that has changed nothing brings no new question.
    public bool IsDue(MatchStopSetting setting, int halfIndex) => !HasJustAsked(halfIndex)
        && setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
    {
        StopWish.Always => MatchStopSetting.IsAboutRelief || HasReason,
        StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsWorth(new(Context.AtBat.AfterGameSituation, halfIndex), halfIndex),
        _ => false,
    };

    bool IsWorth(MatchMoment moment, int halfIndex) =>
        OrderMenu.ForAll() is { IsQuestion: true } menu && menu.Worth >= (menu.Offers.Length < 2 ? Single : 1) * Needed(moment, halfIndex);

    double Needed(MatchMoment moment, int halfIndex)
    {
        bool isFirst = !HasAskedIn(halfIndex), mayTurn = moment.IsTurningPoint;
        double tooMany = asked - AHalf * halfIndex;
        // Late in a close match each half has its question.
        bool isLate = moment is { IsLate: true, IsClose: true };
        if (isLate && isFirst) return Little;
        if (asked >= (isLate ? Enough : Early)) return double.PositiveInfinity;
        double needed = mayTurn ? (isLate ? Little : Turning) * Math.Max(1, Math.Pow(HarderToTurn, tooMany)) : Math.Max(asked == 0 ? Little : Least, Usual * Math.Pow(Harder, tooMany));
        return isFirst ? needed : needed * Math.Pow(Again, askedInHalf);
    }
}
