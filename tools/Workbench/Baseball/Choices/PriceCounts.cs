using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// The gain from the cards of each price, and whether an expensive one is worth considering.
sealed class PriceCounts : Measure
{
    // In energy.
    const int Middle = 3, Dear = 5;

    // In percent.
    const int Clearly = 4;

    static readonly string[] Prices = ["cheap", "middle", "dear"];

    /// The highest gain for each price, null when no card has it.
    readonly List<(string Moment, int?[] Gains)> questions = [];

    public override void Weigh(AtBatNow atBat, string school, OrderMenu menu)
    {
        var gains = new int?[Prices.Length];
        foreach (var price in menu.Offers.Where(offer => !offer.Order.Substitution).GroupBy(offer => PriceOf(offer.Order.Cost)))
            gains[price.Key] = price.Max(offer => offer.Gain);
        string moment = atBat.Moment.IsInLastInning ? "last inning" : atBat.Moment.HasScorer ? "runner on second or third" : "else";
        questions.Add(($"{(atBat.Bats ? "bat" : "field")}, {moment}", gains));
    }

    static int PriceOf(int cost) => cost < Middle ? 0 : cost < Dear ? 1 : 2;

    public override void Report()
    {
        foreach (var group in questions.GroupBy(question => question.Moment, question => question.Gains).OrderBy(group => group.Key))
            Console.WriteLine($"{group.Key}: " + string.Join(", ", Prices.Select((price, i) =>
                $"{price} {group.Average(gains => gains[i]):+0.0;-0.0} at {group.Percent(gains => gains[i] != null)}"))
                + $"; the dear one clearly more than the others at {group.Percent(gains => gains[2] >= (gains[..2].Max() ?? 0) + Clearly)}");
    }
}
