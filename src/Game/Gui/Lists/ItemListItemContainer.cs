/*
 * Holds both forms of a row and shows one at a time. Each Set first calls Init, which switches the
 * forms and adjusts the height, and then fills the visible one.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.GUI;

/// A row for an item, in one form for those that last and a taller one for those that expire.
public sealed class ItemListItemContainer : Component
{
    [Layout] readonly ItemListItem normalSource = null!;
    [Layout] readonly ItemListItemExpiration expirationSource = null!;

    public Rect NormalRect => normalSource.Rect;
    public Rect ExpirationRect => expirationSource.Rect;

    /// <summary>
    /// Currencies always use the normal form.
    /// </summary>
    public void Set(Model.Master.PointResource item, int amount)
    {
        Init(ItemListItemCategory.NormalSource);
        normalSource.Set(item, amount);
    }

    public void Set(Item item, ItemListItemCategory category)
    {
        Init(category);
        if (category == ItemListItemCategory.NormalSource)
        {
            normalSource.Set(item);
            return;
        }
        expirationSource.Set(item);
        // Only the taller form has a place for the date.
        expirationSource.SetExpirationDate(item.ExpireAt);
    }

    void Init(ItemListItemCategory category)
    {
        bool normal = category == ItemListItemCategory.NormalSource;
        (normalSource.Object.Active, expirationSource.Object.Active) = (normal, !normal);
        // The surrounding list reserves the height of the visible form, so it has to change with
        // each switch.
        Object.GetOrAdd<LayoutElement>().PreferredHeight = (normal ? NormalRect : ExpirationRect).Height;
    }
}
