namespace Quorvin.Scene;

/// The pieces that the player has seen in the music room before.
public static class MusicRoomUtility
{
    public sealed class ReadEntity
    {
        public List<int> ids = [];
    }

    const string Key = "MusicRoomReadEntityKey";

    public static ReadEntity GetReadEntity() => GameJson.ReadStored<ReadEntity>(Key, PrefUtil.GetString(Key));

    public static void AddToJson(IEnumerable<int> ids)
    {
        var known = GetReadEntity();
        List<int> all = [.. known.ids.Union(ids)];
        if (all.Count > known.ids.Count) PrefUtil.SetString(Key, GameJson.Write(new ReadEntity { ids = all }));
    }
}
