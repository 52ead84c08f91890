namespace Quorvin.Engine;

/// The mistakes in a layout file, each with its line.
public sealed class LayoutException(IReadOnlyList<LayoutFault> faults) : Exception(string.Join('\n', faults))
{
    public IReadOnlyList<LayoutFault> Faults => faults;
}
