namespace Quorvin.LocalServer;

/// The school's data for the latest round of each event.
public sealed class EventBook
{
    public RankingEntry ranking = new();
    public ScarecrowEntry scarecrow = new();
    public CollectingEntry collecting = new();
    public ContestEntry contest = new();

    // The free tickets, which expire at the end of the day.
    public DayCount rankingTickets = new(), scarecrowTickets = new();
    public DayCount rankingMatches = new();

    public Entry Of(WeeklyEvent what) => what switch
    {
        WeeklyEvent.Ranking => ranking,
        WeeklyEvent.Scarecrow => scarecrow,
        WeeklyEvent.Collecting => collecting,
        WeeklyEvent.Contest => contest,
    };

    /// Replaces the data of the previous round.
    public Entry Begin(EventRound round) => round.Event switch
    {
        WeeklyEvent.Ranking => ranking = new() { round = round.Number },
        WeeklyEvent.Scarecrow => scarecrow = new() { round = round.Number },
        WeeklyEvent.Collecting => collecting = new() { round = round.Number },
        WeeklyEvent.Contest => contest = new() { round = round.Number },
    };

    public abstract class Entry
    {
        public int round;
        public long receivedAt; // Unix seconds; 0 while the rewards are unclaimed
    }

    public sealed class RankingEntry : Entry
    {
        public List<int> best = [];
        public int points; // the total of all matches
        public List<Opponent> opponents = [];
        public long matchMadeAt;

        // The current match.
        public int bonus; // in tenths of a percent
        public int scoreLimit;
    }

    public sealed class Opponent
    {
        public int school;
        public int strength;
        public bool batFirst; // the player's team
        public int weather;
    }

    public sealed class ScarecrowEntry : Entry
    {
        public int matches;
        public List<int> best = [], bestFeather = [];
        public bool isFeather; // for the current match
    }

    public sealed class CollectingEntry : Entry
    {
        public int amount;
        public ulong seen; // the total at the last visit
    }

    public sealed class ContestEntry : Entry
    {
        public int teamId;
        public int youthRank; // when the school joined
        public Dictionary<int, int> progress = []; // by kind of battle
    }
}
