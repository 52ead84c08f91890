namespace Quorvin.LocalServer;

public sealed class TrophyShelf
{
    public List<int> ids = [];
    public Dictionary<int, long> wonAt = []; // Unix seconds. Older schools have trophies without a day

    public void Add(int id, long now)
    {
        if (!ids.Contains(id)) ids.Add(id);
        wonAt.TryAdd(id, now);
    }
}
