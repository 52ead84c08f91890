/*
 * Fills one row for a chosen item with its icon, its title, the quantity gained and the owned
 * amount before and after.
 */
namespace Quorvin.Success.SkillSelection;

public sealed class ChosenExchangeItem : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, count = null!, owned = null!;

    public void Show(UserExchangeableItem item)
    {
        if (item.Master is not { } master) return;
        icon.SetGiftItem(master.giftableType, master.giftableId, 0);
        // Units per exchange times exchanges: 5 units and 3 exchanges show ×15.
        int gain = master.count * item.count;
        (title.Value, count.Value) = (master.Title, $"×{gain}");
        owned.Value = Localize.I.Format("StoryTrainingOwned", $"{master.CurrentAmount} → {master.CurrentAmount + gain}");
    }
}
