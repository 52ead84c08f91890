namespace Quorvin.Scene.MatchResult;

/// One of the ways on from a result.
public abstract class ButtonCommon : Component
{
    [Layout] protected readonly Button button = null!;

    public bool Interactable { get => button.Interactable; set => button.Interactable = value; }

    public bool IsActiveInHierarchy() => button.Object.ActiveInTree;
}
