using Displays = Quorvin.Match.Game.Sequence.Displays;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

// The displays of the running match.
public static partial class Context
{
    static readonly PerWorld<Displays> Shown = new(() => new());
    static readonly PerWorld<Cameras?> Eyes = new(() => null);

    /// Leads the displays from play to play. Null when nobody watches the match.
    public static Sequence? Sequence => Sequence.Instance;

    public static Displays Displays => Shown.Value;

    public static Cameras? Cameras { get => Eyes.Value; set => Eyes.Value = value; }
}
