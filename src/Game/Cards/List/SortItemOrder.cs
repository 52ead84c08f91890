/*
 * Puts two sort items in front and the rest after them by enum value, so a new item appears
 * without a change here.
 */
namespace Quorvin.Scene.CharacterList;

public static class SortItemOrder
{
    /// In the order of the dialog.
    public static readonly IReadOnlyList<SortItem> Order =
    [
        SortItem.SortItemNone, SortItem.RankingCharacterBonus,
        .. Enum.GetValues<SortItem>().Where(item => item is not (SortItem.SortItemNone or SortItem.RankingCharacterBonus)),
    ];
}
