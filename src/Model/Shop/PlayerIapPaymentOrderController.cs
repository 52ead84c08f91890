/*
 * Treats the player's purchases as valid once their list exists, even an empty one.
 */
using Quorvin.Iap;

namespace Quorvin.Model;

public class PlayerIapPaymentOrderController : PlayerModelController<IapPaymentOrder>
{
    public override bool IsValid() => Data?.paymentOrders != null;
}
