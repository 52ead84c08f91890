/*
 * Serves one array of rows both by position and by id.
 */
using System.Collections;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The rows of one table in their order.
public sealed class Table<T>(T[] rows) : IReadOnlyList<T> where T : MasterRecord
{
    /// <summary>
    /// Where rows share an id, the first one wins, so Find never returns the later ones, though
    /// indexing and enumeration still do.
    /// </summary>
    readonly Dictionary<int, T> byId = rows.DistinctBy(row => row.id).ToDictionary(row => row.id);

    public int Count => rows.Length;
    public T this[int index] => rows[index];
    public T? Find(int id) => byId.GetValueOrDefault(id);

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)rows).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
