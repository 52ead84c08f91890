namespace Quorvin.Model.Master;

[MasterTable("league_match_levels")]
public class LeagueMatchLevel : MasterRecord
{
    public int leagueMatchId;
    public int level;
    public int leagueType;
    public int requireVipRate;
    public int matchCount;
    public int clearBorder;
    public int firstTimeEpisodeId;
    public int promoteRewardGroupId;

    public bool IsVip => leagueType >= SharedConstants.I.leagueMatch.level.leagueType.vip;
    public bool IsVipTop => leagueType >= SharedConstants.I.leagueMatch.level.leagueType.vipTop;
}
