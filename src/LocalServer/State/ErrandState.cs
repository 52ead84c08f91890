namespace Quorvin.LocalServer;

/// The school's progress in the errands in town.
sealed class ErrandState
{
    public int current; // the current errand
    public PlayerQuestFlag notes = new(); // for the current errand
    public Dictionary<int, int> finished = []; // with the day of the game
    public List<GoodMood> moods = [];
}
