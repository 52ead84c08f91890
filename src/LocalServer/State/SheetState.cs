namespace Quorvin.LocalServer;

public sealed class SheetState
{
    public int period; // the number of its day or week
    public Dictionary<string, int> before = []; // the totals at its start, if it counts from there
    public Dictionary<int, int> rungs = []; // by mission: the highest target with a claimed reward
    public bool received;
}
