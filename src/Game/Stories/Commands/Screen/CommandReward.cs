namespace Quorvin.Dirarorev;

/// Shows what the drama brings to a training run.
public sealed class CommandReward : DramaCommand
{
    protected override void Register() => AddLocking("reward", arguments => Manager.MainScene?.ShowRewards(arguments.Bool("background", otherwise: true)));
}
