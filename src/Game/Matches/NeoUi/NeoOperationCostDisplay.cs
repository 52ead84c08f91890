namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOperationCostDisplay : OperationCostDisplay, NeoMatchUiGadget
{
    public bool Tutorial { get; set; }

    public void OnStop() => Object.Active = !Tutorial || RemainCost != 0;
    public void OnPlay() => Object.Active = false;
    public void OnWildView(bool on) => Object.Active = !on;
}
