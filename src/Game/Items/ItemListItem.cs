using Quorvin.Model;

namespace Quorvin.Scene;

/// What the player has of one thing.
public class ItemListItem : Component
{
    [Layout] readonly Text count = null!;

    public void Set(Item item) => SetAmount(item.Amount);
    public void Set(Model.Master.PointResource item, int amount) => SetAmount(amount);
    public void SetAmount(int amount) => count.Value = $"{amount:N0}";
}
