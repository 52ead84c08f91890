/*
 * Lists the contents under the caller's title, one row for each, copied from the row in the
 * layout.
 */
namespace Quorvin.Dialog;

/// Shows the contents of an item that holds several others.
public sealed class CombineItemContentsDialog : DialogBase<CombineItemContentsDialog, CombineItemContentsDialog.Argument>
{
    public sealed record Argument(string dialogTitle, List<ShopItemContent> contents);

    readonly List<ItemDescription> rows = [];

    [Layout] readonly ItemDescription row = null!;
    [Layout] readonly ScrollView scrollView = null!;
    [Layout] readonly Text titleText = null!;
    [Layout] readonly Button okButton = null!;

    public override void Load() => okButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        titleText.Value = argument.dialogTitle;
        // Fill gets two functions: one copies a new row into the scroll view, the other writes a
        // content into a row.
        rows.Fill(argument.contents, () => row.Object.Copy<ItemDescription>(scrollView.Content!.Object), (line, content) => line.Set(content));
        // Resets the vertical position, so that earlier scrolling doesn't carry over.
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
    }
}
