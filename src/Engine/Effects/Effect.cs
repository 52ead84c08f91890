namespace Quorvin.Engine;

/// Takes its object and everything below as one picture and shows that changed. Beside a camera it takes all that the
/// camera shows. Several on one object follow each other.
public abstract class Effect : Component
{
    internal int Version { get; private set; }

    /// The lens that this and its neighbours make, kept by the first of them.
    internal Lens? Lens { get; set; }

    /// Off while it would change nothing; then it costs nothing.
    protected internal virtual bool Changes => true;

    /// How far it carries the picture beyond itself, in pixels.
    protected internal virtual float Reach => 0;

    /// Which share of the pixels along a line suffices for the picture before it, when a unit has so many.
    protected internal virtual float Detail(float scale) => 1;

    /// How the picture looks afterwards.
    protected internal abstract Seen Show(Seen seen);

    protected void Changed()
    {
        Version++;
        Object?.Touch();
    }

    protected void Set<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Changed();
    }
}
