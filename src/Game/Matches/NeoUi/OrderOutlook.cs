namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.NeoLogic.LuaData;

/// What an order brings in this moment.
/// <param name="Words">The chance that it turns most, as a duel would show it: "Strikeout 16→27%", or "Steal 62%" for what is only tried on an order.</param>
/// <param name="Help">The same measure for all orders: 1 is as much as a walk instead of an out. Below 0 it harms.</param>
/// <param name="Before">The chance of a run in this half without the order, in percent.</param>
/// <param name="After">The same with it.</param>
public readonly record struct OrderOutlook(string Words, double Help, int Before, int After)
{
    // How an at-bat may end, as the scripts list it. Long hits include home runs.
    static readonly string?[] Ends = ["MatchDuelGrid", "MatchDuelLong", null, "MatchDuelWalk", "MatchDuelStrikeout"];

    static ProbabilityType Types => LuaHelper.Constant.Grid.probabilityType;

    /// <param name="coming">Who would come in with it.</param>
    /// <returns>null where nobody can tell.</returns>
    public static OrderOutlook? Of(Tactics order, PlayerBase? coming)
    {
        if (order.Substitution && (coming == null || order.ToDefence()) || GridColorLibrary.I?.GetGridColors(order.Grid) is not { } look) return null;
        Tactics[] given = [.. Context.LogicCore.CurrentTacticDic.Values];
        var (without, with) = (new Prospect(given, null), new Prospect([.. given, order], coming));
        bool bats = Context.AtBat.IsPlayerTurn;
        double gain = with.Run - without.Run;
        return new(WordsOf(order.Grid, $"{look.titleKey}Short", without, with, bats), (bats ? gain : -gain) / new RunOdds(Context.AtBat.AfterGameSituation).Swing,
            GridLegend.Percent((float)without.Run), GridLegend.Percent((float)with.Run));
    }

    static string WordsOf(int grid, string key, Prospect without, Prospect with, bool bats)
    {
        var (before, after) = (without.Percents(grid), with.Percents(grid));
        if (after.Length == 0) return "";
        if (grid != Types.BallisticWeight)
        {
            bool isTried = grid == Types.SacrificeBuntSuccess || grid == Types.PickOffSuccess || grid == Types.StealSuccess && bats;
            return Change(key, isTried ? after[0] : before[0], after[0]);
        }
        int end = Enumerable.Range(0, Ends.Length).Where(i => Ends[i] != null)
            .MaxBy(i => (after[i] - before[i]) * (bats == i < Ends.Length - 1 ? 1 : -1));
        return Change(Ends[end]!, before[end], after[end]);
    }

    static string Change(string key, int before, int after) => $"{Localize.I.Get(key)} {(before == after ? "" : $"{before}→")}{after}%";

    /// This at-bat with some orders.
    sealed class Prospect
    {
        readonly AtBatInfo atBat = Context.LogicCore.CurrentInning().atBatInfo;
        readonly ProbabilityEffect? effect;

        /// The chance of a run in this half.
        public double Run { get; }

        public Prospect(Tactics[] orders, PlayerBase? coming)
        {
            foreach (var order in orders) effect = LuaHelper.GetInstantTacticEffect(order.Id, order.Tidal, atBat, effect);
            if (coming != null) atBat = LuaHelper.GetAtBatWith(orders[^1].Id, coming.memberId);

            var now = new RunOdds(Context.AtBat.AfterGameSituation);
            var whole = Chances(Types.Whole);
            Run = orders.Any(order => order.MasterTactic?.groupId == Sequence.Sequence.TacticGroupIntentionalWalk) ? now.AfterWalk.Chance
                : orders.Any(order => order.SacrificeBuntSuccessGrid()) ? now.OfBunt(whole[^1])
                : now.Of(whole);
            if (now.HasFirst && Has(Types.PickOffSuccess)) Run = now.OfPickOff(Chances(Types.PickOffSuccess)[0], Run);
            else if (now.CanSteal && Context.AtBat.IsPlayerTurn && Has(Types.StealSuccess)) Run = now.OfSteal(Chances(Types.StealSuccess)[0], Run);

            bool Has(int grid) => orders.Any(order => order.Grid == grid);
        }

        public int[] Percents(int type) => [.. Chances(type).Select(GridLegend.Percent)];

        List<float> Chances(int type) => LuaHelper.CreateProbabilitiesForGrid(type, atBat, effect, null, null) ?? [];
    }
}
