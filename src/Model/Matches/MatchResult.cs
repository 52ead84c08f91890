namespace Quorvin.Model;

public class MatchResult
{
    public const int ClubBudget = 3;

    public int gainYell;
    public List<MatchYellDetail> gainYellDetails = [];
    public int enemyGradeBonus;
    public int gainCharacterExp;
    public int gainYouthPoint;
    public int bonusRate;
    public int gainClubBudget;
    public List<MatchReward>? dropRewards;
    public List<AdventureItemInfo> rewards = [];
    public List<MatchReward> yellRewards = [];
    public List<MatchReward> rankRewards = []; // for the new school rank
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
    public LeagueMatchCareerStatisticElement? careerStatistic; // for the current level of the league
    public TrustPointDetails? trustPointDetails;
    public bool isClearWinCondition;

    /// In a match on a journey, the rewards are separate items.
    public List<MatchReward> DropRewards => dropRewards ?? [.. rewards.Select(reward => reward.ToMatchReward())];

    /// The club budget from the match, in the format of a reward.
    public IEnumerable<MatchReward> Budget => gainClubBudget > 0 ? [new("PointResource::ClubBudget", ClubBudget, gainClubBudget)] : [];

    static int Medal => SharedConstants.I.leagueMatch.vipTopMedal.itemMedalId;

    IEnumerable<MatchReward> ChallengeRewards => vipTopChallengeRewardMedalNum > 0 ? [new("Item::Medal", Medal, vipTopChallengeRewardMedalNum)] : [];

    /// The player's direct gains, without the presents.
    public List<MatchReward> DirectEarnRewards =>
        [.. DropRewards, .. rankRewards, .. dailyRewards, .. setClearRewards, .. ChallengeRewards,
            .. vipRateRewards.Where(reward => reward.giftableId == Medal)];

    /// All rewards of the match, with equal ones combined.
    public List<MatchReward> AllRewards =>
    [
        .. DropRewards, .. rankRewards, .. dailyRewards, .. ChallengeRewards, .. firstWinRewards, .. yellRewards, .. classPromotionRewards,
        .. matchTimesRewards,
        .. setClearRewards, .. vipRateRewards, .. vipSetRewards, .. vipBossRewards,
        .. vipTopCountRewardEpithetIds.Select(id => new MatchReward("Epithet", id, 1)),
    ];
}
