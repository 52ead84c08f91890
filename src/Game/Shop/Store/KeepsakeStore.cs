/*
 * Plays the store within the game: InitiatePurchase writes and signs a receipt, saves the purchase
 * and reports it to the listener in the same call. Initialize has to come first, since it sets the
 * listener and loads what was left unconfirmed. The pending list is what the file of the current
 * user should hold, and a purchase stays in it until ConfirmPendingPurchase.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Quorvin.Iap.Android;

namespace Quorvin.Iap;

/// The store of the keepsake corner. Everything is free, and there are no questions. Unconfirmed purchases are saved in a file.
public sealed class KeepsakeStore : IStoreService
{
    const string Currency = "JPY";

    List<StoreProduct> pending = [];
    IStoreListener? listener;

    static string FilePath => DataFolder.Of($"keepsakes-{Player.User.User?.id}.json");

    public void Initialize(IReadOnlyList<string> productIds, IStoreListener listener)
    {
        this.listener = listener;
        pending = Load();
        listener.OnInitialized([.. productIds.Select(id => new StoreProduct(id, Currency, 0))]);
        // Loops over a copy, because the listener may confirm a purchase, which changes the list.
        foreach (var product in pending.ToArray()) listener.ProcessPurchase(product);
    }

    public void InitiatePurchase(string productId)
    {
        // A product can be pending only once; it can be bought again after its confirmation.
        if (pending.Find(product => product.Id == productId) is { } known)
        {
            listener?.OnPurchaseFailed(known, PurchaseFailureReason.DuplicateTransaction);
            return;
        }
        var receipt = new StoreReceipt
        {
            orderId = $"{Guid.NewGuid():N}",
            packageName = DeviceInfo.Instance.PackageName(),
            productId = productId,
            purchaseTime = $"{TimeManager.ClientTimeStamp}",
        };
        var product = new StoreProduct(productId, Currency, 0) { TransactionId = receipt.orderId, Receipt = Sign(GameJson.Write(receipt)) };
        pending.Add(product);
        // Saved before the listener hears of it, so an interruption during delivery doesn't lose
        // the purchase.
        Save();
        listener?.ProcessPurchase(product);
    }

    public void ConfirmPendingPurchase(StoreProduct product)
    {
        pending.RemoveAll(other => other.TransactionId == product.TransactionId);
        Save();
    }

    static string Sign(string receipt)
    {
        using var key = ECDsa.Create();
        key.ImportPkcs8PrivateKey(Convert.FromBase64String(BuildSettings.Get("StoreKey")), out _);
        // The signature covers the exact text of the receipt, so the same string goes into the
        // payload; writing it anew could break the match.
        string signature = Convert.ToBase64String(key.SignData(Encoding.UTF8.GetBytes(receipt), HashAlgorithmName.SHA256));
        return GameJson.Write(new Dictionary<string, string>
        {
            ["Payload"] = GameJson.Write(new StoreReceipt.Payload { json = receipt, signature = signature }),
        });
    }

    static List<StoreProduct> Load()
    {
        try
        {
            var left = File.Exists(FilePath) ? JsonSerializer.Deserialize<List<StoreProduct>>(File.ReadAllText(FilePath)) ?? [] : [];
            foreach (var product in left) _ = new IapTransactionAndroid(product, null);     // with a damaged receipt the corner couldn't open
            return left;
        }
        catch (Exception e)
        {
            // One unreadable entry discards the whole list, but the store still opens.
            Log.Error($"The keepsakes that were left behind can't be read: {e.Message}");
            return [];
        }
    }

    void Save()
    {
        // A failed write is only logged, and the purchase goes on from memory.
        try
        {
            if (pending.Count == 0) File.Delete(FilePath);
            else WholeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(pending));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"Keepsakes can't be written down: {e.Message}"); }
    }
}
