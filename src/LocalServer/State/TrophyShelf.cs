namespace Quorvin.LocalServer;

public sealed class TrophyShelf
{
    public List<int> ids = [];
    public Dictionary<int, long> wonAt = []; // Unix seconds; trophies in older saves have no date

    public void Add(int id, long now)
    {
        if (!ids.Contains(id)) ids.Add(id);
        wonAt.TryAdd(id, now);
    }
}
