namespace Quorvin.LocalServer;

/// How the school stands with the others. Days are those of the game.
public sealed class SisterState
{
    public List<int> friends = [];
    public List<int> asking = []; // wait for the player's answer
    public Dictionary<int, int> asked = []; // by the player, on which day
    public Dictionary<int, int> parted = []; // declined or removed, on which day
    public List<Guest> guests = []; // no two of a school
    public DayCount visits = new();
    public Dictionary<int, int> seenOff = []; // guests, on which day
    public DayCount requests = new();
    public Departure? away;
}
