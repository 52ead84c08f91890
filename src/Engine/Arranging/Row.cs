namespace Quorvin.Engine;

/// Children side by side.
public sealed class Row : LineGroup
{
    protected override Axis Along => Axis.X;
}
