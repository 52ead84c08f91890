namespace Quorvin.Match.Game;

public static class Constant
{
    /// The side of the plate from which somebody bats.
    public enum RL { R, L }
}
