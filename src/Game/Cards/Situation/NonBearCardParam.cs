namespace Quorvin.Card;

/// A card that is surely a player.
public sealed class NonBearCardParam : ISituationCardParam
{
    public int ImageID { get; set; }
    public int BackgroundImageID { get; set; }
    public RarityEnum Rarity { get; set; }
}
