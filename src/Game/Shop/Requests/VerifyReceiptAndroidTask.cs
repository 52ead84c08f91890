using Quorvin.Iap;
using Quorvin.Model;

namespace Quorvin.Network;

/// Hands in what the store has given. The caller fills the body.
public class VerifyReceiptAndroidTask() : ApiTask<IapVerifyReceiptResponse>(Post, "/shop/googleplay/products")
{
    protected override void UpdateModel()
    {
        if (Answer != null) Player.User.Set(new() { user = Answer.user });
    }
}
