namespace Quorvin.Network;

/// Takes the reward for the final place.
public class ScarecrowRewardTask(uint id) : ApiTask(Post, $"/scarecrows/{id}/rewards");
