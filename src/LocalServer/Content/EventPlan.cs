namespace Quorvin.LocalServer;

/// The settings of the weekly events that aren't in their tables.
public sealed class EventPlan
{
    public string[] scarecrowEffects = []; // the change at each of its levels
    public RankingPlan ranking = new();
    public ScarecrowPlan scarecrow = new();
    public CollectingPlan collecting = new();
    public ContestPlan contest = new();

    public sealed class RankingPlan
    {
        public double[] opponents = []; // by position, relative to the strength of the player's school
        public int pointsForBonus; // this many points raise the score by 1%
        public int mostBonus; // in tenths of a percent
    }

    public sealed class ScarecrowPlan
    {
        public int freeTickets; // per day
        public int battersALevel;
        public int[] strengths = []; // by level
        public int[][] others = []; // the total best scores of schools with certain strengths
        public int strongestFeather;
    }

    public sealed class CollectingPlan
    {
        public int average; // per school
        public int cut;
        public List<Find> finds = []; // used in turn
        public List<Step> steps = [];

        public sealed class Find
        {
            public int chapter; // 0 for the latest unlocked one
            public string giftableType = "";
            public int giftableId;
        }

        public sealed class Step
        {
            public int amount;
            public List<MatchReward> rewards = [];
        }
    }

    public sealed class ContestPlan
    {
        public Dictionary<string, int> averages = []; // by kind of battle, for one school in the whole week
        public double least, most; // the range of other schools, relative to the average
    }
}
