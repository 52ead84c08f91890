using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Which school waits where, in what weather. A big lead ends the game from the called inning on.
[ServerTable("server/matches.csv")]
public sealed class Fixture : MasterRecord
{
    public int schoolId;
    public int stadiumId;
    public int weather;
    public bool batFirst;
    public int calledInning;
}
