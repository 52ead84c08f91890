/*
 * Holds one purchase; IapPaymentOrder keeps the list of them.
 */
namespace Quorvin.Iap;

public class PaymentOrder
{
    public string productId = "";
    public int purchasedAt; // Unix seconds
    public string currency = "";
    public double price;
    public int quantity;
}
