namespace Quorvin.Model;

public partial class LeagueMatchResultSet
{
    public int friendlyScore;
    public int opponentScore;
}
