using Quorvin.Iap;

namespace Quorvin.Network;

/// The keepsakes that the player has had.
public class PaymentOrdersAndroidTask() : ApiTask<IapPaymentOrder>(Get, "/iap_rails/googleplay_payment_orders")
{
    protected override void UpdateModel() => Player.PaymentOrder.Set(Answer);
}
