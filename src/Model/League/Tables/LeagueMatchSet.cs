/*
 * Describes a set of matches within a level, with its opponents, its episodes and the lines of its
 * boss. Whether it is the first, the last, a boss or a promotion set isn't stored, but derived by
 * comparing its order with the other sets of the level. The controller supplies those sets through
 * an index by level. The rule text and the episode conditions take their numbers and title from
 * the level's row.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_sets")]
public class LeagueMatchSet : MasterRecord
{
    public const string FirstTimeEpisodeConditionKey = "LeagueMatchSetFirstTimeEpisodeCondition";
    public const string ClearEpisodeConditionKey = "LeagueMatchSetClearEpisodeCondition";

    public int leagueMatchLevelId;
    /// <summary>
    /// The position within the level; only comparisons matter, so gaps in the numbering do no harm.
    /// </summary>
    public int order;
    /// <summary>
    /// Above 0 it marks a boss set, but only below the VIP levels; see IsBossSet.
    /// </summary>
    public int matchId; // the match against the boss
    public int enemyRangeId;
    public int firstTimeEpisodeId;
    public int clearEpisodeId;
    public string bossWord = "";
    public string drawWord = ""; // her line after a draw
    public string wonWord = ""; // her line after a victory, with her runs and the player's
    public int clearRewardGroupId;
    public string userHint = "";
    public int tacticGroupId; // an order that is more effective against her

    public LeagueMatchLevel? LevelMaster => Manager.Master.LeagueMatchLevel.Get(leagueMatchLevelId);
    public LeagueMatchEnemyRange? EnemyRange => Manager.Master.LeagueMatchEnemyRange.Get(enemyRangeId);

    /// The condition for clearing it.
    public string Rule => LevelMaster is not { } level ? ""
        : level.clearBorder < level.matchCount ? Localize.I.Format("LeagueMatchWinCountFormat", level.matchCount, level.clearBorder)
        : Localize.I.Format("LeagueMatchWinAllFormat", level.clearBorder);

    public Episode? ClearEpisode => Manager.Master.Episode.Get(clearEpisodeId);
    public LeagueMatch.EpisodeCondition? FirstTimeEpisodeCondition => Condition(firstTimeEpisodeId, FirstTimeEpisodeConditionKey);
    public LeagueMatch.EpisodeCondition? ClearEpisodeCondition => Condition(clearEpisodeId, ClearEpisodeConditionKey);

    public bool IsVipSet => LevelMaster is { IsVip: true };
    /// <summary>
    /// The comparison includes the set itself, hence &gt;= and not &gt;. With orders 1, 2 and 3,
    /// only the set with order 1 passes.
    /// </summary>
    public bool IsFirstSetInLevel => SetsOfLevel.All(other => other.order >= order);
    public bool IsLastSetInLevel => SetsOfLevel.All(other => other.order <= order);

    /// <summary>
    /// In VIP levels the last set is the boss set, whatever its matchId; below them a matchId
    /// decides, so a boss may also come before the last set.
    /// </summary>
    public bool IsBossSet => IsVipSet ? IsLastSetInLevel : matchId > 0;
    /// <summary>
    /// For VIP levels this equals IsBossSet. Below them, a boss set in the middle of a level is no
    /// promotion set.
    /// </summary>
    public bool IsPromotionSet => IsBossSet && IsLastSetInLevel;

    IReadOnlyList<LeagueMatchSet> SetsOfLevel => Manager.Master.LeagueMatchSet.GetByLevelId(leagueMatchLevelId);

    /// <summary>
    /// Passes the level's title and the set's order to the text, in this sequence; a missing level
    /// leaves the title empty. Null if there is no episode.
    /// </summary>
    LeagueMatch.EpisodeCondition? Condition(int episodeId, string key) => LeagueMatch.EpisodeCondition.Of(episodeId, key, LevelMaster?.LevelTitle ?? "", order);
}

public class MasterLeagueMatchSetController : Table<LeagueMatchSet>
{
    RowIndex<int, LeagueMatchSet> Levels => field ??= new(this, row => row.leagueMatchLevelId);

    public IReadOnlyList<LeagueMatchSet> GetByLevelId(int leagueMatchLevelId) => Levels.All(leagueMatchLevelId);
}
