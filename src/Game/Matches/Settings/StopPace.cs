using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// The match asks at every great chance, of either side, and late at every close one, where one order helps and another one does a little. Elsewhere it asks where much hangs on an at-bat,
/// and the sooner the more energy lies unused and the fewer questions there have been. Each question makes the next one in its half dearer, and one that she lets pass all others.
/// A close match isn't over without one in its last innings.
/// Who is behind may hope: with her runners on base she is asked as if she had nearly caught up.
/// <param name="isFirstDay">She still likes to watch.</param>
public sealed class StopPace(bool isFirstDay = false)
{
    const int BeforeTheMatch = -1, LastInnings = (MatchCommon.InningMax - 2) * 2;

    // What has to hang on an at-bat, as a share of the chance to win, times the energy at hand. Little energy keeps the small questions for later, and is no reason to leave her out of the great ones.
    // More questions than so many a half make the others dearer, fewer cheaper.
    const double Usual = 0.5, OnFirstDay = 1.2, Again = 0.5, Declined = 0.15, EachHalf = 0.5, Dearer = 0.25, Cheapest = 0.4;
    const int LittleEnergy = 6;

    // While the match is close or she is behind, more than that lies idle. Until she is asked in a half, it counts double, lets her hope with nobody on base,
    // and makes the question cheaper with each half that went by without one.
    const int Plenty = 10;
    const double EachIdleHalf = 0.4;

    // With a lead little hangs on each at-bat. After so many halves without a question any choice with runners on is hers, and soon after any at all, unless the end is that certain.
    const int Quiet = 3;
    const double Sure = 0.98;

    // After so many questions the eighth inning only brings those of great chances.
    const int Many = 8, ManyOnFirstDay = 5;

    // Then only those come at which the match may turn, and those of the last inning. After the most only great chances late in the match still count, and a last word.
    const int Enough = 9, EnoughOnFirstDay = 5, Most = 15, MostOnFirstDay = 10;

    // Where so much hangs on an at-bat she is asked whatever was before, up to so often in a half.
    const double Turn = 0.14;
    const int MostInHalf = 3;

    // How far behind she hopes with nobody on base, which she does only in the last inning, how much further with each runner, and how far behind it then feels.
    const int Hope = 4, HopeByRunner = 2, Near = 2;

    int half = BeforeTheMatch, times, asked;

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex) => (half, times, asked) = (halfIndex, TimesIn(halfIndex) + 1, asked + 1);

    /// Who runs to the end is asked once more in each half where a late hit would turn the match, and in the last ones while it may still be saved or lost.
    public bool IsLastCall(int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        int inning = halfIndex / 2 + 1;
        if (HasAskedIn(halfIndex) || !new MatchMoment(now, halfIndex).IsOpen) return false;
        return now.IsLateChance(inning) || inning >= MatchCommon.InningMax && (now.isPlayerTurn ? !now.IsPlayerWinning : !now.IsPlayerLosing);
    }

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        int inning = halfIndex / 2 + 1;
        bool stops = setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        if (!stops && !setting.HasOrders(now)) return false;
        var moment = new MatchMoment(now, halfIndex);
        bool isLast = inning >= MatchCommon.InningMax, hasOrder = Context.LogicCore.CurrentTacticDic.Count > 0;
        // Whatever was asked before, unless this batter has her order or the half has been hers already.
        bool isGreat = !hasOrder && TimesIn(halfIndex) < MostInHalf && IsGreat(halfIndex, now);
        bool isOverdue = isLast && half < LastInnings && moment.IsOpen || IsLastHope(halfIndex, now);
        if (asked >= (isFirstDay ? MostOnFirstDay : Most) && !isOverdue && !(isGreat && halfIndex >= LastInnings)) return false;
        int energy = Context.LogicCore.RemainCost;
        if (asked >= (isFirstDay ? EnoughOnFirstDay : Enough) && !isGreat && !isLast && !IsIdle(halfIndex, now, energy) && Stakes(halfIndex, now, energy) < Turn) return false;
        bool isDeciding = !hasOrder && moment.IsDeciding && MatchFocusSetting.FocusEnable && (isLast || asked < (isFirstDay ? ManyOnFirstDay : Many));
        bool isLongQuiet = halfIndex - half > Quiet && (now.NumOfBaseRunner > 0 || halfIndex - half > Quiet + 2) && moment.Certainty < Sure;
        if (!isGreat && !isOverdue && !isDeciding && !isLongQuiet && !IsWorth(halfIndex, now, energy, Context.LogicCore.CalledOrders.Count)) return false;
        var menu = OrderMenu.For(inning);
        return isGreat || isDeciding || isOverdue ? menu.HasChoice : menu.IsQuestion || (isLongQuiet || IsIdle(halfIndex, now, energy)) && menu.LeavesChoice;
    }

    /// <param name="given">The orders so far.</param>
    public bool IsWorth(int halfIndex, GameSituation now, int energy, int given)
    {
        double stakes = Stakes(halfIndex, now, energy);
        if (stakes >= Turn && TimesIn(halfIndex) < MostInHalf) return true;
        double price = (isFirstDay ? OnFirstDay : Usual) * (1 + TimesIn(halfIndex) * Again + Math.Max(0, asked - given) * Declined)
            * Math.Max(Cheapest, 1 + (asked - halfIndex * EachHalf) * Dearer);
        if (!IsIdle(halfIndex, now, energy)) return stakes * Math.Max(energy, LittleEnergy) >= price;
        return stakes * (energy * 2 - Plenty) * (1 + (halfIndex - half - 1) * EachIdleHalf) >= price;
    }

    bool IsGreat(int halfIndex, GameSituation now) =>
        now.IsGreatChance || now.IsLateChance(halfIndex / 2 + 1) || IsSlipping(halfIndex, now) || IsWinInReach(halfIndex, now);

    /// What she has said didn't help: runs have come in, and more may follow.
    bool IsSlipping(int halfIndex, GameSituation now) => asked < Enough && !now.isPlayerTurn && HasAskedIn(halfIndex) && now.IsRally && Context.LogicCore.CurrentInning().inningScore > 0;

    /// The runner on base wins the match.
    static bool IsWinInReach(int halfIndex, GameSituation now) => halfIndex >= MatchCommon.InningMax * 2 - 1 && now is { isPlayerTurn: true, PointDiff: 0, NumOfBaseRunner: > 0 };

    /// Nobody lets her last half go by without a word while a rally could still save it.
    bool IsLastHope(int halfIndex, GameSituation now) => new MatchMoment(now, halfIndex).IsInLastHalf && now is { isPlayerTurn: true, PointDiff: <= Hope } && !HasAskedIn(halfIndex);

    public bool HasAskedIn(int halfIndex) => TimesIn(halfIndex) > 0;

    int TimesIn(int halfIndex) => half == halfIndex ? times : 0;

    bool IsIdle(int halfIndex, GameSituation now, int energy) => energy > Plenty && !HasAskedIn(halfIndex) && (now.IsPlayerLosing || now.PointDiff <= Near + now.NumOfBaseRunner);

    double Stakes(int halfIndex, GameSituation now, int energy)
    {
        var moment = new MatchMoment(now, halfIndex);
        bool hopes = (IsIdle(halfIndex, now, energy) || now.NumOfBaseRunner > 0 || halfIndex / 2 + 1 >= MatchCommon.InningMax) && now.IsPlayerLosing && now.PointDiff > Near && now.IsPointDifferenceWithIn(Hope + now.NumOfBaseRunner * HopeByRunner);
        return (hopes ? moment with { Lead = now.isPlayerTurn ? -Near : Near } : moment).Stakes;
    }
}
