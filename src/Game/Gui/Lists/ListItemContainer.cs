namespace Quorvin.GUI;

/// Fills its object with a fixed number of copies.
public sealed class ListItemContainer : Component
{
    [Layout] readonly SceneObject origin = null!;
    [Layout] readonly int maxItemCount;

    public List<SceneObject> Contents { get; } = [];

    protected override void OnCreated()
    {
        for (int i = 0; i < maxItemCount; i++)
        {
            Contents.Add(origin.Copy(Object));
            Contents[i].Active = true;
        }
    }
}
