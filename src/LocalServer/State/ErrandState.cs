namespace Quorvin.LocalServer;

/// How far a school has come with the errands in town.
sealed class ErrandState
{
    public int current; // the one that it is on
    public PlayerQuestFlag notes = new(); // of the current one
    public Dictionary<int, int> finished = []; // and on which day of the game
    public List<GoodMood> moods = [];
}
