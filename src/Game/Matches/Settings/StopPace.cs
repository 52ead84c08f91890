using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop on which much hangs: about one in two innings. The longer
/// she hasn't been asked, the less it takes, and late in a close match no inning passes without a question; the less energy she has, the more.
/// A rally of the rival asks before the hit that hurts, and once more when it grows. After two batters in a row the next is left to the players.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, Many = 2, MostRallies = 2, Silence = 3, LateSilence = 1, LittleEnergy = 6, MostInRow = 2, FirstInnings = 3;
    const double Usual = 0.06, Least = 0.02, EarlyChance = 0.04, Most = 0.14, Open = 0.015;
    const double ForEachStop = 0.04, HalvesForOne = 4, MoreInSameHalf = 1.4, ForLittleEnergy = 0.1, ForThirdInRow = 0.2;

    int half = -1, rally, rallies, times, batter, row;
    double asked;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, GameSituation now, int inningRuns)
    {
        row = IsNext(halfIndex, now, inningRuns) ? row + 1 : 1;
        if (half != halfIndex) (rally, rallies) = (0, 0);
        (half, batter, times, asked) = (halfIndex, Batters(now, inningRuns), times + 1, new MatchMoment(now, halfIndex).Stakes);
        if (!IsRally(now, halfIndex, inningRuns)) return;
        (rally, rallies) = (now.NumOfBaseRunner + inningRuns, rallies + 1);
    }

    /// Who runs to the end is asked once more where a swing of her own may still save the match.
    public bool IsLastCall(int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        return half != halfIndex && now.isPlayerTurn && halfIndex / 2 + 1 >= MatchCommon.InningMax && now.IsLateWithinOneSwing(MatchCommon.InningMax)
            && LogicCore.CanOrder;
    }

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        var (now, inning) = (Context.AtBat.AfterGameSituation, halfIndex / 2 + 1);
        bool stops = setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        return (stops || setting.HasOrders && (now.NumOfBaseRunner > 0 || IsOverdue(halfIndex, now)))
            && IsWorth(halfIndex, now, Context.LogicCore.CurrentInning().inningScore, Context.LogicCore.RemainCost);
    }

    public bool IsWorth(int halfIndex, GameSituation now, int inningRuns, int energy)
    {
        first ??= halfIndex;
        if (!now.isPlayerTurn && IsQuiet(now)) return false;
        int inning = halfIndex / 2 + 1;
        bool isSameHalf = half == halfIndex, isLast = inning >= MatchCommon.InningMax, isLate = inning >= LateInning;
        double needed = Math.Clamp(Usual + ForEachStop * (times - (halfIndex - first.Value + 1) / HalvesForOne), Least, Most);
        if (!now.isPlayerTurn && !isLate) needed = Math.Max(needed, Usual); // a rally may come yet
        if (isSameHalf) needed = Math.Clamp(asked * MoreInSameHalf, needed, Most);
        if (isLast && !isSameHalf && now.IsLateWithinOneSwing(MatchCommon.InningMax)) needed = Least;
        if (!isLast && energy < LittleEnergy) needed = Math.Max(needed, ForLittleEnergy);
        bool isGrowing = IsRally(now, halfIndex, inningRuns) && (!isSameHalf || rallies < MostRallies && now.NumOfBaseRunner + inningRuns > rally);
        bool isNear = !isSameHalf && now.isPlayerTurn && now.baseSituation.IsThird && now.IsPointDifferenceWithIn(1);
        // Whatever that leaves for later.
        if (isGrowing || isNear) needed = Math.Min(needed, isLate ? Least : EarlyChance);
        if (IsOverdue(halfIndex, now)) return true;
        if (row >= MostInRow && IsNext(halfIndex, now, inningRuns)) needed = ForThirdInRow;
        return new MatchMoment(now, halfIndex).Stakes >= needed;
    }

    /// She hasn't been asked for long, and the half may still turn the match.
    bool IsOverdue(int halfIndex, GameSituation now)
    {
        int silence = halfIndex - Math.Max(half, (first ??= halfIndex) - 1), inning = halfIndex / 2 + 1;
        bool isLong = (silence > Silence || silence == Silence && now.isPlayerTurn) && (now.NumOfBaseRunner > 0 || inning > FirstInnings);
        bool isLateAndClose = silence > LateSilence && inning >= LateInning && now.IsPointDifferenceWithIn(1) && !IsQuiet(now);
        return (isLong || isLateAndClose) && (new MatchMoment(now, halfIndex) with { Outs = 0, Runners = 0 }).Stakes >= Open;
    }

    /// Nobody is on base, and the half isn't near its end.
    static bool IsQuiet(GameSituation now) => now.NumOfBaseRunner == 0 && now.outCount < MatchCommon.OutCountMax - 1;

    /// The batter before this one has asked.
    bool IsNext(int halfIndex, GameSituation now, int inningRuns) => half == halfIndex && Batters(now, inningRuns) <= batter + 1;

    /// Of this half so far: each is out, on base or home.
    static int Batters(GameSituation now, int inningRuns) => now.outCount + now.NumOfBaseRunner + inningRuns;

    /// Many of the rival's are on base or home, or late one swing would tie.
    static bool IsRally(GameSituation now, int halfIndex, int inningRuns) => !now.isPlayerTurn && now.NumOfBaseRunner > 0
        && (Math.Max(now.NumOfBaseRunner, inningRuns) >= Many || halfIndex / 2 + 1 >= LateInning && now.IsLateWithinOneSwing(LateInning));
}
