namespace Quorvin.LocalServer;

/// How a step of a lesson ends, and the only orders that are offered before it.
public sealed class ForcedStep
{
    public int result;
    public int[] tactics = [];
}
