/*
 * Lays the sections out as banners in rows of a pooled scroll list. Refresh sorts them by falling
 * priority and sets the number of rows; the pool's OnShow event then has Fill look up a row's
 * sections by index.
 */
namespace Quorvin.Scene;

/// The parts of the exchange as banners, several in a row.
public sealed class ShopCategoriesList : Component
{
    List<ShopCategory> categories = [];

    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly ListItemContainer container = null!;
    [Layout] readonly SceneObject emptyText = null!;

    protected override void OnCreated() => scrollListPool.OnShow += Fill;

    public void Refresh(List<ShopCategory> shown)
    {
        categories = [.. shown.OrderByDescending(category => category.priority)];
        emptyText.Active = categories.Count == 0;
        // Rounds up so that a partly filled last row counts: 7 banners at 3 a row give (7 + 2) / 3
        // = 3 rows.
        scrollListPool.SetItemCount((categories.Count + container.MaxItemCount - 1) / container.MaxItemCount);
    }

    void Fill(int row, SceneObject shown)
    {
        var banners = shown.Get<ListItemContainer>()!.Contents;
        for (int i = 0; i < banners.Count; i++)
        {
            int index = row * banners.Count + i;
            // With 3 a row, row 2 starts at index 6. Places past the end are hidden, as a reused
            // row may have filled them before.
            banners[i].Active = index < categories.Count;
            if (index < categories.Count) banners[i].Get<ShopCategoryItem>()!.SetData(categories[index]);
        }
    }
}
