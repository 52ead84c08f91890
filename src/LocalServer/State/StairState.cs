namespace Quorvin.LocalServer;

/// How far the school has come on the stair. A chapter or stage that isn't listed is closed.
public sealed class StairState
{
    public Dictionary<int, StageRecord> stages = []; // match stages and story stages
    public Dictionary<int, ChapterRecord> chapters = [];
    public List<uint> newChapters = []; // not announced to the player yet
    public DayCount freeSkips = new();

    /// A match stage is won, a story read.
    public bool IsCleared(int stage) => stages.GetValueOrDefault(stage) is { cleared: true };
}
