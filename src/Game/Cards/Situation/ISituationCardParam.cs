namespace Quorvin.Card;

/// Which card a picture shows.
public interface ISituationCardParam
{
    int ImageID { get; set; }
    RarityEnum Rarity { get; set; }

    /// The uniform of a rival's school.
    Uniform? Uniform => null;
}
