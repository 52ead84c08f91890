namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    public void OnStop()
    {
        Object.Active = !Sequence.Sequence.IsTutorial || RemainCost != 0;
        Reload(); // an order that waits for the pitch is paid
    }

    public void OnPlay() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = !on;
}
