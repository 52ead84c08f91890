using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Whether the next run and a big inning ask for different cards, and which of them wins more matches.
sealed class AimCounts : Measure
{
    /// What each card adds to the chance to win, in percent: the best for the next run, the best for a big inning, and the best of all.
    readonly List<(int Lead, double Safe, double Big, double Most)> questions = [];

    int asked;

    public override void Weigh(AtBatNow atBat, string school, OrderMenu menu)
    {
        OrderOffer[] cards = [.. menu.Payable.Where(offer => offer is { Order.Substitution: false, Brings.Big: not null })];
        if (cards.Length == 0) return;
        asked++;
        var (safe, big) = (cards.MaxBy(card => card.Gain)!, cards.MaxBy(card => card.BigGain)!);
        if (safe != big) questions.Add((atBat.Moment.Lead, safe.Brings!.Worth, big.Brings!.Worth, cards.Max(card => card.Brings!.Worth)));
    }

    public override void Report()
    {
        Console.WriteLine($"one run or a big inning: two cards at {questions.Count} of {asked} questions");
        foreach (var group in questions.GroupBy(question => Math.Sign(question.Lead)).OrderBy(group => group.Key))
            Console.WriteLine($"  {(group.Key < 0 ? "behind" : group.Key > 0 ? "ahead" : "level"),-6}  the safe run wins more at {group.Percent(one => one.Safe > one.Big)}; "
                + $"always the safe one costs {group.Average(one => one.Most - one.Safe):0.00} percent of a win each time, always the big one {group.Average(one => one.Most - one.Big):0.00}");
    }
}
