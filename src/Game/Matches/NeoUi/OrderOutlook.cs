namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;

/// The chance of a run in this half, so that all orders can be compared: in percent, without the order and with it.
public readonly record struct OrderOutlook(int Before, int After)
{
    /// <param name="coming">Who would come in with it.</param>
    public static OrderOutlook Of(Tactics order, PlayerBase? coming)
    {
        var given = Context.LogicCore.CurrentTacticDic.Values;
        return new(Chance([.. given]), Chance([.. given, order], coming));
    }

    static int Chance(Tactics[] orders, PlayerBase? coming = null)
    {
        var types = LuaHelper.Constant.Grid.probabilityType;
        var atBat = Context.LogicCore.CurrentInning().atBatInfo;
        var now = new RunOdds(Context.AtBat.AfterGameSituation);
        ProbabilityEffect? effect = null;
        foreach (var order in orders) effect = LuaHelper.GetInstantTacticEffect(order.Id, order.Tidal, atBat, effect);
        if (coming != null && orders[^1] is var change && !change.ToDefence()) atBat = LuaHelper.GetAtBatWith(change.Id, coming.memberId);

        var whole = Chances(types.Whole);
        double chance = orders.Any(order => order.MasterTactic?.groupId == Sequence.Sequence.TacticGroupIntentionalWalk) ? now.AfterWalk.Chance
            : orders.Any(order => order.SacrificeBuntSuccessGrid()) ? now.OfBunt(whole[^1])
            : now.Of(whole);
        if (now.HasFirst && Has(types.PickOffSuccess)) chance = now.OfPickOff(Chances(types.PickOffSuccess)[0], chance);
        else if (now.CanSteal && Context.AtBat.IsPlayerTurn && Has(types.StealSuccess)) chance = now.OfSteal(Chances(types.StealSuccess)[0], chance);
        return GridLegend.Percent((float)chance);

        bool Has(int grid) => orders.Any(order => order.Grid == grid);
        List<float> Chances(int type) => LuaHelper.CreateProbabilitiesForGrid(type, atBat, effect, null, null) ?? [];
    }
}
