namespace Quorvin.GUI;

/// Remembers which presenter has created this object, and from which source.
public sealed class RuntimeContent : Component
{
    [Layout] public RuntimePresenter? Presenter { get; internal set; }
    [Layout] public SceneObject? Template { get; internal set; }
}
