namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    public void OnStop()
    {
        Object.Active = true;
        ShowNews();     // with an order that waits for the pitch, which is paid
    }

    public void OnPlay()
    {
        if (Object.Active) See();
        Object.Active = false;
    }

    public void OnWildView(bool on) => Object.Active = !on;
}
