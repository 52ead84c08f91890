namespace Quorvin.Model.Master;

[MasterTable("league_match_sets")]
public class LeagueMatchSet : MasterRecord
{
    public int leagueMatchLevelId;
    public int order;
    public int matchId;
    public int enemyRangeId;
    public int firstTimeEpisodeId;
    public int clearEpisodeId;
    public string bossWord = "";
    public int clearRewardGroupId;
    public string userHint = "";
}
