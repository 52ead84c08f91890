using System.Collections;

namespace Quorvin.Model;

/// Records by id. They expire when the player's data changes on the server.
public class IndexedPlayerModelController<TRecord> : IPlayerData, IEnumerable<TRecord> where TRecord : PlayerRecord
{
    readonly Dictionary<uint, TRecord> records = [];

    public IndexedPlayerModelController() => Player.OnUserDataUpdated += Clear;

    public void Set(TRecord record) => records[record.Id] = record;

    /// Also returns an expired record.
    public TRecord? Get(uint id) => records.GetValueOrDefault(id);

    public void Clear() => records.Clear();

    public IEnumerator<TRecord> GetEnumerator() => records.Values.Where(record => !record.IsExpired).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
