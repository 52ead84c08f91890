/*
 * Shows point resources and items in one scroll list, filtered by tab. ItemsRequest stores the
 * ordered, unexpired items, SwitchTab derives the two lists for a tab from them, and Fill writes a
 * single row when the pool asks for it. Row indexes run through the resources first and then
 * through the items.
 */
namespace Quorvin.Scene;

/// The player's items in tabs. Stones and memos come before the others.
public sealed class ItemListViewFiltered : Component
{
    /// <summary>
    /// The order must match the tabs of the controller, because OnCreated casts a tab's index to
    /// this type.
    /// </summary>
    public enum TabMode { All, GachaTicket, Awakening, Others }

    static readonly PointResourceType[] Points =
    [
        PointResourceType.SoulStoneSmall, PointResourceType.SoulStoneMedium, PointResourceType.SoulStoneLarge, PointResourceType.PieceOfWisdom,
    ];

    List<Item> itemList = [], shown = [];
    List<Model.Master.PointResource> resources = [];

    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly TabController tabController = null!;
    [Layout] readonly SceneObject notReceivableText = null!;

    protected override void OnCreated()
    {
        scrollListPool.OnShow += Fill;
        for (int i = 0; i < tabController.TabCount; i++)
        {
            // A copy for each pass: the handlers would otherwise share the loop variable and see
            // its final value.
            var tab = (TabMode)i;
            tabController.SetTabClickAction(i, () => SwitchTab(tab));
        }
    }

    public void ItemsRequest(TabMode tab)
    {
        itemList = BaseOrder(Player.Item.NonExpiredItems);
        tabController.SetTab((int)tab);
    }

    /// Items with the earliest end date come first.
    public static List<Item> BaseOrder(IEnumerable<Item> items) => [.. items.Where(item => item.ItemType != ItemType.RankingTicket && item.Amount > 0)
        .OrderBy(item => item.ItemId).ThenBy(item => item.ExpireAt == 0 ? long.MaxValue : item.ExpireAt)];

    public static bool IsShown(Item item, TabMode tab)
    {
        var its = item.ItemType switch
        {
            ItemType.GachaTicket or ItemType.SkipTicket => TabMode.GachaTicket,
            ItemType.AwakeningMaterial => TabMode.Awakening,
            _ => TabMode.Others,
        };
        return tab == TabMode.All || tab == its;
    }

    void SwitchTab(TabMode tab)
    {
        // Resources appear only in two of the tabs, and only those the player owns and the master
        // data knows.
        resources = tab is TabMode.All or TabMode.Others
            ? [.. Points.Where(type => PointResource.CurrentAmount(type) > 0).Select(Master.PointResource.GetByType).OfType<Model.Master.PointResource>()]
            : [];
        shown = ItemSorter.SortItemSceneItemList(itemList.Where(item => IsShown(item, tab)));
        // Set after both lists, since Fill reads them by index.
        scrollListPool.SetItemCount(resources.Count + shown.Count);
        notReceivableText.Active = scrollListPool.ItemCount == 0;
    }

    void Fill(int index, SceneObject row)
    {
        var item = row.Get<ItemListItem>()!;
        // With two resources and five items there are seven rows; index 3 is then shown[1].
        if (index < resources.Count)
        {
            item.Set(resources[index], PointResource.CurrentAmount(resources[index].EnumType));
            item.LeadTo(ItemUses.PlaceOf(resources[index].EnumType));
        }
        else
        {
            item.Set(shown[index - resources.Count]);
            item.LeadTo(ItemUses.PlaceOf(shown[index - resources.Count]));
        }
    }
}
