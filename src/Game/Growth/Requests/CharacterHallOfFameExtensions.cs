/*
 * Merges the card and the item of a hall of fame answer into the player's data, skipping whichever
 * is null.
 */
using Quorvin.Model;

namespace Quorvin.Network;

static class CharacterHallOfFameExtensions
{
    public static void Apply(this CharacterHallOfFame answer)
    {
        if (answer.character != null) Player.Character.Update([answer.character]);
        if (answer.item != null) Player.Item.AddOrUpdateItem(answer.item);
    }
}
