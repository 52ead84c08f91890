/*
 * Describes a level of a league match: its match count, clear border, VIP rate, first episode and
 * promotion reward group.
 */
namespace Quorvin.Model.Master;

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
}

public class LeagueMatchLevelContainer : ArrayContainer<LeagueMatchLevel>;
