namespace Quorvin.Model;

/// The matches that decide whether the player rises.
public partial class LeagueMatchSet
{
    public int leagueMatchSetId;
    public int matchCount;
    public int winCount;
    public int drawCount; // how often the opponents were drawn anew
}
