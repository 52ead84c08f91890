namespace Quorvin.LocalServer;

/// What the school has done in the latest round of each event.
public sealed class EventBook
{
    public RankingEntry ranking = new();
    public ScarecrowEntry scarecrow = new();
    public CollectingEntry collecting = new();
    public ContestEntry contest = new();

    // The free ones. They lapse with the day.
    public DayCount rankingTickets = new(), scarecrowTickets = new();
    public DayCount rankingMatches = new();

    public Entry Of(WeeklyEvent what) => what switch
    {
        WeeklyEvent.Ranking => ranking,
        WeeklyEvent.Scarecrow => scarecrow,
        WeeklyEvent.Collecting => collecting,
        WeeklyEvent.Contest => contest,
    };

    /// The new round takes the place of the one before.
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
        public long receivedAt; // Unix seconds; 0 while the rewards wait
    }

    public sealed class RankingEntry : Entry
    {
        public List<int> best = [];
        public int points; // of all matches
        public List<Opponent> opponents = [];
        public long matchMadeAt;

        // The match that is being played.
        public int bonus; // per mille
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
        public bool isFeather; // the match that is being played
    }

    public sealed class CollectingEntry : Entry
    {
        public int amount;
        public ulong seen; // the total at the last look
    }

    public sealed class ContestEntry : Entry
    {
        public int teamId;
        public int youthRank; // at the entry
        public Dictionary<int, int> progress = []; // by battles
    }
}
