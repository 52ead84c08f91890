/*
 * Opens the dialogs around clearing the cache: the question only runs the caller's action, so
 * showing the completion message is a separate call.
 */
using R3;

namespace Quorvin.Dialog;

/// The questions around downloaded data.
public static class AssetBundleDialogHelper
{
    /// <summary>
    /// Only a yes passes the filter; after a no, onAccept isn't called and the caller hears
    /// nothing.
    /// </summary>
    public static void ShowCacheClearConfirmDialog(Action onAccept) => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TitleCacheClearConfirmTitle"),
        description = Localize.I.Get("TitleCacheClearConfirmBody"),
        okButton = OkCancelDialog.ButtonParameter.Ok(Localize.I.Get("DialogRun")) with { color = OkCancelDialog.ButtonColor.Yellow },
    }).Where(yes => yes).Subscribe(_ => onAccept());

    public static void ShowCacheClearCompleteDialog() =>
        DialogUtil.showOkDialog(Localize.I.Get("TitleCacheClearCompleteHeader"), Localize.I.Get("TitleCacheClearCompleteBody"));
}
