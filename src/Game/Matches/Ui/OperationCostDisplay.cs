namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The energy that is left for orders, and what one of them would do to it.
public class OperationCostDisplay : Component
{
    [Layout] readonly Gauge gage = null!, gageBlock = null!;
    [Layout] readonly Gauge? gageIncrease, gageDecrease;
    [Layout] readonly Text remainCostText = null!;

    /// Lit while more would be lost.
    [Layout] readonly SceneObject? full;

    protected static int RemainCost => Context.LogicCore.RemainCost;
    static int Most => LuaHelper.Constant.Strategy.cost.max;
    static int Capacity => LuaHelper.GetRawOperationCost();

    public void Reload()
    {
        int cost = RemainCost;
        gage.FillTo(ShareOf(cost));
        remainCostText.Value = $"{cost}/{Capacity}";
        SetBlockingCost();
        gageIncrease?.Object.Active = false;
        gageDecrease?.Object.Active = false;
        full?.Active = cost >= Capacity;
    }

    /// Without an order as it is.
    public void ShowDeference(Tactics? tactics)
    {
        int cost = RemainCost, price = tactics?.Cost ?? 0;
        gageIncrease?.Object.Active = price < 0;
        gageDecrease?.Object.Active = price > 0;
        (price < 0 ? gageIncrease : gageDecrease)?.Value = ShareOf(cost);
        gage.Object.KillTweens();
        gage.Value = ShareOf(cost - price);
        SetBlockingCost();
    }

    // What this team can never have.
    void SetBlockingCost()
    {
        gageBlock.Object.Active = Capacity < Most;
        gageBlock.Value = ShareOf(Most - Capacity);
    }

    static float ShareOf(int cost) => Math.Clamp((float)cost / Most, 0, 1);
}
