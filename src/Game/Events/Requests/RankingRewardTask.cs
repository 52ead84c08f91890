namespace Quorvin.Network;

/// Takes the reward for the final place.
public class RankingRewardTask(uint rankingId) : ApiTask(Post, $"/rankings/{rankingId}/rewards");
