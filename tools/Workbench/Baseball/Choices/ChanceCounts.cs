using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Whether the match asks the player at important moments, and the reasons if it doesn't.
sealed class ChanceCounts : Measure
{
    // In runs.
    const int Rally = 3;

    /// The best scoring chances of both sides at which an order helps.
    readonly List<(string School, bool IsLate, bool IsAsked)> chances = [];

    /// The positions of the runners in close matches, within two runs. Late chances are counted separately.
    readonly List<(string Where, bool IsAsked)> bases = [];

    /// Each half from the seventh inning on in which a single can score a run in a close match, and the reason if the player wasn't asked.
    readonly Dictionary<(int Match, int Half), string> tense = [];

    /// The halves in which the opponents score several runs, and whether the player was asked.
    readonly Dictionary<(int Match, int Half), bool> rallies = [];

    /// The late halves in which the lead has changed or the score was tied, and the reason if the player wasn't asked before.
    readonly List<string> turns = [];

    /// The important at-bats without a question, with all orders that would have helped.
    readonly List<string> silent = [];

    bool mightChoose;

    public override void Look(AtBatNow atBat, string school)
    {
        var moment = atBat.Moment;
        mightChoose = moment.IsLate && OrderMenu.ForAll().HasChoice;
        if (moment.IsTense && tense.GetValueOrDefault((Matches, moment.Half)) != "asked")
            tense[(Matches, moment.Half)] = atBat.IsAsked ? "asked" : WhyNot(OrderMenu.ForAll());
        if (!atBat.IsAsked && (moment.IsBig || moment.IsDeciding || moment.IsTense || !atBat.Bats && atBat.Runs > 0)) silent.Add(Describe(atBat));
        if (!OrderMenu.ForPlay().HasChoice) return;
        string where = moment.IsTense ? "scoring position late" : moment.HasScorer ? "scoring position" : moment.Runners > 0 ? "first" : "nobody";
        if (moment.IsClose) bases.Add((where, atBat.IsAsked));
        if (moment.IsTurningPoint) chances.Add((school, atBat.IsLate, atBat.IsAsked));
    }

    static string WhyNot(OrderMenu menu) => menu.IsWorthAStop ? "passed over" : menu.Lacking != null ? "nothing to pay" : "nothing helps";

    static string Describe(AtBatNow atBat)
    {
        var cards = LogicCore.GetValidTactics().Where(order => !order.IsLeftToBench).Select(order => new OrderOffer(order, new()))
            .Where(offer => offer.Gain > 0).Select(offer => $"{offer.Order.MasterTactic!.groupId}({offer.Order.Cost}) {offer.Gain}");
        return $"{(atBat.Bats ? "bat" : "field")} {atBat.Words}, {Context.AtBat.Batter.PlaceNow} bats, "
            + $"stakes {atBat.Moment.Stakes * 100:0}{(atBat.Moment.IsTurningPoint ? ", may turn" : "")}  {string.Join("  ", cards)}";
    }

    public override void Follow(AtBatNow atBat, SkippersMatch match)
    {
        if (!atBat.Bats && atBat.Runs >= Rally) rallies[(Matches, atBat.Moment.Half)] = match.HasAsked;
        if (atBat.Moment.IsLate && atBat.Now.playerScore.CompareTo(atBat.Now.rivalScore) != Math.Sign(match.Lead))
            turns.Add(match.HasAsked ? "asked" : mightChoose ? "passed over" : "nothing helps");
    }

    public override void Report()
    {
        Console.WriteLine("within two runs, where a card helps, asked with " + string.Join(", ", bases.GroupBy(at => at.Where).OrderBy(group => group.Key)
            .Select(group => $"{group.Key} {PerMatch(group.Count(at => at.IsAsked))} of {PerMatch(group.Count())}")));
        Console.WriteLine($"late close halves with runners: {tense.Values.Counted()}");
        Console.WriteLine($"a late lead gone or caught up, in halves: {turns.Counted()}");
        Console.WriteLine($"halves with {Rally} runs of the rivals or more: {rallies.Count}, asked in {rallies.Values.Count(isAsked => isAsked)}");
        foreach (var school in chances.GroupBy(chance => chance.School).OrderBy(school => school.Key))
            Console.WriteLine($"{school.Key,-6} great chances at which an order helps, asked early {Asked(school, isLate: false)}, "
                + $"late {Asked(school, isLate: true)}");
    }

    static string Asked(IEnumerable<(string School, bool IsLate, bool IsAsked)> chances, bool isLate)
    {
        var these = chances.Where(chance => chance.IsLate == isLate).ToList();
        return $"{these.Count(chance => chance.IsAsked)} of {these.Count}";
    }

    public override void Tell()
    {
        foreach (string moment in silent) Console.WriteLine($"not asked: {moment}");
    }
}
