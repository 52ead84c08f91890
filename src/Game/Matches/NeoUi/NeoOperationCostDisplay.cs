namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    /// The panel with both pitchers covers it, so news has to wait.
    bool isCovered;

    public void OnStop()
    {
        (Object.Active, isCovered) = (true, MatchStopSetting.IsAboutRelief);
        if (isCovered) Reload();
        else ShowNews();     // includes orders that wait for the pitch, because they are already paid for
    }

    public void OnPlay()
    {
        if (Object.Active && !isCovered) See();
        Object.Active = false;
    }

    public void OnWildView(bool on) => Object.Active = !on;
}
