namespace Quorvin.LocalServer;

/// What a match gives besides its cheers.
public sealed class MatchRules
{
    public double lossFactor;
    public Shares youthPoint = new();
    public RankUp rankUp = new();
    public int pocketMoneyPerMatch;

    /// Of what a win gives.
    public sealed class Shares
    {
        public double draw, loss;
    }

    public sealed class RankUp
    {
        public int star;
    }
}
