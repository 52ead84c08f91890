/*
 * Switches on the one image whose index equals the card's rarity value, and keeps the awakening
 * mark hidden.
 */
namespace Quorvin.GUI;

/// Shows the mark of a card's rarity.
public sealed class RarityIcon : Component
{
    /// <summary>
    /// Must stand in the order of the rarity enum's values.
    /// </summary>
    [Layout] readonly Image[] rarities = [];
    [Layout] readonly Image? awakening;

    public void Set(ICharacter character)
    {
        for (int i = 0; i < rarities.Length; i++) rarities[i].Object.Active = i == (int)character.Rarity;
        awakening?.Object.Active = false;
    }
}
