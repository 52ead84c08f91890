namespace Quorvin.LocalServer;

/// The school's relations to other schools. Days are those of the game.
public sealed class SisterState
{
    public List<int> friends = [];
    public List<int> asking = []; // requests that the player hasn't answered yet
    public Dictionary<int, int> asked = []; // requests of the player, with their days
    public Dictionary<int, int> parted = []; // declined or removed schools, with the day
    public List<Guest> guests = []; // at most one from each school
    public DayCount visits = new();
    public Dictionary<int, int> seenOff = []; // former guests, with the last day
    public DayCount requests = new();
    public Departure? away;
}
