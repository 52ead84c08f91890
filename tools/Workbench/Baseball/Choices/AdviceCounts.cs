using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// How often the order in the notes on the opponent is useful.
sealed class AdviceCounts(int scouted) : Measure
{
    /// The matches in which a question has offered it.
    readonly HashSet<int> advised = [];

    /// For each question at which it helps: how often the opponents have seen it, its gain, that of the best other
    /// play, whether it is among the cards, and whether a card that costs no more is better.
    readonly List<(int Seen, int Gain, int Other, bool IsCard, bool IsOutdone)> advice = [];

    public override void Weigh(AtBatNow atBat, string school, OrderMenu menu)
    {
        if (Array.Exists(menu.Offers, offer => offer.IsFor(scouted))) advised.Add(Matches);
        OrderOffer[] plays = [.. menu.Offers.Concat(menu.Others).Where(offer => offer is { Gain: > 0, Order.Substitution: false })];
        if (Array.Find(plays, offer => offer.IsFor(scouted)) is not { } named) return;
        advice.Add((named.Order.TimesSeen, named.Gain ?? 0, plays.Where(card => card != named).Max(card => card.Gain) ?? 0, menu.Offers.Contains(named),
            Array.Exists(menu.Offers, card => card != named && !card.Order.Substitution && card.Order.Cost <= named.Order.Cost && card.Gain >= named.Gain)));
    }

    public override void Report()
    {
        Console.WriteLine($"what the notes name is offered in {advised.Count} of {Matches} matches");
        if (advice.Count > 0)
            Console.WriteLine($"it helps at {PerMatch(advice.Count)} questions a match: among the cards {advice.Percent(card => card.IsCard)}, "
                + $"beaten by a card that costs no more {advice.Percent(card => card.IsOutdone)}, "
                + $"brings most {advice.Percent(card => card.Gain >= card.Other)}");
        foreach (var times in advice.GroupBy(card => card.Seen).OrderBy(times => times.Key))
            Console.WriteLine($"  seen {times.Key} times: {times.Count(),3} questions, {times.Average(card => card.Gain):+0.0} "
                + $"beside {times.Average(card => card.Other):+0.0}, brings most {times.Percent(card => card.Gain >= card.Other)}, "
                + $"beaten {times.Percent(card => card.IsOutdone)}");
    }
}
