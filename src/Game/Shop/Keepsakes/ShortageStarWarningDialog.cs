/*
 * Tells the player how many gems are required and how many she has. Cancel only closes it, while
 * OK leads on to the keepsake corner, without a filter or an initial category.
 */
namespace Quorvin.Scene;

/// There are too few gems. The keepsake corner may have some.
public sealed class ShortageStarWarningDialog : DialogBase<ShortageStarWarningDialog, ShortageStarWarningDialog.ShortageStarWarningData>
{
    public sealed record ShortageStarWarningData(int required, int possession);

    [Layout] readonly Text requiredText = null!, possessionText = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        okButton.OnOneClick(() =>
        {
            // Closed first, so that the warning isn't waiting when she leaves the corner.
            Close();
            DialogUtil.ShowPurchaseStarDialog();
        });
    }

    public override void Show(ShortageStarWarningData data) =>
        (requiredText.Value, possessionText.Value) = (Localize.I.Format("ShopShortageStarBody", data.required), $"{data.possession}");
}
