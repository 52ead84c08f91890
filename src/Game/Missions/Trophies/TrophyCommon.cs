/*
 * Shares the sorting choices, page size, preference keys and picture lookup of the trophy screens.
 */
namespace Quorvin.Scene;

public static class TrophyCommon
{
    public enum SortingType { AwardedDate, Rarity }
    /// <summary>
    /// TrophyScene stores both enums as numbers, so their order must stay.
    /// </summary>
    public enum SortingOrder { Ascending, Descending }

    public const int MaxInThePage = 8;
    public const string PrefKeyCurrentPage = "TROPHY_CURRENT_PAGE", PrefKeySortingType = "TROPHY_SORTING_TYPE", PrefKeySortingOrder = "TROPHY_SORTING_ORDER";

    /// <summary>
    /// Id 42 gives trophy_0000042.
    /// </summary>
    public static Picture? GetTrophySprite(int imageId) => IconAtlasManager.I.GetItemIcon($"trophy_{imageId:D7}");
}
