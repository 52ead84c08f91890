namespace Quorvin.LocalServer;

/// How the school stands with the others. Days are those of the game.
public sealed class SisterState
{
    public List<int> friends = [];
    public List<int> asking = []; // wait for the player's answer
    public Dictionary<int, int> asked = []; // by the player, on which day
    public Dictionary<int, int> parted = []; // declined or removed, on which day
    public Dictionary<int, int> seenOff = []; // visitors, on which day
    public DayCount requests = new();
    public Departure? away;
}
