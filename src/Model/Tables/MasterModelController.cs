using Quorvin.Model.Master;

namespace Quorvin.Model;

/// One master table. It loads at the first look and keeps its rows until <see cref="Clear"/>.
public abstract class MasterModelController<T> where T : class, IMasterRecordKey
{
    static readonly List<T> Nothing = [];

    readonly Dictionary<int, T> primalyIndexMap = [];
    List<T>? data;
    bool listening;

    public bool IsNull => data == null;

    protected List<T>? ObjectListWithoutHideData { get; set; }

    /// The rows that may be shown, in the table's order; none while the table can't be read.
    public virtual List<T> ObjectList
    {
        get
        {
            if (ObjectListWithoutHideData is { } known) return known;
            if (data == null && Load() is { } loaded) OnLoad(loaded);
            if (data == null) return Nothing;

            ListenToHiding();
            var hidden = DataHidingManager.HideIds(GetType()).ToHashSet();
            return ObjectListWithoutHideData = hidden.Count == 0 ? data : data.FindAll(row => !hidden.Contains((uint)row.RecordKey));
        }
        set
        {
            Clear();
            OnLoad(value);
        }
    }

    /// Any row, also one that is hidden. Of two rows with the same key the later one.
    public T? Get(int id)
    {
        if (data == null) _ = ObjectList;
        return primalyIndexMap.GetValueOrDefault(id);
    }

    public void Clear()
    {
        data = null;
        ObjectListWithoutHideData = null;
        primalyIndexMap.Clear();
    }

    protected abstract List<T>? Load();

    /// Drops the list without hidden rows, and whatever was made from it.
    protected virtual void OnHidingChanged() => ObjectListWithoutHideData = null;

    // The manager tells each listener once.
    void ListenToHiding()
    {
        if (listening) return;
        listening = true;
        DataHidingManager.OnDataHidingUpdate += () =>
        {
            listening = false;
            OnHidingChanged();
        };
    }

    protected virtual void OnLoad(List<T> newData)
    {
        data = newData;
        primalyIndexMap.Clear();
        foreach (var row in newData) primalyIndexMap[row.RecordKey] = row;
    }
}
