namespace Quorvin.Engine;

/// Children one below the other.
public sealed class Column : LineGroup
{
    protected override Axis Along => Axis.Y;
}
