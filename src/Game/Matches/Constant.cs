namespace Quorvin.Match.Game;

public static class Constant
{
    /// The side of the plate on which a batter stands.
    public enum RL { R, L }
}
