namespace Quorvin.GUI;

/// The way to the keepsake corner, which begins on many screens.
public static partial class DialogUtil
{
    public static void ShowPurchaseStarDialog() => ShowPurchaseStarDialogAsObservable(null, null, null);

    /// <param name="callBack">Runs when the player has left it and her items are up to date.</param>
    public static void ShowPurchaseStarDialogAsObservable(PurchaseStarDialog.Argument.GiftableFilter? contentForFilter, int? initialCategoryId,
        Action? callBack)
    {
        NetworkManager.I.Connect(new(new UserTask())
        {
            CheckAssetUpdate = true,
            OnSuccess = () => PurchaseStarDialog.Open(new() { ContentForFilter = contentForFilter, InitialCategoryId = initialCategoryId, OnClose = Refresh }),
        });

        // What was taken waits no longer, and home and store show that.
        void Refresh() => NetworkManager.I.Connect(new(new ItemsTask(), new MypageTask()) { OnSuccess = callBack });
    }
}
