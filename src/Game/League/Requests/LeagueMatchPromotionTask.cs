/*
 * Loads the levels reached by promotion, with a flag for each reward already taken. Both queries
 * go through Levels, so without an answer they find nothing.
 */
namespace Quorvin.Network;

/// The levels to which the player has risen.
public class LeagueMatchPromotionTask() : ApiTask<LeagueMatchPromotionTask.Response>(Get, "/league_match/levels/promotions")
{
    public sealed class Response
    {
        public List<LeagueMatchPromotedLevel> leagueMatchPromotedLevels = [];
    }

    public sealed class LeagueMatchPromotedLevel
    {
        public int leagueMatchLevelId;
        public bool rewardReceived;
    }

    List<LeagueMatchPromotedLevel> Levels => Answer?.leagueMatchPromotedLevels ?? [];

    /// <summary>
    /// Also false for a level that the answer does not list.
    /// </summary>
    public bool AlreadyReceivedPromotionReward(int levelId) => Levels.Exists(level => level.leagueMatchLevelId == levelId && level.rewardReceived);

    public List<int> GetPromotedLevelIds() => Levels.ConvertAll(level => level.leagueMatchLevelId);
}
