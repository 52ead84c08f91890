namespace Quorvin.LocalServer;

/// The school's progress on the steps. A chapter or stage that isn't listed is locked.
public sealed class StairState
{
    public Dictionary<int, StageRecord> stages = []; // match stages and story stages
    public Dictionary<int, ChapterRecord> chapters = [];
    public List<uint> newChapters = []; // not announced to the player yet
    public DayCount freeSkips = new();

    /// True for a match stage that was won, or a story that was read.
    public bool IsCleared(int stage) => stages.GetValueOrDefault(stage) is { cleared: true };
}
