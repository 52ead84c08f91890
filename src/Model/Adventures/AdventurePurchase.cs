namespace Quorvin.Model;

/// The player's new amount of a tool that she has bought.
public sealed class AdventurePurchase
{
    public Item? item;
}
