namespace Quorvin.GUI;

/// Shows the mark of a card's rarity.
public sealed class RarityIcon : Component
{
    [Layout] readonly Image[] raritys = [];
    [Layout] readonly Image? awakening;

    public void Set(ICharacter character)
    {
        for (int i = 0; i < raritys.Length; i++) raritys[i].Object.Active = i == (int)character.Rarity;
        awakening?.Object.Active = false;
    }
}
