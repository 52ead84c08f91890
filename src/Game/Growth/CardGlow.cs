namespace Quorvin.GUI;

/// Light around a card, in the color of its rarity.
public sealed class CardGlow : Component
{
    [Layout] readonly Shape light = null!;
    [Layout] readonly int reach = 64;

    public RarityEnum Rarity { set => light.Shadow = Shadow.Parse($"0:{reach}:rarity.{value}.light"); }
}
