namespace Quorvin.Dialog;

/// What is in something that holds several things.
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
        while (rows.Count < argument.contents.Count) rows.Add(row.Object.Copy<ItemDescription>(scrollView.Content!.Object));
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].Object.Active = i < argument.contents.Count;
            if (i < argument.contents.Count) rows[i].Set(argument.contents[i]);
        }
        scrollView.NormalizedPosition = scrollView.NormalizedPosition with { Y = 1 };
    }
}
