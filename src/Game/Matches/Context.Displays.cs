using Content = Quorvin.Match.Game.Sequence.Content;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

// Who shows the running match.
public static partial class Context
{
    static readonly PerWorld<Content> Displays = new(() => new());
    static readonly PerWorld<Cameras?> Eyes = new(() => null);

    /// Leads it from play to play. None unless somebody watches.
    public static Sequence? Sequence => Sequence.Instance;

    /// The displays that there are.
    public static Content GameSequence => Displays.Value;

    public static Cameras? Cameras { get => Eyes.Value; set => Eyes.Value = value; }
}
