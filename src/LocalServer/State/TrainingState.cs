namespace Quorvin.LocalServer;

/// What a school has reached in the training stories.
public sealed class TrainingState
{
    public Dictionary<int, TrainingRecord> stories = [];
    public DayCount freeSkips = new();
    public int week; // the day on which it began
    public Dictionary<int, int> exchanged = []; // this week, by item
    public UserSuccessLog? last; // the run that was settled last
    public int lastStory;
}

public sealed class TrainingRecord
{
    public int plays;
    public int finishes;
    public int completes;
    public int bestGrade;
    public List<UserSuccessLog> logs = [];
    public HashSet<int> dramas = []; // those that came up, by their episodes
}
