using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The leader of another school: a captain from the stories, or a player like the user. Captains send the friend request themselves.
[ServerTable("server/sisters.csv")]
public sealed class Sister : MasterRecord
{
    public int person; // her profile id; a simulated player has a name instead
    public string name = "";
    public string school = "";
    public int suffix;
    public int localId;
    public string teams = ""; // her schools over time
    public int usherPolicy; // the subject: 0 everything, 1 batting, 2 running and fielding, 3 pitching
    public int epithetId;
    public string trophies = ""; // without any, her trophy room can't be visited
    public string hours = ""; // the times of day at which she is online
    public int afterStage; // she sends a request after this stage is won,
    public int youthRank; // or at this school rank

    internal int[] Teams => NumberList.Read(teams);
    internal int[] Trophies => NumberList.Read(trophies);
    internal bool HasOpenRoom => trophies != "";
    internal int[] Hours => NumberList.Read(hours);

    internal string FullName => person == 0 ? name : Master.CharacterProfile.Get(person)?.FullName ?? "";
}
