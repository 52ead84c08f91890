namespace Quorvin.Engine;

/// Changes the picture of its object and everything below. Beside a camera, it changes everything that the camera shows. Several
/// effects on one object are applied one after the other.
public abstract class Effect : Component
{
    internal int Version { get; private set; }

    /// The lens that combines all effects of this object. The first of them keeps it.
    internal Lens? Lens { get; set; }

    /// False if it would change nothing; then it costs nothing.
    protected internal virtual bool Changes => true;

    /// How far it extends the picture, in pixels.
    protected internal virtual float Reach => 0;

    /// The share of the resolution that is enough for the picture before this effect, at this scale.
    protected internal virtual float Detail(float scale) => 1;

    /// Returns the changed picture.
    protected internal abstract EffectPicture Show(EffectPicture seen);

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
