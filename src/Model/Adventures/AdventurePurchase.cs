namespace Quorvin.Model;

/// What the player has of a tool after buying it.
public sealed class AdventurePurchase
{
    public Item? item;
}
