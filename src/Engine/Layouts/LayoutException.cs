namespace Quorvin.Engine;

/// The mistakes in a layout file, each with the place to mend.
public sealed class LayoutException(IReadOnlyList<LayoutFault> faults) : Exception(string.Join('\n', faults))
{
    public IReadOnlyList<LayoutFault> Faults => faults;
}
