namespace Quorvin.Scene.OrderFormation.UI;

/// An entry of a <see cref="PooledList{TData}"/>.
public abstract class PoolItem<TData> : Component
{
    public TData ItemData { get; private set; } = default!;

    public virtual void Init(TData data) => ItemData = data;
}
