using R3;

namespace Quorvin.GUI;

/// The way to the keepsake corner, which begins on many screens.
public static partial class DialogUtil
{
    public static void ShowPurchaseStarDialog() => ShowPurchaseStarDialogAsObservable(null, null, null);

    /// Leads to the keepsake corner, by way of the birthday when nobody knows it yet.
    /// <param name="callBack">Runs when the player has left it and his items are up to date.</param>
    public static void ShowPurchaseStarDialogAsObservable(PurchaseStarDialog.Argument.GiftableFilter? contentForFilter, int? initialCategoryId,
        Action? callBack)
    {
        if (PurchaseAgeLimitManager.IsAlreadyBirthdaySet)
        {
            Purchase();
            return;
        }
        BirthdayInputDialog.OpenAsObservable().Subscribe(birth =>
        {
            if (birth is not { } date) return;
            PrefUtil.SetInt(PurchaseAgeLimitManager.AgeOnLastShownPrefKey, PurchaseAgeLimitManager.CalculateAge(date.Year, date.Month));
            PrefUtil.Save();
            Purchase();
        });

        void Purchase() => NetworkManager.I.Connect(new(new UserTask())
        {
            CheckAssetUpdate = true,
            OnSuccess = () => PurchaseStarDialog.Open(new() { ContentForFilter = contentForFilter, InitialCategoryId = initialCategoryId, OnClose = Refresh }),
        });

        // What was taken waits no longer, and home and store show that.
        void Refresh() => NetworkManager.I.Connect(new(new ItemsTask(), new MypageTask()) { OnSuccess = callBack });
    }
}
