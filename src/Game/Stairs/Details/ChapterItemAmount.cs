namespace Quorvin.Scene.Stair;

/// The player's amount of an item that a chapter needs.
public sealed class ChapterItemAmount : Component
{
    const int ItemAmountMax = 9_999_999;

    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text amount = null!;

    /// Hidden when the chapter names no item.
    public void Set(int id, string category)
    {
        Object.Active = id != 0 && category != "";
        if (!Object.Active) return;
        icon.SetGiftItem(category, id, 0);
        amount.Value = $"{Math.Min(GiftableTypeHelper.GetAmount(category, id), ItemAmountMax):N0}";
    }
}
