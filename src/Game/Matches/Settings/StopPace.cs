using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop on which much hangs. The longer she hasn't been asked, the less it takes.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, Rally = 2, LongSilence = 6;
    const double Usual = 0.075, Least = 0.025, Most = 0.1, ForEachStop = 0.02, HalvesForOne = 4, MoreInSameHalf = 1.2, Always = 0.12;

    int half = -1, runs, times;
    double asked;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, GameSituation now, int inningRuns) => (half, runs, times, asked) = (halfIndex, inningRuns, times + 1, Stakes.Of(now, halfIndex));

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
        return (stops || setting.HasRunnersToOrder(now)) && IsWorth(halfIndex, now, Context.LogicCore.CurrentInning().inningScore);
    }

    public bool IsWorth(int halfIndex, GameSituation now, int inningRuns)
    {
        first ??= halfIndex;
        bool isSameHalf = half == halfIndex;
        if (halfIndex / 2 + 1 >= MatchCommon.InningMax && now.IsLateWithinOneSwing(MatchCommon.InningMax)) return true;
        // A lead melts.
        if (!now.isPlayerTurn && now.NumOfBaseRunner > 0 && inningRuns >= (isSameHalf ? runs : 0) + Rally) return true;
        // Also who is far ahead or behind has something to say now and then.
        if (now.baseSituation.IsScoringArea && halfIndex - Math.Max(half, first.Value) >= LongSilence) return true;
        double needed = Math.Clamp(Usual + ForEachStop * (times - (halfIndex - first.Value) / HalvesForOne), Least, Most);
        return Stakes.Of(now, halfIndex) >= (isSameHalf ? Math.Clamp(asked * MoreInSameHalf, needed, Always) : needed);
    }
}
