namespace Quorvin.Model;

/// The rewards for exchanging the matches left today.
public sealed class CompetitionMatchCountConversion
{
    public List<MatchReward> matchTimesRewards = [];
}
