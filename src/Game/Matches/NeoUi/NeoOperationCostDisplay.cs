namespace Quorvin.Match.Game.NeoUi;

/// What is left for orders.
public sealed class NeoOperationCostDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly Gauge gage = null!;
    [Layout] readonly Text remainCostText = null!;

    public bool Tutorial { get; set; }

    public void Reload()
    {
        int cost = Context.GameData!.LogicCore.RemainCost, most = LuaHelper.GetRawOperationCost();
        gage.Value = most > 0 ? (float)cost / most : 0;
        remainCostText.Value = $"{cost}/{most}";
    }
}
