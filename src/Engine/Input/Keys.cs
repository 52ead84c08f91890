namespace Quorvin.Engine;

/// The keys that went down in this frame, and those still held.
public sealed class Keys
{
    readonly HashSet<Key> pressed = [], held = [];

    public bool Pressed(Key key) => pressed.Contains(key);
    public bool Held(Key key) => held.Contains(key);
    public bool Shift { get; internal set; }

    /// The key for shortcuts: Control, or Command on a Mac.
    public bool Command { get; internal set; }

    internal void BeginFrame() => pressed.Clear();

    // Held keys repeat, which doesn't count as a new press.
    internal void Press(Key key)
    {
        if (held.Add(key)) pressed.Add(key);
    }

    internal void Lift(Key key) => held.Remove(key);
    internal void LiftAll() => held.Clear();
}
