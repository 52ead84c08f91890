namespace Quorvin.Engine;

/// A component that knows how large its object would like to be. It is asked for the width first; the height may
/// depend on the width that the object was given.
public interface IMeasured
{
    SizeWish Measure(Axis axis);
}
