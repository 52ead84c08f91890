using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// The match asks where a player expects it: once when a rally may still change it, and again when the bases are full or all hangs on one swing.
/// In a close match the last batter with a crowd on base asks again, too, and who is behind is asked once more before it ends while she may still catch up.
/// Otherwise only when she hasn't been asked for long, sooner with all her energy, and with nobody on base never at two out or a clear lead, unless a close match ends.
/// Where no order would change much, it asks only if the match turns there. No half asks often, unless the next out may end the match.
/// <param name="isFirstDay">She still likes to watch.</param>
public sealed class StopPace(bool isFirstDay = false)
{
    const int LateInning = 7, SecondPart = 5, WeakPlace = 8, Many = 2, Reach = 4, Near = 2, MostInHalf = 3,
        Silence = 3, LateSilence = 2, Rest = 7, LeastGain = 5, LastReach = 3;
    const double Turn = 0.14, GreatTurn = 0.2, Open = 0.015;

    int half = -1, rally, times;
    int? first;

    /// Late, somebody else can bat for her.
    public static bool SuitsPinchHitter(int inning, int place) => place >= WeakPlace && inning >= LateInning;

    /// A rally may still change the match.
    public static bool IsRally(GameSituation now) => (now.NumOfBaseRunner >= Many || now.baseSituation.IsScoringArea)
        && now.IsPointDifferenceWithIn(Math.Max(Reach, now.NumOfBaseRunner + Many));

    /// It has just begun, or has brought runs and goes on. With two out it takes more than one runner.
    static bool IsRallyOn(GameSituation now, int inningRuns) => IsRally(now) && (now.NumOfBaseRunner >= Many || !IsNearlyOver(now))
        || inningRuns >= Many && now.NumOfBaseRunner > 0 && now.IsPointDifferenceWithIn(Reach);

    /// She is asked, be it in a duel.
    /// <param name="inningRuns">Those of this half so far.</param>
    public void Ask(int halfIndex, GameSituation now, int inningRuns)
    {
        times = half == halfIndex ? times + 1 : 1;
        (half, rally) = (halfIndex, Reached(now, inningRuns));
    }

    /// Who runs to the end is asked once more where a swing of her own may still save the match.
    public bool IsLastCall(int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        return half != halfIndex && now.isPlayerTurn && InningOf(halfIndex) >= MatchCommon.InningMax && now.IsLateWithinOneSwing(MatchCommon.InningMax)
            && LogicCore.CanOrder;
    }

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        var (now, inning) = (Context.AtBat.AfterGameSituation, InningOf(halfIndex));
        bool stops = setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        return (stops || setting.HasOrders(now)) && IsWorth(halfIndex, now, Context.LogicCore.CurrentInning().inningScore, Context.LogicCore.IsEnergyFull)
            && OrderOutlook.BestGain() >= (IsTurn(halfIndex, now) ? 1 : LeastGain);
    }

    /// <param name="isFull">She has all her energy.</param>
    public bool IsWorth(int halfIndex, GameSituation now, int inningRuns, bool isFull = false)
    {
        first ??= halfIndex;
        int inning = InningOf(halfIndex);
        if (isFirstDay && IsForWatching(halfIndex, now)) return false;
        bool isRally = IsRallyOn(now, inningRuns);
        if (half != halfIndex)
            return isRally || IsLastHope(halfIndex, now) || inning > LateInning && now.IsLateWithinOneSwing(inning) || IsOverdue(halfIndex, now, isFull);
        bool mayEnd = IsNearlyOver(now) && inning >= MatchCommon.InningMax;
        if (times >= MostInHalf && !mayEnd) return false;
        return IsTurn(halfIndex, now) || isRally && Reached(now, inningRuns) > rally && (rally == 0 || now.baseSituation.IsFullBase);
    }

    /// Soon after a stop or with nobody on base, unless the match takes a great turn. Crowded bases ask in every half.
    bool IsForWatching(int halfIndex, GameSituation now)
    {
        bool isCrowded = half != halfIndex && now.NumOfBaseRunner >= Many && !IsNearlyOver(now) && now.IsPointDifferenceWithIn(Near);
        return !isCrowded && !IsLastChance(halfIndex, now) && !IsLastHope(halfIndex, now) && (halfIndex - half < Rest || now.NumOfBaseRunner == 0)
            && new MatchMoment(now, halfIndex).Stakes < GreatTurn;
    }

    /// She hasn't been asked for long, and the half may still turn the match. With all her energy an order costs her nothing.
    bool IsOverdue(int halfIndex, GameSituation now, bool isFull)
    {
        int silence = halfIndex - Math.Max(half, first!.Value - 1), inning = InningOf(halfIndex);
        if (IsNearlyOver(now) && !now.baseSituation.IsScoringArea) return false;
        bool isQuiet = now.NumOfBaseRunner == 0 && (now.IsOffenceWinning || !now.IsPointDifferenceWithIn(Near));
        bool isLong = silence > Silence || silence == Silence && now.NumOfBaseRunner > 0;
        bool isLateAndClose = silence >= LateSilence && inning >= LateInning && now.IsPointDifferenceWithIn(1);
        return (isFull && silence >= LateSilence || !isQuiet && (isLong || isLateAndClose))
            && (new MatchMoment(now, halfIndex) with { Outs = 0, Runners = 0 }).Stakes >= Open;
    }

    /// The match may turn here, and any help is welcome.
    bool IsTurn(int halfIndex, GameSituation now) =>
        new MatchMoment(now, halfIndex).Stakes >= Turn || IsLastChance(halfIndex, now) || IsLastHope(halfIndex, now);

    /// A hit brings a runner home, an out leaves them all there, and not many innings come after it. Her own full bases count in each.
    static bool IsLastChance(int halfIndex, GameSituation now) => IsNearlyOver(now)
        && (InningOf(halfIndex) >= SecondPart && now.NumOfBaseRunner >= Many && now.IsPointDifferenceWithIn(1)
            || now is { isPlayerTurn: true, IsFullBaseWithinGrandSlam: true });

    /// Nobody has asked her in her last half, and those on base with a few more would save her.
    bool IsLastHope(int halfIndex, GameSituation now) => half != halfIndex && now.IsPlayerTurnLosingInNinthInning(InningOf(halfIndex))
        && now.IsPointDifferenceWithIn(now.NumOfBaseRunner + LastReach) && (now.NumOfBaseRunner > 0 || IsNearlyOver(now));

    static int InningOf(int halfIndex) => halfIndex / 2 + 1;

    static bool IsNearlyOver(GameSituation now) => now.outCount == MatchCommon.OutCountMax - 1;

    /// How many are on base or home.
    static int Reached(GameSituation now, int inningRuns) => now.NumOfBaseRunner + inningRuns;
}
