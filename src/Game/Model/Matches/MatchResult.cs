/*
 * Gathers what a match has brought, with the rewards split by what earned them.
 */
namespace Quorvin.Model;

public partial class MatchResult
{
    /// <summary>
    /// ItemObtainingRouteController adds this to the total from before the match.
    /// </summary>
    public int gainYell;
    public List<MatchYellDetail> gainYellDetails = [];
    public int enemyGradeBonus;
    public int gainCharacterExp;
    public int gainYouthPoint;
    public int bonusRate;
    public int gainClubBudget;
    /// <summary>
    /// The one reward list here that may be null, so check it before walking it.
    /// </summary>
    public List<MatchReward>? dropRewards = [];
    public List<MatchReward> yellRewards = [];
    /// <summary>
    /// A list with entries tells ItemObtainingRouteController to mark the stage as cleared.
    /// </summary>
    public List<MatchReward> firstWinRewards = [];
    public List<MatchReward> classPromotionRewards = [];
    public List<MatchReward> matchTimesRewards = [];
    public List<MatchReward> setClearRewards = [];
    public List<MatchReward> dailyRewards = [];
    public List<MatchReward> vipRateRewards = [];
    public List<MatchReward> vipSetRewards = [];
    public List<MatchReward> vipBossRewards = [];
    public List<int> vipTopCountRewardEpithetIds = [];
    public int vipTopChallengeRewardMedalNum;
    public List<uint> releaseEpisodeIds = [];
    public TrustPointDetails? trustPointDetails;
    public bool isClearWinCondition;
    public uint gotClearStars;
}
