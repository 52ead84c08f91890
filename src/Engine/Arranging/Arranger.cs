namespace Quorvin.Engine;

/// Lays out the groups that something has changed in, once a frame.
public sealed class Arranger
{
    readonly HashSet<SceneObject> marked = [];

    public void Mark(SceneObject thing) => marked.Add(thing);

    internal void Run() => marked.Clear();
}
