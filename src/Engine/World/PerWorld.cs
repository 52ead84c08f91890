namespace Quorvin.Engine;

/// Shared state of the whole game that starts again with every world. Use it where a static field would carry something from one
/// test into the next.
public sealed class PerWorld<T>(Func<T> first)
{
    World? world;
    bool known;     // tools may read it without a world

    public T Value
    {
        get
        {
            if (!known || world != World.Current) Value = first();
            return field;
        }
        set => (known, world, field) = (true, World.Current, value);
    } = default!;
}
