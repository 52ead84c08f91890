namespace Quorvin.GUI;

/// Opens the keepsake corner, which is reached from many screens.
public static partial class DialogUtil
{
    public static void ShowPurchaseStarDialog() => ShowPurchaseStarDialogAsObservable(null, null, null);

    /// <param name="callBack">Runs when the player has closed it and her items are up to date.</param>
    public static void ShowPurchaseStarDialogAsObservable(PurchaseStarDialog.Argument.GiftableFilter? contentForFilter, int? initialCategoryId,
        Action? callBack)
    {
        NetworkManager.I.Connect(new(new UserTask())
        {
            CheckAssetUpdate = true,
            OnSuccess = () => PurchaseStarDialog.Open(new() { ContentForFilter = contentForFilter, InitialCategoryId = initialCategoryId, OnClose = Refresh }),
        });

        // Home screen and store must no longer mark the keepsakes that were taken.
        void Refresh() => NetworkManager.I.Connect(new(new ItemsTask(), new MypageTask()) { OnSuccess = callBack });
    }
}
