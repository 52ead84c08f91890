/*
 * Carries a card and an item, and merges whichever is present into the player's data.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public sealed class HallOfFameResponse
{
    public Character? character;
    public Item? item;

    public void Apply()
    {
        if (character != null) Player.Character.Update([character]);
        if (item != null) Player.Item.AddOrUpdateItem(item);
    }
}
