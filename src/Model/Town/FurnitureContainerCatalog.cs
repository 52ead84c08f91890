/*
 * Looks up club room objects by number and checks the player's items on each call, so a newly
 * gained item counts at once.
 */
using Quorvin.Model;

namespace Quorvin.TownMap.Data;

/// Objects in the club room, and the items that unlock them.
public sealed class FurnitureContainerCatalog : DataLibrary<FurnitureContainerCatalog>, IDataLibrary
{
    public sealed class FurnitureContainerCatalogData
    {
        public int identification;
        public string defaultItemType = "";
        public int defaultItemId; // also determines its pictures
        public bool notRequired;

        /// <summary>
        /// An object that isn't required to be unlocked skips the item check, so its item type and
        /// id don't matter here.
        /// </summary>
        public bool Owned => notRequired || Player.Item.HasOneOrMore(Item.GetItemType(defaultItemType), defaultItemId);
    }

    public static string Path => "Map/Data/FurnitureContainerCatalog";

    public List<FurnitureContainerCatalogData> catalogDataList = [];

    /// <summary>
    /// Null if the library isn't loaded, the number is unknown or the player lacks the item.
    /// </summary>
    public static FurnitureContainerCatalogData? GetByIdentification(int identification) =>
        I?.catalogDataList.Find(data => data.identification == identification && data.Owned);
}
