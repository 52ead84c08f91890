namespace Quorvin.Model;

/// When the reward for all endings was taken.
public sealed class AdventureCompletion
{
    public long endingCompleteRewardReceivedAt;
}
