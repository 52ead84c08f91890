namespace Quorvin.Model;

/// What rising to a class brings.
public sealed class CompetitionClassPromotion
{
    public List<Master.CompetitionClassReward> classPromotionRewards = [];
}
