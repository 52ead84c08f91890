/*
 * Lists the bought products by copying one item for each entry of the shop's history, or shows a
 * notice.
 */
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Dialog;

/// The cards that were bought in this run.
public sealed class SuccessCardShopHistoryDialog : DialogBase<SuccessCardShopHistoryDialog>
{
    [Layout] readonly Button closeButton = null!;
    [Layout] readonly SuccessCardShopHistoryItem historyItem = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject emptyNotice = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show()
    {
        foreach (var product in SuccessCardManager.I.ShopLineup?.History ?? [])
            historyItem.Object.Copy<SuccessCardShopHistoryItem>(list.Content!.Object).Init(product);
        // Counted after the loop, so a missing lineup and an empty history both lead to the
        // notice.
        emptyNotice.Active = list.Content!.Object.Children.Count == 0;
    }
}
