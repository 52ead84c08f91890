namespace Quorvin.LocalServer;

/// The rewards of a match, except for its cheers.
public sealed class MatchRules
{
    public double lossFactor; // the part of experience and budget that a match without a victory brings
    public Shares youthPoint = new();
    public RankUp rankUp = new();
    public int pocketMoneyPerMatch;
    public SkipRules skip = new();
    public FestivalRules festival = new();
    public BonusRules bonus = new();

    /// Fractions of the rewards for a victory.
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
        public int free; // per day, without a ticket
        public int cheers; // for each skip
    }

    /// How many victories in a festival count per day, and the price of further ones.
    public sealed class FestivalRules
    {
        public int wins;
        public int recoverStars, recoverWins, recoverTimes;

        /// The months in which the home screen points at a festival; it can be played in all others, too.
        public Dictionary<int, int[]> months = [];
    }

    /// For some days a chapter brings more points for the school rank.
    public sealed class BonusRules
    {
        public int days;
        public int rate; // in tenths of a percent
    }
}
