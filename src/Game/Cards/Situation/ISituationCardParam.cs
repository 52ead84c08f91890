namespace Quorvin.Card;

/// Which card a picture shows.
public interface ISituationCardParam
{
    int ImageID { get; set; }
    RarityEnum Rarity { get; set; }

    /// In which a rival plays.
    Uniform? Uniform => null;
}
