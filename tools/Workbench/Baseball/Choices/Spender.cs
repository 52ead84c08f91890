using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// A player who uses the same strategy at each question, without saving energy.
sealed class Spender(string name, Func<OrderMenu, OrderOffer?> choose)
{
    /// Always chooses the card with the highest number.
    public Spender(string name, Func<OrderOffer, int?> looksFor) : this(name, menu => menu.Payable.MaxBy(looksFor)) { }

    /// Always chooses the card at a fixed position in the row, from 0 to 1. The first option gives no order.
    public Spender(string name, double place) : this(name, menu => menu.Offers.ElementAtOrDefault((int)(place * (menu.Offers.Length + 1)) - 1)) { }

    readonly List<int> leads = [];

    /// The first inning of each match in which she couldn't pay for the card with the highest number.
    readonly List<int> shortFrom = [];

    /// The turning points at which a card would help, but she can't pay for any.
    int beyondMeans;

    public void Play(Game game)
    {
        var match = new SkippersMatch(game);
        int isShortFrom = MatchCommon.InningMax + 1;
        while (match.GoToBat() is { } atBat)
        {
            bool isTurningPoint = atBat.Moment.IsTurningPoint;
            if (isTurningPoint && OrderMenu.ForAll().Lacking != null) beyondMeans++;
            // Without energy she isn't asked.
            if ((atBat.IsAsked || isTurningPoint) && !CanPayHighest()) isShortFrom = Math.Min(isShortFrom, atBat.Inning);
            if (atBat.IsAsked) match.Ask(() => choose(OrderMenu.ForPlay()) is { Order: { EnoughCost: true } order } ? order : null);
            match.Play();
            match.GoOn();
        }
        leads.Add(match.Lead);
        shortFrom.Add(isShortFrom);
    }

    static bool CanPayHighest()
    {
        var outlook = new AtBatOutlook();
        var highest = LogicCore.GetValidTactics().Where(order => order is { IsLeftToBench: false, Substitution: false })
            .MaxBy(order => outlook.Of(order)?.Main.Gain);
        return highest is not { EnoughCost: false };
    }

    public void Report() => Console.WriteLine($"{name,-18} {leads.Leads()}; {(double)beyondMeans / leads.Count:0.0} turning points a match at which nothing "
        + $"can be paid; too little energy from inning {shortFrom.Counted(inning => inning > MatchCommon.InningMax ? "never" : $"{inning}")}");
}
