/*
 * Close goes through the controller rather than hiding only this panel, so that the other gadgets
 * leave the line-up view too.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.Ui;

public sealed class NeoOrderListDisplay : OrderListDisplay, NeoMatchUiGadget, IFrontPanel
{
    public void Close() => NeoMatchGadgetController.WildView(false);

    void NeoMatchUiGadget.OnWildView(bool on)
    {
        OnWildView(on);
        if (!on) NeoMatchGadgetController.Reload(ReloadType.All); // the picked player has left the match
    }
}
