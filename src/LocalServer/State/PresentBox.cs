namespace Quorvin.LocalServer;

public sealed class PresentBox
{
    public List<Present> waiting = [];
    public List<Present> received = []; // the newest last
    public HashSet<string> occasions = []; // those that come only once and have been
    public ulong lastId;
}
