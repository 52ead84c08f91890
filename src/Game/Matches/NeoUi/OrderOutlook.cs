namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The chance that an order turns most in this moment, as a duel would show it.
public static class OrderOutlook
{
    // How an at-bat may end, as the scripts list it. Long hits include home runs.
    static readonly string?[] Ends = ["MatchDuelGrid", "MatchDuelLong", null, "MatchDuelWalk", "MatchDuelStrikeout"];

    /// "Strikeout 16→27%", or "Steal 62%" for what is only tried on an order. Empty where nobody can tell.
    /// <param name="coming">Who would come in with it.</param>
    public static string Of(Tactics order, PlayerBase? coming)
    {
        if (order.Substitution && (coming == null || order.ToDefence()) || GridColorLibrary.I?.GetGridColors(order.Grid) is not { } look) return "";
        var types = LuaHelper.Constant.Grid.probabilityType;
        var atBat = Context.LogicCore.CurrentInning().atBatInfo;
        bool bats = Context.AtBat.IsPlayerTurn;
        ProbabilityEffect? effect = null;
        foreach (var given in Context.LogicCore.CurrentTacticDic.Values) Add(given);
        var before = Chances();
        Add(order);
        if (coming != null) atBat = LuaHelper.GetAtBatWith(order.Id, coming.memberId);
        var after = Chances();
        if (after.Count == 0) return "";
        if (order.Grid != types.BallisticWeight)
        {
            bool isTried = order.Grid == types.SacrificeBuntSuccess || order.Grid == types.PickOffSuccess || order.Grid == types.StealSuccess && bats;
            return Words($"{look.titleKey}Short", isTried ? after[0] : before[0], after[0]);
        }
        int end = Enumerable.Range(0, Ends.Length).Where(i => Ends[i] != null)
            .MaxBy(i => (after[i] - before[i]) * (bats == i < Ends.Length - 1 ? 1 : -1));
        return Words(Ends[end]!, before[end], after[end]);

        void Add(Tactics tactic) => effect = LuaHelper.GetInstantTacticEffect(tactic.Id, tactic.Tidal, atBat, effect);
        List<int> Chances() => [.. (LuaHelper.CreateProbabilitiesForGrid(order.Grid, atBat, effect, null, null) ?? []).Select(GridLegend.Percent)];
    }

    static string Words(string key, int before, int after) => $"{Localize.I.Get(key)} {(before == after ? "" : $"{before}→")}{after}%";
}
