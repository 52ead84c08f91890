using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Data;

/// The line-up that the player is editing.
public static partial class Context
{
    static readonly PerWorld<TeamCharacter?> Replaced = new(() => null), Chosen = new(() => null);

    /// The cell for which she is looking for somebody.
    public static TeamCharacter? ReplaceBefore
    {
        get => Replaced.Value;
        set => Replaced.Value = value;
    }

    /// Whom she has chosen for it.
    public static TeamCharacter? ReplaceAfter
    {
        get => Chosen.Value;
        set => Chosen.Value = value;
    }
}
