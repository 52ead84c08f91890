namespace Quorvin.Card;

/// The parameters of a card, which may also be a material.
public sealed class NormalCardParam : ISituationCardParam
{
    public NormalCardParam() { }

    public NormalCardParam(Model.Master.Character card) => (ImageID, Rarity, GroupID, IsDedicatedCrystalBearMax) =
        (card.imageId, card.Rarity, card.groupId, card.IsDedicatedCrystalBearMax());

    public int ImageID { get; set; }
    public RarityEnum Rarity { get; set; }
    public Uniform? Uniform { get; init; }
    public int GroupID { get; set; }

    /// A material that belongs to the cards of its group.
    public bool IsDedicatedCrystalBearMax { get; set; }
}
