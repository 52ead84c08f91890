/*
 * Shows the gem counts with an empty list at first, then requests the payment orders and fills the
 * list when they arrive. Both passes go through Set, which reads the counts from the player's data
 * each time.
 */
using Quorvin.Iap;

namespace Quorvin.Scene;

/// The player's gems, and the keepsakes that she has received.
public sealed class PurchaseHistoryDialog : DialogBase<PurchaseHistoryDialog>
{
    readonly List<PurchaseHistoryItem> rows = [];

    [Layout] readonly Text totalText = null!, freeText = null!, paidText = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly PurchaseHistoryItem row = null!;
    [Layout] readonly SceneObject emptyList = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(Close);

    public override void Show()
    {
        // Gives the dialog a defined state while the request is running; the mark for an empty
        // list is visible until orders arrive.
        Set([]);
        NetworkManager.I.Connect(new(new PaymentOrdersAndroidTask()) { OnSuccess = () => Set(Player.PaymentOrder.Data?.paymentOrders ?? []) });
    }

    void Set(List<PaymentOrder> orders)
    {
        // Without user data, both counts are shown as 0.
        var (free, keepsakes) = (Player.User.User?.freeStar ?? 0, Player.User.User?.purchasedStar ?? 0);
        freeText.Value = Localize.I.Format("PurchaseHistoryFree", free);
        paidText.Value = Localize.I.Format("PurchaseHistoryPaid", keepsakes);
        totalText.Value = Localize.I.Format("PurchaseHistoryTotal", free + keepsakes);
        emptyList.Active = orders.Count == 0;
        // The newest order comes first, whatever order the server sent.
        var sorted = orders.OrderByDescending(order => order.purchasedAt).ToArray();
        rows.Fill(sorted, () => row.Object.Copy<PurchaseHistoryItem>(scrollView.Content!.Object), (line, purchase) => line.Set(purchase));
    }
}
