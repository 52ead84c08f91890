using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who leads another school: a captain of the stories, or a skipper like the player. Captains ask the player themselves.
[ServerTable("server/sisters.csv")]
public sealed class Sister : MasterRecord
{
    public int person; // her profile; a skipper has a name instead
    public string name = "";
    public string school = "";
    public int suffix;
    public int localId;
    public string teams = ""; // schools that she leads by and by
    public int usherPolicy; // what can be learned there: 0 everything, 1 batting, 2 running and fielding, 3 pitching
    public int epithetId;
    public string trophies = ""; // nobody sees the room of a school without any
    public string hours = ""; // at which she looks in each day
    public int afterStage; // she asks the player once this is won,
    public int youthRank; // or once the school has come so far

    internal int[] Teams => NumberList.Read(teams);
    internal int[] Trophies => NumberList.Read(trophies);
    internal bool HasOpenRoom => trophies != "";
    internal int[] Hours => NumberList.Read(hours);

    internal string FullName => person == 0 ? name : Master.CharacterProfile.Get(person)?.FullName ?? "";
}
