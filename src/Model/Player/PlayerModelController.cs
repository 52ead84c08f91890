using R3;

namespace Quorvin.Model;

/// One record about this player, as the server last sent it. Screens read it or watch it change.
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

    /// Watchers hear of another object. Of one that was changed in place they hear only with <paramref name="forceNotify"/>.
    public virtual void Set(TData? data, bool forceNotify = false)
    {
        if (forceNotify) this.data.Value.OnNext(data);
        else this.data.Value.Value = data;
    }

    // Not through Set: what a controller refuses or adds there must not keep the record of the last player.
    public virtual void Clear() => data.Value.Value = null;

    public virtual bool IsValid() => Data != null;
}
