namespace Quorvin.GUI;

/// Remembers which presenter has made this object, and from what.
public sealed class RuntimeContent : Component
{
    [Layout] public RuntimePresenter? Presenter { get; internal set; }
    [Layout] public SceneObject? Template { get; internal set; }
}
