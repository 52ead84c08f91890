using Quorvin.Match.Game.Sequence;

namespace Quorvin.Match;

public static partial class Context
{
    static readonly PerWorld<Content> Displays = new(() => new());
    static readonly PerWorld<Cameras?> Eyes = new(() => null);

    /// What shows the running match.
    public static Content GameSequence => Displays.Value;

    public static Cameras? Cameras { get => Eyes.Value; set => Eyes.Value = value; }
}
