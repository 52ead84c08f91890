namespace Quorvin.Model.Master;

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

public class LeagueMatchSetContainer : ArrayContainer<LeagueMatchSet>;
