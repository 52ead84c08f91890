namespace Quorvin.Engine;

/// A component that sets sizes or places on its own object or on the children.
public interface IArranges
{
    void Arrange(Axis axis);
}
