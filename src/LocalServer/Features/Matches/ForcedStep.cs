namespace Quorvin.LocalServer;

/// The fixed result of a step in a tutorial match, and the only available orders.
public sealed class ForcedStep
{
    public int result;
    public int[] tactics = [];

    /// The batters' results from here on, for each of these orders. Empty when the order changes nothing.
    public ForcedStep[][] plays = [];

    /// The player's team has at least this much energy when the batter comes up.
    public int energy;

    /// Runners advance as far as possible.
    public bool isDaring;

    /// Runners advance only one base, even with two outs.
    public bool isCareful;

    /// A ground out. The runners stay, unless they advance as far as possible.
    public bool isGrounder;

    /// A deep fly out.
    public bool isLongFly;

    /// No order can change it.
    public bool isFate;
}
