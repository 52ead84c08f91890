namespace Quorvin.LocalServer;

/// Everything that the school has done since it was founded, and the mission sheets that count it.
public sealed class MissionState
{
    public Dictionary<string, int> totals = [];
    public Dictionary<int, SheetState> sheets = [];
    public bool begun;
}
