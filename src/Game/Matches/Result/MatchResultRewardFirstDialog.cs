namespace Quorvin.Scene.MatchResult;

/// What there was for clearing a stage.
public sealed class MatchResultRewardFirstDialog : RewardDialog<MatchResultRewardFirstDialog, MatchResultScene.Argument>
{
    public override void Show(MatchResultScene.Argument argument) => rewards.Show(argument.Result?.firstWinRewards ?? []);
}
