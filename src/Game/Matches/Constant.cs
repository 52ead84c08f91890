namespace Quorvin.Match.Game;

public static class Constant
{
    public enum Team { Ally, Enemy }

    /// The side of the plate from which somebody bats.
    public enum RL { R, L }
}
