namespace Quorvin.GUI;

/// Base of views that hold a set of objects.
public abstract class ViewController : Component
{
    public abstract void AddNode(SceneObject? node, string id = "");
    public abstract void DeleteAllNode();
    public abstract void UpdateView();
}
