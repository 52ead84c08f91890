/*
 * Claims the class rewards, offers them as match rewards and records the claim in the tournament's
 * status.
 */
using Quorvin.Model;

namespace Quorvin.Network.Competition;

/// Takes the rewards for rising to a class.
public class CompetitionClassPromotionTask(int competitionId)
    : ApiTask<CompetitionClassPromotionTask.Response>(Post, $"/competitions/{competitionId}/rewards/class_promotion")
{
    public sealed class Response
    {
        public List<PromotionReward> classPromotionRewards = [];
    }

    public sealed class PromotionReward
    {
        public int competitionClassId;
        public string giftableType = "";
        public int giftableId;
        public int amount;

        /// <summary>
        /// Only the amount changes its name, to quantity; the class id is dropped because a match
        /// reward is created without it.
        /// </summary>
        public MatchReward ToMatchReward() => new() { giftableType = giftableType, giftableId = giftableId, quantity = amount };
    }

    /// <summary>
    /// Empty without an answer, so callers can loop over it unchecked.
    /// </summary>
    public List<MatchReward> Rewards => Answer?.classPromotionRewards.ConvertAll(reward => reward.ToMatchReward()) ?? [];

    protected override void UpdateModel() => Player.Competition.GetCompetitionById(competitionId)?.Status?.UpdateReceivedClassUpReward();
}
