/*
 * Posts a transaction's signed receipt with its currency, price and quantity, then replaces the
 * player's user with the one in the answer. ShopManager reads the star count from that user;
 * without an answer it stays as it was.
 */
using Quorvin.Iap;
using Quorvin.Model;

namespace Quorvin.Network;

/// Hands in what the store has given.
public class VerifyReceiptAndroidTask(IapTransactionBase transaction) : ApiTask<IapVerifyReceiptResponse>(Post, "/shop/googleplay/products")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("receipt", transaction.receipt);
        AddRequestBody("signature", transaction.signature);
        AddRequestBody("currency", transaction.currency);
        AddRequestBody("price", transaction.price);
        AddRequestBody("quantity", transaction.quantity);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.User.Set(new() { user = Answer.user });
    }
}
