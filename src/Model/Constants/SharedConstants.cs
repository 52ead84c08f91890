using Quorvin.Model;
using Quorvin.Model.Constants;

namespace Quorvin.Manager;

/// The values by which the server tunes the game.
public static class SharedConstants
{
    static readonly PerWorld<Constants?> Received = new(() => null);
    static readonly PerWorld<Constants> Blank = new(() => new());

    /// As last received; before that a record of zeros. It changes only as a whole. A server sees its own.
    public static Constants I
    {
        get => Rulebook.Current.Constants ?? Received.Value ?? Blank.Value;
        set => Received.Value = value;
    }

    public static bool Loaded => Received.Value != null;
}
