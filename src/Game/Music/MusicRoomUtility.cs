namespace Quorvin.Scene;

/// The tunes that the player has found in the music room before.
public static class MusicRoomUtility
{
    public sealed class ReadEntity
    {
        public List<int> ids = [];
    }

    const string Key = "MusicRoomReadEntityKey";

    public static ReadEntity GetReadEntity()
    {
        try { return GameJson.Read<ReadEntity>(PrefUtil.GetString(Key) is { Length: > 0 } json ? json : "{}") ?? new(); }
        catch (Exception e)
        {
            Log.Error($"Nobody knows any more which tunes were there: {e.Message}");
            return new();
        }
    }

    public static void AddToJson(IEnumerable<int> ids)
    {
        var known = GetReadEntity();
        List<int> all = [.. known.ids.Union(ids)];
        if (all.Count > known.ids.Count) PrefUtil.SetString(Key, GameJson.Write(new ReadEntity { ids = all }));
    }
}
