namespace Quorvin.LocalServer;

/// What a match gives besides its cheers.
public sealed class MatchRules
{
    public double lossFactor;
    public Shares youthPoint = new();
    public RankUp rankUp = new();
    public int pocketMoneyPerMatch;
    public SkipRules skip = new();
    public FestivalRules festival = new();
    public BonusRules bonus = new();

    /// Of what a win gives.
    public sealed class Shares
    {
        public double draw, loss;
    }

    public sealed class RankUp
    {
        public int star;
    }

    public sealed class SkipRules
    {
        public int free; // each day, without a ticket
        public int cheers; // each time
    }

    /// How often a festival can be won in a day, and what it costs to win more.
    public sealed class FestivalRules
    {
        public int wins;
        public int recoverStars, recoverWins, recoverTimes;

        /// Of the year in which home invites to a festival; it can be played in all others, too.
        public Dictionary<int, int[]> months = [];
    }

    /// For some days a chapter brings more youth points.
    public sealed class BonusRules
    {
        public int days;
        public int rate; // per mille
    }
}
