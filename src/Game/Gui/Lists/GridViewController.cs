using R3;

namespace Quorvin.GUI;

/// A scroll view with a few objects in a grid. For long lists use a <see cref="ScrollListPool"/>.
public class GridViewController : Component
{
    readonly List<SceneObject> nodeInstanceList = [];
    ScrollView? scrollRect;

    public Action<string>? OnNodeButtonClicked { get; set; }

    public ScrollView CachedScrollRect => scrollRect ??= Get<ScrollView>()!;
    public Rect? Content => CachedScrollRect.Content;
    public Grid? CachedGrid => Content?.Object.Get<Grid>();
    public int NodesCount => nodeInstanceList.Count;

    protected override void OnStarted()
    {
        // Lets the player scroll by dragging between the objects, too.
        if (Content != null && Content.Object.Get<Visual>() == null) Content.Object.Add<RaycastBlocker>();
        UpdateView();
    }

    public virtual void UpdateView() { }

    /// Clicks on the node's button are reported with its id, or else with the button's name.
    public void AddNode(SceneObject? node, string id = "")
    {
        if (node != null && Content != null)
        {
            node.MoveTo(Content.Object);
            node.Rect.Scale = System.Numerics.Vector2.One;
            if (node.Get<Button>() is { } button) button.Own(button.Clicks.Subscribe(_ => OnClickNode(id == "" ? node.Name : id)));
            nodeInstanceList.Add(node);
        }
        UpdateView();
    }

    protected void OnClickNode(string id) => OnNodeButtonClicked?.Invoke(id);

    public void DeleteAllNode()
    {
        foreach (var node in nodeInstanceList)
            if (node.Alive()) node.DestroyNow();
        nodeInstanceList.Clear();
        UpdateView();
        SetNormalizedPosition(1);
    }

    /// In the scrolling direction.
    public void SetNormalizedPosition(float value)
    {
        var view = CachedScrollRect;
        if (view.Horizontal) view.NormalizedPosition = view.NormalizedPosition with { X = value };
        else if (view.Vertical) view.NormalizedPosition = view.NormalizedPosition with { Y = value };
    }

    public SceneObject? GetNode(int index) => nodeInstanceList.ElementAtOrDefault(index);

    public List<T> GetAllNodes<T>() where T : Component => [.. nodeInstanceList.Select(node => node.Get<T>()).OfType<T>()];
}
