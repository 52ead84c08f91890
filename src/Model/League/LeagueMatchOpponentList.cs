namespace Quorvin.Model;

public partial class LeagueMatchOpponentList
{
    public List<LeagueMatchPvpMatchInformation> opponents = [];
    public List<LeagueMatchResultSet>? results; // of the matches played so far
    public LeagueMatchBossMatchInformation? boss;
    public int leagueMatchVipTopChallengeId; // 0 for none
}
