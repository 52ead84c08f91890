namespace Quorvin.Model;

/// The results of skipping a stage several times.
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
    public MatchReward ClubBudgetReward => new("PointResource::ClubBudget", MatchResult.ClubBudget, gainClubBudget);

    /// The total of all matches, including the rewards for cheers.
    public List<MatchReward> TotalRewards => [.. MatchReward.Merge([.. dropRewards.SelectMany(match => match.rewards), ClubBudgetReward, .. yellRewards])];

    public class SkipDropReward
    {
        public int matchNumber;
        public List<MatchReward> rewards = [];
    }
}
