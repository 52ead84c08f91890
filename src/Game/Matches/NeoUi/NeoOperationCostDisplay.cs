namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    /// Two pitchers lie over it, and what has come is told the next time.
    bool isCovered;

    public void OnStop()
    {
        (Object.Active, isCovered) = (true, MatchStopSetting.IsAboutRelief);
        if (isCovered) Reload();
        else ShowNews();     // with an order that waits for the pitch, which is paid
    }

    public void OnPlay()
    {
        if (Object.Active && !isCovered) See();
        Object.Active = false;
    }

    public void OnWildView(bool on) => Object.Active = !on;
}
