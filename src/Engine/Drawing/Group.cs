namespace Quorvin.Engine;

/// Fades its object and everything below, and can make the pointer ignore it.
public sealed class Group : Component
{
    [Layout] public float Alpha { get; set => SetSeen(ref field, value); } = 1;

    /// If false, widgets below look and act disabled.
    [Layout] public bool Interactable { get; set => SetSeen(ref field, value); } = true;

    /// If false, the pointer ignores it and reaches what is behind.
    [Layout] public bool TakesInput { get; set => SetSeen(ref field, value); } = true;

    /// Groups further up don't affect this one.
    [Layout] public bool IgnoreParents { get; set => SetSeen(ref field, value); }
}
