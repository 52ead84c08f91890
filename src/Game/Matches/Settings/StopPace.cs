using Quorvin.Match;
using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchSetting;

/// Of the moments in which the player wants to be asked, only those are worth a stop in which her order can turn something.
public sealed class StopPace
{
    const int LateInning = 7, WeakPlace = 8, MostInNinth = 2, QuietHalves = 2;

    int half = -1, times;
    bool wereBasesFull;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex, GameSituation now)
    {
        times = halfIndex == half ? times + 1 : 1;
        (half, wereBasesFull) = (halfIndex, now.baseSituation.IsFullBase);
    }

    /// Whether the match stops before this at-bat.
    /// <param name="awaitsDuel">The same half may still bring a duel.</param>
    public bool IsDue(MatchStopSetting setting, int halfIndex, bool awaitsDuel)
    {
        var (now, half, inning) = (Context.AtBat.AfterGameSituation, Context.LogicCore.CurrentInning(), halfIndex / 2 + 1);
        if (setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId)
            && (!setting.IsPaced || IsWorth(halfIndex, now, half.atBatInfo.hitter.battingOrder, awaitsDuel))) return true;
        return IsQuiet(halfIndex) && !awaitsDuel && setting.HasEnergyToSpare(now, inning);
    }

    /// She hasn't been asked for so long that any runner will do.
    public bool IsQuiet(int halfIndex) => halfIndex - half > QuietHalves;

    /// <param name="place">Of the batter, in her order.</param>
    public bool IsWorth(int halfIndex, GameSituation now, int place, bool awaitsDuel)
    {
        int inning = halfIndex / 2 + 1;
        bool isFull = now.baseSituation.IsFullBase;
        if (place >= WeakPlace && !isFull && !(now.isPlayerTurn && SuitsPinchHitter(inning, place))) return false;
        // Far from home a run takes time.
        bool isLast = inning >= MatchCommon.InningMax;
        if (!now.baseSituation.IsScoringArea && !(now.isPlayerTurn && (isLast || now.outCount == 0))) return false;
        if (half == halfIndex) return isFull && !wereBasesFull || isLast && times < MostInNinth && now.NumOfBaseRunner > 0;
        // Between two plain moments a half goes by, until it gets late.
        if (times > 0 && half == halfIndex - 1 && inning < LateInning && !now.baseSituation.IsScoringAreaTwoRunner) return false;
        // Late, one run is worth a bunt.
        return !awaitsDuel || now.isPlayerTurn && now.outCount == 0 && inning >= LateInning;
    }
}
