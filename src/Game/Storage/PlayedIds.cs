/*
 * Keeps no copy in memory: each call reads the set again, so instances with the same key see each
 * other's changes.
 */
namespace Quorvin.Storage;

/// A set of ids that were played, stored as JSON under an encrypted key.
public sealed class PlayedIds(string key)
{
    public sealed class Entity
    {
        public List<int> ids = [];
    }

    public string JsonString => PrefUtil.GetString(key);

    public bool IsEmpty => Read().ids.Count == 0;

    public bool Contains(int id) => Read().ids.Contains(id);

    public void Add(int id)
    {
        var played = Read();
        // Keeps each id single, so that Remove, which takes out one occurrence, really removes it.
        // It also spares a needless save.
        if (played.ids.Contains(id)) return;
        played.ids.Add(id);
        Write(played);
    }

    public void Remove(int id)
    {
        var played = Read();
        if (played.ids.Remove(id)) Write(played);
    }

    Entity Read() => GameJson.ReadStored<Entity>(key, JsonString);

    void Write(Entity played)
    {
        PrefUtil.SetString(key, GameJson.Write(played));
        PrefUtil.Save();
    }
}
