namespace Quorvin.Model;

/// The rewards for reaching a class.
public sealed class CompetitionClassPromotion
{
    public List<Master.CompetitionClassReward> classPromotionRewards = [];
}
