using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop on which much hangs: about one in two innings. The longer
/// she hasn't been asked, the less it takes; the less energy she has, the more. A rally of the rival asks before the hit that hurts, and once more when
/// it grows.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, Many = 2, MostRallies = 2, Silence = 3, LittleEnergy = 6;
    const double Usual = 0.06, Least = 0.02, EarlyRally = 0.04, Most = 0.14;
    const double ForEachStop = 0.04, HalvesForOne = 4, MoreInSameHalf = 1.4, WithinOneSwing = 0.1, ForLittleEnergy = 0.1;

    int half = -1, rally, rallies, times;
    double asked;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, GameSituation now, int inningRuns)
    {
        if (half != halfIndex) (rally, rallies) = (0, 0);
        (half, times, asked) = (halfIndex, times + 1, new MatchMoment(now, halfIndex).Stakes);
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
        bool isSilent = SilenceUntil(halfIndex) > Silence, stops = setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        return (stops || setting.HasOrders && (now.NumOfBaseRunner > 0 || isSilent))
            && IsWorth(halfIndex, now, Context.LogicCore.CurrentInning().inningScore, Context.LogicCore.RemainCost);
    }

    public bool IsWorth(int halfIndex, GameSituation now, int inningRuns, int energy)
    {
        int inning = halfIndex / 2 + 1, silence = SilenceUntil(halfIndex);
        bool isSameHalf = half == halfIndex, isLast = inning >= MatchCommon.InningMax, isLate = inning >= LateInning;
        double needed = Math.Clamp(Usual + ForEachStop * (times - (halfIndex - first!.Value + 1) / HalvesForOne), Least, Most);
        if (!now.isPlayerTurn && !isLate) needed = Math.Max(needed, Usual); // a rally may come yet
        if (isSameHalf) needed = Math.Clamp(asked * MoreInSameHalf, needed, Most);
        if (isLast && now.IsLateWithinOneSwing(MatchCommon.InningMax)) needed = isSameHalf ? Math.Min(needed, WithinOneSwing) : Least;
        bool isGrowing = IsRally(now, halfIndex, inningRuns) && (!isSameHalf || rallies < MostRallies && now.NumOfBaseRunner + inningRuns > rally);
        if (isGrowing && !isLate) needed = Math.Min(needed, EarlyRally);
        if (!isLast && energy < LittleEnergy) needed = Math.Max(needed, ForLittleEnergy);
        if (isGrowing && isLate) needed = Least; // whatever that leaves for later
        if (silence > Silence || silence == Silence && now.isPlayerTurn) needed = Least;
        return new MatchMoment(now, halfIndex).Stakes >= needed;
    }

    /// Many of the rival's are on base or home, or late one swing would tie.
    static bool IsRally(GameSituation now, int halfIndex, int inningRuns) => !now.isPlayerTurn && now.NumOfBaseRunner > 0
        && (Math.Max(now.NumOfBaseRunner, inningRuns) >= Many || halfIndex / 2 + 1 >= LateInning && now.IsLateWithinOneSwing(LateInning));

    /// In half innings.
    int SilenceUntil(int halfIndex) => halfIndex - Math.Max(half, (first ??= halfIndex) - 1);
}
