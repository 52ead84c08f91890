namespace Quorvin.LocalServer;

/// Things of which a school has at most one.
public sealed class OwnedIds
{
    public List<int> ids = [];

    public void Add(int id)
    {
        if (!ids.Contains(id)) ids.Add(id);
    }
}
