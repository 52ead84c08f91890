using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop on which much hangs: about one in two innings. The longer
/// she hasn't been asked, the less it takes; the less energy she has, the more.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, Rally = 2, Silence = 3, LittleEnergy = 6;
    const double Usual = 0.06, Least = 0.02, Most = 0.14, ForEachStop = 0.04, HalvesForOne = 4, MoreInSameHalf = 1.4, WithinOneSwing = 0.1, ForLittleEnergy = 0.1;

    int half = -1, runs, times;
    double asked;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, GameSituation now, int inningRuns) => (half, runs, times, asked) = (halfIndex, inningRuns, times + 1, new MatchMoment(now, halfIndex).Stakes);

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
        int silence = SilenceUntil(halfIndex);
        bool isSameHalf = half == halfIndex, isLast = halfIndex / 2 + 1 >= MatchCommon.InningMax;
        double needed = Math.Clamp(Usual + ForEachStop * (times - (halfIndex - first!.Value + 1) / HalvesForOne), Least, Most);
        if (isSameHalf) needed = Math.Clamp(asked * MoreInSameHalf, needed, Most);
        if (!isLast && energy < LittleEnergy) needed = Math.Max(needed, ForLittleEnergy);
        if (isLast && now.IsLateWithinOneSwing(MatchCommon.InningMax)) needed = isSameHalf ? Math.Min(needed, WithinOneSwing) : Least;
        bool isMelting = !now.isPlayerTurn && now.NumOfBaseRunner > 0 && inningRuns >= (isSameHalf ? runs : 0) + Rally; // a lead
        if (silence >= Silence || isMelting) needed = Least;
        return new MatchMoment(now, halfIndex).Stakes >= needed;
    }

    /// In half innings.
    int SilenceUntil(int halfIndex) => halfIndex - Math.Max(half, (first ??= halfIndex) - 1);
}
