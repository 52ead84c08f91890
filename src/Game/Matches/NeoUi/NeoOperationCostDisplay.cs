namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    /// What she had when she saw it last, and after her order.
    int? seen;

    public void OnStop()
    {
        Object.Active = true;
        Reload(); // an order that waits for the pitch is paid
        if (seen is { } before && before < RemainCost) CountFrom(before);
    }

    public void OnPlay()
    {
        if (Object.Active) See();
        Object.Active = false;
    }

    public void See() => seen = RemainCost;

    /// A duel shows it, too.
    public void OnDramaMode(bool on) => See();

    public void OnWildView(bool on) => Object.Active = !on;
}
