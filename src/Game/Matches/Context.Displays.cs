using Displays = Quorvin.Match.Game.Sequence.Displays;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

// Who shows the running match.
public static partial class Context
{
    static readonly PerWorld<Displays> Shown = new(() => new());
    static readonly PerWorld<Cameras?> Eyes = new(() => null);

    /// Leads it from play to play. None unless somebody watches.
    public static Sequence? Sequence => Sequence.Instance;

    /// The displays that there are.
    public static Displays Displays => Shown.Value;

    public static Cameras? Cameras { get => Eyes.Value; set => Eyes.Value = value; }
}
