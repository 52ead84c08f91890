namespace Quorvin.LocalServer;

public sealed class PresentBox
{
    public List<Present> waiting = [];
    public List<Present> received = []; // the newest last
    public HashSet<string> occasions = []; // letters that are sent only once and have been sent
    public ulong lastId;
}
