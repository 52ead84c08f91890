namespace Quorvin.Model;

/// What a stage has brought that was skipped several times.
public class MatchSkipResult
{
    public User? user;
    public int gainYouthPoint;
    public int gainYell;
    public List<SkipDropReward> dropRewards = [];
    public ulong gainCharacterExp;
    public int gainClubBudget;
    public TrustPointDetails? trustPointDetails;
    public List<MatchReward> yellRewards = [];
    public int stadiumId;

    public int SkipCount => dropRewards.Count;
    public IEnumerable<SkipDropReward> DropRewards => dropRewards.OrderBy(match => match.matchNumber);
    public MatchReward ClubBudgetReward => new() { giftableType = "PointResource::ClubBudget", giftableId = 3, quantity = gainClubBudget };

    /// Equal things of all matches together.
    public List<MatchReward> TotalDropRewards =>
    [
        .. dropRewards.SelectMany(match => match.rewards).GroupBy(reward => (reward.giftableType, reward.giftableId))
            .Select(same => new MatchReward
            {
                giftableType = same.Key.giftableType,
                giftableId = same.Key.giftableId,
                quantity = same.Sum(reward => reward.quantity),
            }),
        ClubBudgetReward,
    ];

    public class SkipDropReward
    {
        public int matchNumber;
        public List<MatchReward> rewards = [];
    }
}
