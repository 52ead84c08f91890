using Quorvin.GUI;

namespace Quorvin.Success.SkillSelection;

public sealed class ChosenExchangeItem : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text title = null!, count = null!;

    public void Show(UserExchangeableItem item)
    {
        if (item.Master is not { } master) return;
        icon.SetGiftItem(master.giftableType, master.giftableId, 0);
        (title.Value, count.Value) = (master.Title, $"×{master.count * item.count}");
    }
}
