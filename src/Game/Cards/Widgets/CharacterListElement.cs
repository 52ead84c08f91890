namespace Quorvin.GUI;

/// What a list keeps about one of its cards, whichever cell shows her just now.
public sealed class CharacterListElement
{
    /// Null for the element that takes somebody off the bench.
    public Character? Chara { get; set; }

    /// How many second cards of hers lie under this one.
    public int Doubles { get; set; }

    /// The lock as the player has changed it, before it is saved.
    public bool ModifiedLock { get; set; }

    /// One of several that are chosen, with her number.
    public bool IsDeleteTarget { get; set; }
    public int DeleteFlagNumber { get; set; }

    /// The only one that is chosen.
    public bool IsFrameTarget { get; set; }

    /// Cannot be chosen.
    public bool HasMaskType { get; set; }
    public bool IsBenchSetOffFlag { get; set; }
}
