namespace Quorvin.LocalServer;

/// The school's progress in the training stories.
public sealed class TrainingState
{
    public Dictionary<int, TrainingRecord> stories = [];
    public DayCount freeSkips = new();
    public int week; // the first day of the week
    public Dictionary<int, int> exchanged = []; // this week, by item
    public UserSuccessLog? last; // the last settled run
    public int lastStory;
}

public sealed class TrainingRecord
{
    public int plays;
    public int finishes;
    public int completes;
    public int bestGrade;
    public List<UserSuccessLog> logs = [];
    public HashSet<int> dramas = []; // dramas that have occurred, by their episodes
}
