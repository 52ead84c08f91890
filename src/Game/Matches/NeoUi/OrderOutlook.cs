namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.NeoLogic.LuaData;

/// What an order brings in this moment. All orders of a side share one measure: at bat a run in this half, in the field none,
/// and the match where only more than one run can still turn it.
/// <param name="Before">Its chance as it stands, in percent.</param>
/// <param name="After">That chance with the order.</param>
/// <param name="Words">What the order turns itself, as a duel would show it: "Hit 16→27%", or "Steal 62%" for what is only tried on an order.</param>
/// <param name="Aside">A second figure for the card: where more than one run is near or needed, the chance of several, else that of what is tried.</param>
public readonly record struct OrderOutlook(int Before, int After, string Words, string Aside)
{
    const int LeastByTide = 2;

    // How an at-bat may end, as the scripts list it, and what that is worth beside a hit. Long hits include home runs.
    static readonly (string? Key, double Worth)[] Ends = [("MatchDuelGrid", 1), ("MatchDuelLong", 1), (null, 0), ("MatchDuelWalk", 0.7), ("MatchDuelStrikeoutShort", -0.4)];

    static ProbabilityType Types => LuaHelper.Constant.Grid.probabilityType;

    /// <param name="coming">Who would come in with it.</param>
    /// <param name="leaving">For whom, if that is settled.</param>
    /// <returns>null where nobody can tell.</returns>
    public static OrderOutlook? Of(Tactics order, PlayerBase? coming, PlayerBase? leaving = null)
    {
        if (order.Substitution && coming == null) return null;
        Tactics[] given = [.. Context.LogicCore.CurrentTacticDic.Values];
        var atBat = Context.AtBat;
        var now = new MatchMoment(atBat.AfterGameSituation, new AtBatDrama.Inning(atBat.InningNumber, atBat.TopFlag).HalfIndex);
        var (without, with) = (new Prospect(now, given), new Prospect(now, [.. given, order], coming, leaving));
        int sign = atBat.IsPlayerTurn ? 1 : -1;
        var (words, isTried) = Main(order.Grid, without, with, sign);
        return new(Percent(without), Percent(with), words,
            IsAboutRally ? Localize.I.Format("MatchOutlookRally", GridLegend.Percent((float)with.Of(Rally))) : isTried ? words : "");

        double Rally(MatchMoment moment) => (moment.Lead - now.Lead) switch { 0 => moment.RallyChance, 1 => moment.RunChance, _ => 1 };
        double Worth(MatchMoment moment) => IsAboutMatch ? moment.Chance : moment.Lead > now.Lead ? 1 : moment.RunChance;
        int Percent(Prospect prospect) => GridLegend.Percent((float)(sign > 0 ? prospect.Of(Worth) : 1 - prospect.Of(Worth)));
    }

    public bool IsGain => After > Before;

    public int Gain => After - Before;

    /// How much the best of some orders would help whoever plays now, in percent. Only those that can be paid count, and no changes of players.
    public static int BestGain(IEnumerable<Tactics> orders) => Math.Max(0, Best(orders)?.Gain ?? 0);

    /// What the best one of all brings.
    public static OrderOutlook? Best() => Best(LogicCore.GetValidTactics());

    static OrderOutlook? Best(IEnumerable<Tactics> orders) => orders.Where(order => order is { IsLeftToBench: false, Substitution: false, EnoughCost: true })
        .Select(order => Of(order, coming: null)).MaxBy(brings => brings?.Gain);

    /// Each order has its place through the match, so that the hand finds it. Changes of players come last.
    public static IOrderedEnumerable<Tactics> InPlace(IEnumerable<Tactics> orders) => orders.OrderBy(order => order.Substitution).ThenBy(order => order.MasterTactic!.groupId);

    /// The stronger form of an order brings so much more than the usual one in this moment that it is worth its price.
    public static bool IsBetterWithTide(Tactics order) => order.CanTidal
        && (Of(order.In(tidal: false), coming: null) is not { } usual || Of(order.In(tidal: true), coming: null)?.After >= usual.After + LeastByTide);

    /// The key of its name. With "Short" behind it, of a word for it.
    public static string Measure => IsAboutMatch ? "MatchOutlookWin" : Context.AtBat.IsPlayerTurn ? "MatchOutlookOwn" : "MatchOutlookRival";

    /// In the last inning, with the side at bat further behind than one run.
    static bool IsAboutMatch => Context.AtBat is { InningNumber: >= MatchCommon.InningMax, AfterGameSituation: { PointDiff: > 1, IsOffenceWinning: false } };

    /// One run ends the match.
    static bool IsForWalkOff => Context.AtBat is { InningNumber: >= MatchCommon.InningMax, TopFlag: false, AfterGameSituation.IsDrawing: true };

    /// At bat, with two on base or that much behind.
    static bool IsAboutRally => !IsAboutMatch && !IsForWalkOff && Context.AtBat is { IsPlayerTurn: true, AfterGameSituation: var now }
        && now.NumOfBaseRunner + (now is { PointDiff: > 1, IsOffenceWinning: false } ? 1 : 0) > 1;

    /// The measure in words.
    public string Run => Change(Measure, Before, After);

    static (string Words, bool IsTried) Main(int grid, Prospect without, Prospect with, int sign)
    {
        var (before, after) = (without.Percents(grid), with.Percents(grid));
        if (after.Length == 0 || GridColorLibrary.I?.GetGridColors(grid) is not { } look) return ("", false);
        if (grid != Types.BallisticWeight)
        {
            bool isTried = grid == Types.SacrificeBuntSuccess || grid == Types.PickOffSuccess || grid == Types.StealSuccess && sign > 0;
            return (Change($"{look.titleKey}Short", isTried ? after[0] : before[0], after[0]), isTried);
        }
        int end = Enumerable.Range(0, Ends.Length).Where(i => Ends[i].Key != null).MaxBy(i => sign * Ends[i].Worth * (after[i] - before[i]));
        return (before[end] == after[end] ? "" : Change(Ends[end].Key!, before[end], after[end]), false);
    }

    static string Change(string key, int before, int after) => $"{Localize.I.Get(key)} {(before == after ? "" : $"{before}→")}{after}%";

    /// This at-bat with some orders.
    sealed class Prospect
    {
        readonly MatchMoment now;
        readonly Tactics[] orders;
        readonly AtBatInfo atBat = Context.LogicCore.CurrentInning().atBatInfo;
        readonly ProbabilityEffect? effect;
        readonly List<float> whole;

        public Prospect(MatchMoment now, Tactics[] orders, PlayerBase? coming = null, PlayerBase? leaving = null)
        {
            (this.now, this.orders) = (now, orders);
            foreach (var order in orders) effect = LuaHelper.GetInstantTacticEffect(order.Id, order.Tidal, atBat, effect);
            if (coming != null) atBat = LuaHelper.GetAtBatWith(orders[^1].Id, coming.memberId, leaving?.memberId);
            whole = Chances(Types.Whole);
        }

        /// <param name="worth">What is asked about the moment after it.</param>
        public double Of(Func<MatchMoment, double> worth)
        {
            double sum = orders.Any(order => order.MasterTactic?.groupId == TacticGroup.IntentionalWalk) ? worth(now.Walk)
                : orders.Any(order => order.SacrificeBuntSuccessGrid()) ? now.ExpectBunt(whole[^1], worth)
                : now.Expect(whole, worth);
            if (now.HasFirst && Has(Types.PickOffSuccess)) return sum + now.GainByPickOff(Chances(Types.PickOffSuccess)[0], worth);
            return now.CanSteal && Context.AtBat.IsPlayerTurn && Has(Types.StealSuccess) ? sum + now.GainBySteal(Chances(Types.StealSuccess)[0], worth) : sum;
        }

        bool Has(int grid) => orders.Any(order => order.Grid == grid);

        public int[] Percents(int type) => [.. (type == Types.BallisticWeight ? whole : Chances(type)).Select(GridLegend.Percent)];

        List<float> Chances(int type) => LuaHelper.CreateProbabilitiesForGrid(type, atBat, effect, null, null) ?? [];
    }
}
