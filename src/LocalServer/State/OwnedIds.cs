namespace Quorvin.LocalServer;

/// Things that a school can have only once.
public sealed class OwnedIds
{
    public List<int> ids = [];

    public void Add(int id)
    {
        if (!ids.Contains(id)) ids.Add(id);
    }
}
