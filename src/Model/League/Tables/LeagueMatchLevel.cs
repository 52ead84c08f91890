/*
 * Describes a level of a league: its rank, the rules for clearing its sets, its episodes and its
 * rewards. Related rows are looked up by id at each access, so nothing derived is stored in the
 * row. The controller groups the levels by league, and NextLevel and IsVipFirstLevel rely on that
 * grouping.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_levels")]
public class LeagueMatchLevel : MasterRecord
{
    public const string FirstTimeEpisodeConditionKey = "LeagueMatchLevelFirstTimeEpisodeCondition";

    public int leagueMatchId;
    public int level;
    public int leagueType;
    public int requireVipRate;
    public int matchCount; // per set
    /// <summary>
    /// In WinsFrom a boss set counts as one victory instead: with a border of 3, two ordinary sets
    /// and a boss set need 3 + 3 + 1 = 7.
    /// </summary>
    public int clearBorder; // victories to clear a set
    public int firstTimeEpisodeId;
    public int promoteRewardGroupId;

    public LeagueMatch? MatchMaster => Manager.Master.LeagueMatch.Get(leagueMatchId);
    /// <summary>
    /// Searches the same league for the number directly above, so it is null at the top level and
    /// before a gap in the numbering.
    /// </summary>
    public LeagueMatchLevel? NextLevel => Manager.Master.LeagueMatchLevel.GetLeagueLevels(leagueMatchId).FirstOrDefault(other => other.level == level + 1);
    public IReadOnlyList<LeagueMatchSet> Sets => Manager.Master.LeagueMatchSet.GetByLevelId(id);

    /// <summary>
    /// A lower bound, not an exact match, so that higher league types count as VIP, too.
    /// </summary>
    public bool IsVip => leagueType >= SharedConstants.I.leagueMatch.level.leagueType.vip;
    public bool IsVipTop => leagueType >= SharedConstants.I.leagueMatch.level.leagueType.vipTop;
    /// <summary>
    /// Compares level numbers, which is enough within one league; false if the league has no VIP
    /// level.
    /// </summary>
    public bool IsVipFirstLevel => Manager.Master.LeagueMatchLevel.GetVipFirstLevel(leagueMatchId)?.level == level;

    /// The number of victories from this set on that are needed to leave a level below platinum.
    public int WinsFrom(int order) => Sets.Where(set => set.order >= order).Sum(set => set.IsBossSet ? 1 : clearBorder);

    public string LevelTitle => Localize.I.Get($"LeagueMatchLevel{level}");

    /// <summary>
    /// Shows just the first reward set of the group, or an empty list if the group has none.
    /// </summary>
    public List<GiftableReward> LevelClearRewards => Manager.Master.LeagueMatchRewardSet.GetFirstRewards(promoteRewardGroupId);

    public Episode? FirstTimeEpisode => Manager.Master.Episode.Get(firstTimeEpisodeId);
    public LeagueMatch.EpisodeCondition? FirstTimeEpisodeCondition =>
        LeagueMatch.EpisodeCondition.Of(firstTimeEpisodeId, FirstTimeEpisodeConditionKey, LevelTitle);

    /// Contains 0 for levels without one.
    public List<int> Episodes => [firstTimeEpisodeId, .. Sets.SelectMany(set => new[] { set.firstTimeEpisodeId, set.clearEpisodeId })];
    /// <summary>
    /// DefaultIfEmpty supplies 0 when no set has an enemy range; Max would throw on an empty
    /// sequence.
    /// </summary>
    public int MaxTeamGradeScore => EnemyRanges.Select(range => range.maxTeamGradeScore).DefaultIfEmpty().Max();

    IEnumerable<LeagueMatchEnemyRange> EnemyRanges => Sets.Select(set => set.EnemyRange).OfType<LeagueMatchEnemyRange>();
}

public class MasterLeagueMatchLevelController : Table<LeagueMatchLevel>
{
    /// <summary>
    /// Created at the first access and then reused.
    /// </summary>
    RowIndex<int, LeagueMatchLevel> Leagues => field ??= new(this, row => row.leagueMatchId);

    public IReadOnlyList<LeagueMatchLevel> GetLeagueLevels(int leagueMatchId) => Leagues.All(leagueMatchId);

    /// <summary>
    /// Goes by the lowest level number, not by row order; null if the league has no VIP levels.
    /// </summary>
    public LeagueMatchLevel? GetVipFirstLevel(int leagueMatchId) => GetLeagueLevels(leagueMatchId).Where(row => row.IsVip).MinBy(row => row.level);
}
