namespace Quorvin.GUI;

/// One dot of a row of pages.
public sealed class SimplePaginatorDot : Component
{
    [Layout] readonly SceneObject on = null!, off = null!;

    public bool State => on.ActiveInTree;

    public void On() => Set(true);

    public void Set(bool value) => (on.Active, off.Active) = (value, !value);
}
