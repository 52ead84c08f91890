namespace Quorvin.Model;

/// What the matches left today bring without being played.
public sealed class CompetitionMatchCountConversion
{
    public List<MatchReward> matchTimesRewards = [];
}
