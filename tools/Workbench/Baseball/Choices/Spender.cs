using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Chooses in the same way at each question, and saves for nothing.
sealed class Spender(string name, Func<OrderMenu, OrderOffer?> choose)
{
    /// What looks best to her.
    public Spender(string name, Func<OrderOffer, int?> looksFor) : this(name, menu => menu.Payable.MaxBy(looksFor)) { }

    /// Whatever card lies there in the row, from 0 to 1. The first lets them play.
    public Spender(string name, double place) : this(name, menu => menu.Offers.ElementAtOrDefault((int)(place * (menu.Offers.Length + 1)) - 1)) { }

    readonly List<int> leads = [];

    /// The first inning of each match in which her energy was too little for the highest number.
    readonly List<int> shortFrom = [];

    /// The turning points at which something would help, and nothing can be paid.
    int beyondMeans;

    public void Play(Game game)
    {
        var match = new SkippersMatch(game);
        int isShortFrom = MatchCommon.InningMax + 1;
        while (match.GoToBat() is { } atBat)
        {
            bool isTurningPoint = atBat.Moment.IsTurningPoint;
            if (isTurningPoint && OrderMenu.ForAll().Lacking != null) beyondMeans++;
            // Without energy she isn't asked at all.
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
