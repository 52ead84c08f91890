namespace Quorvin.GUI;

/// The state of one card in a list, independent of the cell that shows it.
public sealed class CharacterListElement
{
    /// Null for the element that removes a girl from the bench.
    public Character? Chara { get; set; }

    /// The number of duplicates stacked under this card.
    public int Doubles { get; set; }

    /// The lock as changed by the player, before it is saved.
    public bool ModifiedLock { get; set; }

    /// One of several selected cards, with its number.
    public bool IsDeleteTarget { get; set; }
    public int DeleteFlagNumber { get; set; }

    /// The only selected card.
    public bool IsFrameTarget { get; set; }

    /// The card can't be selected.
    public bool HasMaskType { get; set; }
    public bool IsBenchSetOffFlag { get; set; }
}
