/*
 * Claims the promotion reward of the level whose id is given and offers the gifts as
 * GiftableReward objects.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Takes the reward for rising to a level.
public class LeagueMatchPromotionReceiveTask(int currentLevelId)
    : ApiTask<LeagueMatchPromotionReceiveTask.RewardResponse>(Post, $"/league_match/levels/{currentLevelId}/rewards")
{
    public sealed class RewardResponse
    {
        public List<GiftResponse> leagueMatchLevelPromoteRewards = [];
    }

    /// <summary>
    /// Empty without an answer. Each read converts the gifts again.
    /// </summary>
    public List<GiftableReward> Response => Answer?.leagueMatchLevelPromoteRewards.ConvertAll(gift => new GiftableReward(gift)) ?? [];
}
