/*
 * Sets the layer recursively, so deeper descendants get it too. Objects added afterwards keep
 * their own layer until Apply runs again, which happens by itself only at start with isStartSet.
 */
namespace Quorvin.GUI;

/// Puts its object and all children on one layer.
public sealed class ChildrenLayerSetter : Component
{
    [Layout] string layer = "UI";
    [Layout] readonly bool isStartSet;

    protected override void OnStarted()
    {
        if (isStartSet) Apply();
    }

    public void Apply() => Apply(Object);

    public void Apply(string layerName)
    {
        layer = layerName;
        Apply();
    }

    void Apply(SceneObject thing)
    {
        thing.Layer = layer;
        foreach (var child in thing.Children) Apply(child);
    }
}
