namespace Quorvin.Dialog;

/// Shows the reward for reading a story on the steps.
public sealed class StairStoryStageFirstRewardDialog : RewardDialog<StairStoryStageFirstRewardDialog, List<MatchReward>>
{
    public override void Show(List<MatchReward> argument) => Reveal(argument.Select(reward => new GiftableReward(reward)));
}
