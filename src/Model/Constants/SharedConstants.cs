using Quorvin.Model;
using Quorvin.Model.Constants;

namespace Quorvin.Manager;

/// The settings of the game that the server defines.
public static class SharedConstants
{
    static readonly PerWorld<Constants?> Received = new(() => null);
    static readonly PerWorld<Constants> Blank = new(() => new());

    /// The latest record; before the first one, all values are 0. It is always replaced as a
    /// whole. While the server answers, this returns the server's own record.
    public static Constants I
    {
        get => Rulebook.Current.Constants ?? Received.Value ?? Blank.Value;
        set => Received.Value = value;
    }

    public static bool Loaded => Received.Value != null;
}
