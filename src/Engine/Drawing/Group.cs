namespace Quorvin.Engine;

/// Fades everything on its object and below, and can take it out of the pointer's way.
public sealed class Group : Component
{
    [Layout] public float Alpha { get; set => SetSeen(ref field, value); } = 1;

    /// Off: widgets below look and act disabled.
    [Layout] public bool Interactable { get; set => SetSeen(ref field, value); } = true;

    /// Off: the pointer falls through to what lies behind.
    [Layout] public bool TakesInput { get; set => SetSeen(ref field, value); } = true;

    /// Groups further up do not count for this one.
    [Layout] public bool IgnoreParents { get; set => SetSeen(ref field, value); }
}
