namespace Quorvin.LocalServer;

/// A match that ends as the tutorial wants it, batter by batter.
public sealed class LessonMatch
{
    // Singles on which the runner comes home from second. No order changes the other one: the story needs its run.
    const char Daring = 'r', Fate = 'R';

    // It brings the same run in from third.
    const char FatefulFly = 'F';

    // A single on which each runner takes one base.
    const char Careful = 'i';

    // With the second one the runners move up.
    const char Grounder = 'g', SlowGrounder = 'm', LongFly = 'l';

    // By the numbers of the match scripts.
    static readonly Dictionary<char, int> Results = new()
    {
        ['1'] = 1, [Daring] = 1, [Careful] = 1, [Fate] = 1, ['2'] = 2, ['3'] = 3, ['H'] = 4, ['w'] = 5, ['o'] = 6, [Grounder] = 6,
        [SlowGrounder] = 6, [LongFly] = 6, ['k'] = 7, ['x'] = 10, ['f'] = 14, [FatefulFly] = 14, ['d'] = 15, ['b'] = 16,
    };

    public int match;
    public string[] plays = [];

    /// By step, what the player may order there, each with the plays that follow if it changes them. Even steps come before an at-bat,
    /// odd ones when a runner has stolen before it.
    public Dictionary<int, Dictionary<int, string>> orders = [];

    /// Added to those of the rival's girls: here they are the club's equals, or the odds would give the end away.
    public int levels, pitcherLevels;

    /// All that the player is asked to choose from.
    public IEnumerable<int> Tactics => orders.Values.SelectMany(choice => choice.Keys).Distinct();

    /// Every step has its place: before any other, all orders would be offered.
    public Dictionary<int, ForcedStep> Steps()
    {
        var steps = new Dictionary<int, ForcedStep>();
        foreach (char play in string.Concat(plays).Replace("/", ""))
        {
            var choice = orders.GetValueOrDefault(steps.Count);
            steps[steps.Count + 1] = new()
            {
                tactics = choice?.Keys.ToArray() ?? [],
                plays = choice?.Values.Select(plays => plays.Select(Step).ToArray()).ToArray() ?? [],
            };
            steps[steps.Count + 1] = Step(play);
            if (orders.TryGetValue(steps.Count - 1, out var afterSteal)) steps[steps.Count].tactics = [.. afterSteal.Keys];
        }
        return steps;
    }

    static ForcedStep Step(char play) => new() { result = Results[play], isDaring = play is Daring or Fate or SlowGrounder, isCareful = play == Careful,
        isGrounder = play is Grounder or SlowGrounder, isLongFly = play == LongFly, isFate = play is Fate or FatefulFly };
}
