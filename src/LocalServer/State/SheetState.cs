namespace Quorvin.LocalServer;

public sealed class SheetState
{
    public int period; // the day or week that it belongs to
    public Dictionary<string, int> before = []; // the totals when it began, where it counts from there
    public Dictionary<int, int> rungs = []; // by mission: up to which target its rewards were received
    public bool received;
}
