namespace Quorvin.LocalServer;

/// What the school has done since it was founded, and the mission sheets that measure it.
public sealed class MissionState
{
    public Dictionary<string, int> totals = [];
    public Dictionary<int, SheetState> sheets = [];
    public bool begun;
}
