using R3;

namespace Quorvin.Dialog;

/// The questions around downloaded data.
public static class AssetBundleDialogHelper
{
    const long Megabyte = 1 << 20;

    /// What is still to be downloaded, never less than 1.
    public static long BulkMegabytes => Math.Max(1, AssetBundleManager.GetBulkDownloadFileSize() / Megabyte);

    public static void ShowTutorialDownloadWarningDialog(Action onAccept, Action onCancel) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TitleSceneTutorialDownloadAcceptHeader"),
        description = Localize.I.Format("TitleSceneTutorialDownloadAcceptBody", BulkMegabytes),
        preventMaskButtonEnable = true,
        okButton = OkCancelDialog.ButtonParameter.Ok() with { color = OkCancelDialog.ButtonColor.Yellow, se = "se_001" },
    }).Subscribe(yes => (yes ? onAccept : onCancel)());

    public static void ShowCacheClearConfirmDialog(Action onAccept) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TitleCacheClearConfirmTitle"),
        description = Localize.I.Get("TitleCacheClearConfirmBody"),
        okButton = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("DialogRun")) with { color = OkCancelDialog.ButtonColor.Yellow },
    }).Where(yes => yes).Subscribe(_ => onAccept());

    public static void ShowCacheClearCompleteDialog() =>
        DialogUtil.showOkDialog(Localize.I.Get("TitleCacheClearCompleteHeader"), Localize.I.Get("TitleCacheClearCompleteBody"));
}
