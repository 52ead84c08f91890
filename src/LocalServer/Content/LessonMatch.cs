namespace Quorvin.LocalServer;

/// A match with a fixed course for the tutorial, batter by batter.
public sealed class LessonMatch
{
    // Singles on which the runner scores from second. No order can change the second kind, because the story needs its run.
    const char Daring = 'r', Fate = 'R';

    // Brings the same run in from third.
    const char FatefulFly = 'F';

    // A single on which each runner advances one base.
    const char Careful = 'i';

    // On the second one, the runners advance.
    const char Grounder = 'g', SlowGrounder = 'm', LongFly = 'l';

    // By the numbers in the match scripts.
    static readonly Dictionary<char, int> Results = new()
    {
        ['1'] = 1, [Daring] = 1, [Careful] = 1, [Fate] = 1, ['2'] = 2, ['3'] = 3, ['H'] = 4, ['w'] = 5, ['o'] = 6, [Grounder] = 6,
        [SlowGrounder] = 6, [LongFly] = 6, ['k'] = 7, ['x'] = 10, ['f'] = 14, [FatefulFly] = 14, ['d'] = 15, ['b'] = 16,
    };

    public int match;
    public string[] plays = [];

    /// The possible orders at each step, with the following plays if the order changes them. Even steps
    /// come before an at-bat, odd ones when a runner has stolen a base before it.
    public Dictionary<int, Dictionary<int, string>> orders = [];

    /// The least energy at some of these steps, so that the player can give an order there whatever she has spent before.
    public Dictionary<int, int> energy = [];

    /// Added to the values of the opposing players, to make them as strong as the club. Otherwise the probabilities would reveal the result.
    public int levels, pitcherLevels;

    /// All orders that the player can choose in the match.
    public IEnumerable<int> Tactics => orders.Values.SelectMany(choice => choice.Keys).Distinct();

    /// Every step needs an entry, because without one all orders would be available.
    public Dictionary<int, ForcedStep> Steps()
    {
        var steps = new Dictionary<int, ForcedStep>();
        foreach (char play in string.Concat(plays).Replace("/", ""))
        {
            var choice = orders.GetValueOrDefault(steps.Count);
            steps[steps.Count + 1] = new()
            {
                energy = energy.GetValueOrDefault(steps.Count),
                tactics = choice?.Keys.ToArray() ?? [],
                plays = choice?.Values.Select(plays => plays.Select(Step).ToArray()).ToArray() ?? [],
            };
            steps[steps.Count + 1] = Step(play);
            if (orders.TryGetValue(steps.Count - 1, out var afterSteal)) steps[steps.Count].tactics = [.. afterSteal.Keys];
        }
        return steps;
    }

    static ForcedStep Step(char play) => new()
    {
        result = Results[play],
        isDaring = play is Daring or Fate or SlowGrounder,
        isCareful = play == Careful,
        isGrounder = play is Grounder or SlowGrounder,
        isLongFly = play == LongFly,
        isFate = play is Fate or FatefulFly,
    };
}
