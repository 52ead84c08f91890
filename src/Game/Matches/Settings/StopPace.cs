using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// A rule that the player hears and can feel: the match asks wherever somebody stands in scoring position in a close game, and when it gets late also where else
/// much hangs on the next at-bat. A half asks again only where the match may turn or far more hangs on it than at the last question, and seldom more than three times.
/// Who is behind is asked once more before it ends while she may still catch up.
/// <param name="isFirstDay">She still likes to watch.</param>
public sealed class StopPace(bool isFirstDay = false)
{
    const int LateInning = 7, SecondPart = 5, Many = 2, Reach = 4, MostInHalf = 3, Gain = 5, GainInRally = 3, SmallGain = 2, Close = 2, LastReach = 3, BeforeTheMatch = -1;

    // How likely it may go well without an order, in percent.
    const int MostCertain = 85;

    // What has to hang on an at-bat, as a share of the chance to win.
    const double Turn = 0.11, Late = 0.045;

    // What makes a question more or less welcome.
    const double InLastInning = 0.35, InRally = 0.7, WithNobodyOn = 1.6, OnFirstDay = 2.3;

    // What it takes to ask again in a half: so much, and so many times what hung on the last question.
    const double Again = 0.06, Growth = 1.4;

    int half = BeforeTheMatch, times;
    double asked;

    /// A rally may still change the match.
    public static bool IsRally(GameSituation now) => (now.NumOfBaseRunner >= Many || now.baseSituation.IsScoringArea)
        && now.IsPointDifferenceWithIn(Math.Max(Reach, now.NumOfBaseRunner + Many));

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex, GameSituation now) =>
        (half, times, asked) = (halfIndex, half == halfIndex ? times + 1 : 1, new MatchMoment(now, halfIndex).Stakes);

    /// Who runs to the end is asked once more where a swing of her own may still save the match.
    public bool IsLastCall(int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        return half != halfIndex && now.isPlayerTurn && IsLastInning(halfIndex) && now.IsLateWithinOneSwing(MatchCommon.InningMax) && LogicCore.CanOrder;
    }

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        bool stops = setting.CheckStop(now, InningOf(halfIndex), now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        if (!stops && !setting.HasOrders(now) || !IsWorth(halfIndex, now)) return false;
        var orders = AtBatOutlook.OffersToPay();
        if (orders.MaxBy(order => order.Gain)?.Brings is not { } best) return IsTurn(halfIndex, now) && AtBatOutlook.GainFromBench() >= SmallGain;
        return best.Gain >= LeastGain(halfIndex, now) && (IsTurn(halfIndex, now) || IsLastInning(halfIndex)
            || IsChoice(orders) && (best.Unaided < MostCertain || TakesLittle(halfIndex, now)));
    }

    /// A single order that only helps leaves nothing to think about, nor does one that is better than all others.
    static bool IsChoice(List<OrderOffer> orders) =>
        orders.FindAll(order => order.Gain > 0 && !orders.Exists(other => other.IsBetterThan(order))) is not [] and not [{ Brings.IsTrade: false }];

    /// What an order has to bring, in percent.
    int LeastGain(int halfIndex, GameSituation now) => now.NumOfBaseRunner == 0 ? Gain
        : IsTurn(halfIndex, now) || TakesLittle(halfIndex, now) ? SmallGain : IsRally(now) ? GainInRally : Gain;

    public bool IsWorth(int halfIndex, GameSituation now)
    {
        if (half == halfIndex)
            return HasGrown(halfIndex, now) || IsNear(now) || IsTurn(halfIndex, now) && (times < MostInHalf || IsLastInning(halfIndex) && IsNearlyOver(now));
        return IsTurn(halfIndex, now) || IsOpenHalf(halfIndex, now) || now.baseSituation.IsFullBase && IsRally(now)
            || InningOf(halfIndex) >= LateInning && new MatchMoment(now, halfIndex).Stakes >= Expected(halfIndex, now);
    }

    double Expected(int halfIndex, GameSituation now) => Late * (IsRally(now) ? InRally : now.NumOfBaseRunner == 0 ? WithNobodyOn : 1)
        * (IsLastInning(halfIndex) ? InLastInning : 1) * (isFirstDay ? OnFirstDay : 1);

    /// Runners have come into scoring position since she was asked.
    bool HasGrown(int halfIndex, GameSituation now) => !isFirstDay && now.baseSituation.IsScoringArea
        && new MatchMoment(now, halfIndex).Stakes is var stakes && stakes >= Again && stakes >= asked * Growth;

    /// What the last order has begun the next one may end: a run is near, and an out doesn't end the half.
    bool IsNear(GameSituation now) =>
        !isFirstDay && times == 1 && now.baseSituation.IsThird && !IsNearlyOver(now) && now.IsPointDifferenceWithIn(Close);

    /// She wants to be asked, however certain the outcome and however small the help.
    bool TakesLittle(int halfIndex, GameSituation now) => IsLastInning(halfIndex) || IsOpenHalf(halfIndex, now);

    /// Nobody has asked her in this half, and the next hit changes a close score.
    bool IsOpenHalf(int halfIndex, GameSituation now) => half != halfIndex && now.baseSituation.IsScoringArea && now.IsPointDifferenceWithIn(Close);

    /// The match may turn here, and any help is welcome.
    bool IsTurn(int halfIndex, GameSituation now) =>
        new MatchMoment(now, halfIndex).Stakes >= Turn || IsLastChance(halfIndex, now) || IsLastHope(halfIndex, now);

    /// A hit brings a runner home, an out leaves them all there, and not many innings come after it. Her own full bases count in each.
    static bool IsLastChance(int halfIndex, GameSituation now) => IsNearlyOver(now)
        && (InningOf(halfIndex) >= SecondPart && now.NumOfBaseRunner >= Many && now.IsPointDifferenceWithIn(1)
            || now is { isPlayerTurn: true, IsFullBaseWithinGrandSlam: true });

    /// Nobody has asked her in her last half, and those on base with a few more would save her. One swing may still do so before the last out.
    bool IsLastHope(int halfIndex, GameSituation now) => now.IsPlayerTurnLosingInNinthInning(InningOf(halfIndex))
        && (half != halfIndex && now.IsPointDifferenceWithIn(now.NumOfBaseRunner + LastReach) && (now.NumOfBaseRunner > 0 || IsNearlyOver(now))
            || IsNearlyOver(now) && now.IsLateWithinOneSwing(InningOf(halfIndex)));

    static int InningOf(int halfIndex) => halfIndex / 2 + 1;

    static bool IsLastInning(int halfIndex) => InningOf(halfIndex) >= MatchCommon.InningMax;

    static bool IsNearlyOver(GameSituation now) => now.outCount == MatchCommon.OutCountMax - 1;
}
