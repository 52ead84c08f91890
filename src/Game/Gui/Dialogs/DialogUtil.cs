using R3;

namespace Quorvin.GUI;

public static class DialogUtil
{
    /// A notice with one button. The action runs when it is answered, also by the back key.
    public static void showOkDialog(string? title, string? body, Action? cancelAction = null, string? okButtonText = null,
        bool isBackKeyEnable = true, bool asSystemDialog = false) => OkCancelDialog.OpenAsObservable(new()
    {
        title = title,
        description = body,
        backKeyEnable = isBackKeyEnable,
        okButton = okButtonText == null ? OkCancelDialog.ButtonParameter.Ok() : new() { text = okButtonText },
        cancelButton = null,
    }, asSystemDialog).Subscribe(_ => cancelAction?.Invoke());

    public static void ShowPurchaseStarDialog() => ShowPurchaseStarDialogAsObservable(null, null, null);

    /// Leads to the keepsake corner, by way of the birthday when nobody knows it yet.
    /// <param name="callBack">Runs when the player has left it and his items are up to date.</param>
    public static void ShowPurchaseStarDialogAsObservable(PurchaseStarDialog.Argument.GiftableFilter? contentForFilter, int? initialCategoryId, Action? callBack)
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
