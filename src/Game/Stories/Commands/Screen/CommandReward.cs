namespace Quorvin.Dirarorev;

/// Shows the rewards of the drama in a training run.
public sealed class CommandReward : DramaCommand
{
    protected override void Register() => AddLocking("reward", arguments => Manager.MainScene?.ShowRewards(arguments.Bool("background", otherwise: true)));
}
