namespace Quorvin.Match.Game;

public static class Constant
{
    public enum Team { Ally, Enemy }

    public enum Memberlist { AllyCurrent, AllyBench, EnemyCurrent, EnemyBench }

    /// The side of the plate from which somebody bats.
    public enum RL { R, L }
}
