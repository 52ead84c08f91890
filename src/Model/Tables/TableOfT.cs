using System.Collections;
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// One master table. It is loaded on first use and kept until <see cref="Clear"/>. Thread-safe.
public class Table<T> : Table, IEnumerable<T> where T : class, IMasterRecordKey, new()
{
    static readonly List<T> Nothing = [];

    Rows? data;
    List<T>? objectListWithoutHideData;
    bool listening;

    public bool IsNull => data == null;

    /// The visible rows, in the table's order; empty when the table can't be read.
    public virtual List<T> ObjectList
    {
        get
        {
            if (objectListWithoutHideData is { } known) return known;
            if (Held is not { List: var rows }) return Nothing;

            ListenToHiding();
            var hidden = Book.IsServer ? [] : DataHidingManager.HideIds(typeof(T)).ToHashSet();
            return objectListWithoutHideData = hidden.Count == 0 ? rows : rows.FindAll(row => !hidden.Contains((uint)row.RecordKey));
        }
        set
        {
            Clear();
            data = new(value);
        }
    }

    /// Any row, including hidden ones. If two rows have the same key, the later one counts.
    public T? Get(int id) => Held?.ById.GetValueOrDefault(id);

    public override void Read() => _ = Held;

    public override void Clear() => (data, objectListWithoutHideData) = (null, null);

    Rows? Held => data ??= Load() is { } loaded ? new(loaded) : null;

    protected virtual List<T>? Load()
    {
        string reason = "";
        try
        {
            if (MasterTableFile.Load<T>(Book.Open) is { } rows) return [.. rows];
        }
        catch (Exception e)
        {
            reason = $" {e.Message}";
        }
        Log.Error($"The table {typeof(T).Name} can't be read.{reason}");
        return null;
    }

    /// Clears the list of visible rows, and everything that was derived from it.
    protected virtual void OnHidingChanged() => objectListWithoutHideData = null;

    // The manager calls each handler only once, so it has to be registered again.
    void ListenToHiding()
    {
        if (listening || Book.IsServer) return;
        listening = true;
        DataHidingManager.OnDataHidingUpdate += () =>
        {
            listening = false;
            OnHidingChanged();
        };
    }

    public IEnumerator<T> GetEnumerator() => ObjectList.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    sealed class Rows
    {
        public readonly List<T> List;
        public readonly Dictionary<int, T> ById = [];

        public Rows(List<T> list)
        {
            List = list;
            foreach (var row in list) ById[row.RecordKey] = row;
        }
    }
}
