namespace Quorvin.LocalServer;

/// What the weekly events need besides their tables.
public sealed class EventPlan
{
    public string[] scarecrowEffects = []; // what has changed at each of its levels
    public RankingPlan ranking = new();
    public ScarecrowPlan scarecrow = new();
    public CollectingPlan collecting = new();
    public ContestPlan contest = new();

    public sealed class RankingPlan
    {
        public double[] opponents = []; // by their places, as parts of the school's own strength
        public int pointsForBonus; // so many of them raise the score by 1 %
        public int mostBonus; // per mille
    }

    public sealed class ScarecrowPlan
    {
        public int freeTickets; // a day
        public int battersALevel;
        public int[] strengths = []; // by its levels
        public int[][] others = []; // what schools of some strengths reach in their best matches together
        public int strongestFeather;
    }

    public sealed class CollectingPlan
    {
        public int average; // of a school
        public int cut;
        public List<Find> finds = []; // take turns
        public List<Step> steps = [];

        public sealed class Find
        {
            public int chapter; // 0 for the newest one that is open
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
        public Dictionary<string, int> averages = []; // by the kinds of battle, of a school in the whole week
        public double least, most; // what others do of that
    }
}
