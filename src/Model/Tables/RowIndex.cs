using Quorvin.Model.Master;

namespace Quorvin.Model;

/// An index of a table's rows by something other than their key, in the table's order. When
/// the table changes, the index is created again on the next access.
public sealed class RowIndex<TKey, TRow>(Table<TRow> table, Func<TRow, TKey> keyOf)
    where TKey : notnull where TRow : class, IMasterRecordKey, new()
{
    Index? index;

    public IReadOnlyList<TRow> All(TKey key) => Groups.TryGetValue(key, out var rows) ? rows : [];

    public TRow? First(TKey key) => Groups.TryGetValue(key, out var rows) ? rows[0] : null;

    Dictionary<TKey, List<TRow>> Groups
    {
        get
        {
            var rows = table.ObjectList;
            if (index is { } known && known.Rows == rows) return known.Groups;
            var groups = new Dictionary<TKey, List<TRow>>();
            foreach (var row in rows)
            {
                var key = keyOf(row);
                if (!groups.TryGetValue(key, out var group)) groups[key] = group = [];
                group.Add(row);
            }
            index = new(rows, groups);
            return groups;
        }
    }

    sealed record Index(List<TRow> Rows, Dictionary<TKey, List<TRow>> Groups);
}
