namespace Quorvin.Model;

/// What a stage has brought that was skipped several times.
public partial class MatchSkipResult
{
    public User? user;
    public int gainYouthPoint;
    public List<SkipDropReward> dropRewards = [];
    public ulong gainCharacterExp;
    public int gainClubBudget;
    public TrustPointDetails? trustPointDetails;
    public List<MatchReward> yellRewards = [];
    public int stadiumId;

    public class SkipDropReward
    {
        public int matchNumber;
        public List<MatchReward> rewards = [];
    }
}
