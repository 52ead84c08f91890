namespace Quorvin.Model;

/// The time at which the reward for all endings was claimed.
public sealed class AdventureCompletion
{
    public long endingCompleteRewardReceivedAt;
}
