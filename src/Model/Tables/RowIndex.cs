using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Finds the rows of a table by something other than their key, in the table's order.
/// It follows the table: a new list of rows is indexed at the next look.
public sealed class RowIndex<TKey, TRow>(MasterModelController<TRow> table, Func<TRow, TKey> keyOf)
    where TKey : notnull where TRow : class, IMasterRecordKey
{
    readonly Dictionary<TKey, List<TRow>> groups = [];
    List<TRow>? indexed;

    public IReadOnlyList<TRow> All(TKey key) => Groups.TryGetValue(key, out var rows) ? rows : [];

    public TRow? First(TKey key) => Groups.TryGetValue(key, out var rows) ? rows[0] : null;

    Dictionary<TKey, List<TRow>> Groups
    {
        get
        {
            var rows = table.ObjectList;
            if (rows == indexed) return groups;
            groups.Clear();
            foreach (var row in rows)
            {
                var key = keyOf(row);
                if (!groups.TryGetValue(key, out var group)) groups[key] = group = [];
                group.Add(row);
            }
            indexed = rows;
            return groups;
        }
    }
}
