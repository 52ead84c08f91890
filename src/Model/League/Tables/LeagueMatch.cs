/*
 * Describes a league and collects the episodes of its levels and sets, each with the text of its
 * condition. The list is rebuilt from the tables at each access, with a level's own episode ahead
 * of those of its sets.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_matches")]
public class LeagueMatch : MasterRecord
{
    public string title = "";
    public string description = "";
    public int dailyRewardGroupId;
    public int maxVipRate;
    public int scheduleId;

    public IReadOnlyList<LeagueMatchLevel> Levels => Manager.Master.LeagueMatchLevel.GetLeagueLevels(id);

    /// The conditions for the episodes of the league, in order.
    public List<EpisodeCondition> EpisodeConditions =>
    [
        .. Levels.SelectMany(level => level.Sets.SelectMany(set => new[] { set.FirstTimeEpisodeCondition, set.ClearEpisodeCondition })
            .Prepend(level.FirstTimeEpisodeCondition)).OfType<EpisodeCondition>(),
    ];

    /// <summary>
    /// Pairs an episode with its finished text; Of returns null for ids below 1, which
    /// EpisodeConditions then filters out.
    /// </summary>
    public sealed class EpisodeCondition(int episodeId, string description)
    {
        public readonly int episodeId = episodeId;
        public readonly string episodeConditionDescription = description;

        /// Null for other episodes.
        internal static EpisodeCondition? Of(int episodeId, string key, params object[] values) =>
            episodeId < 1 ? null : new(episodeId, Localize.I.Format(key, values));
    }
}
