namespace Quorvin.LocalServer;

/// How a step of a lesson ends, and the only orders that are offered before it.
public sealed class ForcedStep
{
    public int result;
    public int[] tactics = [];

    /// The batters' results from here on, for each of these orders. None where it changes nothing.
    public ForcedStep[][] plays = [];

    /// Runners take every base they can.
    public bool isDaring;

    /// They take only one, with two outs as well.
    public bool isCareful;

    /// An out on the ground. The runners stay, unless they take every base they can.
    public bool isGrounder;

    /// An out that nearly was a long hit.
    public bool isLongFly;

    /// No order changes it.
    public bool isFate;
}
