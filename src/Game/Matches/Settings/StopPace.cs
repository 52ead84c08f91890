using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop on which much hangs. The longer she hasn't been asked, the less it takes.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, Rally = 2;
    const double Usual = 0.08, Least = 0.025, Most = 0.1, ForEachStop = 0.02, HalvesForOne = 4, InSameHalf = 0.02;

    int half = -1, runs, times;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, int inningRuns) => (half, runs, times) = (halfIndex, inningRuns, times + 1);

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
        return (stops || setting.HasEnergyToSpare(now, inning)) && IsWorth(halfIndex, now, Context.LogicCore.CurrentInning().inningScore);
    }

    public bool IsWorth(int halfIndex, GameSituation now, int inningRuns)
    {
        first ??= halfIndex;
        bool isSameHalf = half == halfIndex;
        if (halfIndex / 2 + 1 >= MatchCommon.InningMax && now.IsLateWithinOneSwing(MatchCommon.InningMax)) return true;
        // A lead melts.
        if (!now.isPlayerTurn && now.NumOfBaseRunner > 0 && inningRuns >= (isSameHalf ? runs : 0) + Rally) return true;
        double needed = Usual + ForEachStop * (times - (halfIndex - first.Value) / HalvesForOne);
        return Stakes.Of(now, halfIndex) >= Math.Clamp(needed + (isSameHalf ? InSameHalf : 0), Least, Most);
    }
}
