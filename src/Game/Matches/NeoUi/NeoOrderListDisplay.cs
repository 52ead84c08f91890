namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOrderListDisplay : OrderListDisplay, NeoMatchUiGadget
{
    public bool Tutorial { get; set; }

    void NeoMatchUiGadget.OnWildView(bool on)
    {
        OnWildView(on);
        if (!on) NeoMatchGadgetController.Reload(ReloadType.All); // whoever was picked has gone
    }
}
