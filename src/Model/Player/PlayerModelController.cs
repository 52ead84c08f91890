using R3;

namespace Quorvin.Model;

/// One record about the player, as the server last sent it. Screens can read it or subscribe to changes.
public abstract class PlayerModelController<TData> : IPlayerData where TData : class
{
    readonly PerWorld<ReactiveProperty<TData?>> data = new(() => new(null));

    public TData? Data
    {
        get
        {
            Rulebook.DemandGame();
            return data.Value.Value;
        }
    }

    public Observable<TData?> AsObservable() => data.Value;

    /// Subscribers are notified about a new object. If the same object was changed, <paramref name="forceNotify"/> is needed.
    public virtual void Set(TData? data, bool forceNotify = false)
    {
        if (forceNotify) this.data.Value.OnNext(data);
        else this.data.Value.Value = data;
    }

    // Doesn't use Set, which derived classes override: the old record must always be removed.
    public virtual void Clear() => data.Value.Value = null;

    public virtual bool IsValid() => Data != null;
}
