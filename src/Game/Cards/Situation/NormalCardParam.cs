namespace Quorvin.Card;

/// A card that may be a material, too.
public sealed class NormalCardParam : ISituationCardParam
{
    public NormalCardParam() { }

    public NormalCardParam(Model.Master.Character card) => (ImageID, Rarity) = (card.imageId, card.Rarity);

    public int ImageID { get; set; }
    public RarityEnum Rarity { get; set; }
    public Uniform? Uniform { get; init; }
}
