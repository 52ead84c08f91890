namespace Quorvin.Scene.OrderFormation.UI;

/// The layer above everything into which icons are lifted while they are dragged.
public sealed class DragDropBase : Component
{
    static readonly PerWorld<DragDropBase?> Registered = new(() => null);

    public static DragDropBase? I => Registered.Value;
    public static SceneObject? Base => I?.Object;

    protected override void OnCreated()
    {
        I?.Object.Destroy();
        Registered.Value = this;
    }

    protected override void OnDestroyed()
    {
        if (I == this) Registered.Value = null;
    }
}
