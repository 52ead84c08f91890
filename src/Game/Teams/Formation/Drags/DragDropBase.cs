namespace Quorvin.Scene.OrderFormation.UI;

/// The layer above everything into which icons are lifted while they are dragged. Each line-up's screen has its own, and that
/// of the uppermost one counts.
public sealed class DragDropBase : Component
{
    static readonly PerWorld<List<DragDropBase>> Registered = new(() => []);

    public static DragDropBase? I => Registered.Value.LastOrDefault();
    public static SceneObject? Base => I?.Object;

    protected override void OnCreated() => Registered.Value.Add(this);

    protected override void OnDestroyed() => Registered.Value.Remove(this);
}
