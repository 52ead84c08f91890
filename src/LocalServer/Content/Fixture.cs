using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// An opponent with the weather of the match. From the called inning on, a big lead ends the game.
[ServerTable("server/matches.csv")]
public sealed class Fixture : MasterRecord
{
    public int schoolId;
    public int stadiumId;
    public int weather;
    public bool batFirst;
    public int calledInning;
}
