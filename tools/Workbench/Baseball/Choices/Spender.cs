using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// Takes what looks best in one way at each question, and saves for nothing.
sealed class Spender(string name, Func<OrderOffer, int?> looksFor)
{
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
            if (atBat.IsAsked) match.Ask(() => OrderMenu.ForPlay().Payable.MaxBy(looksFor)?.Order);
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
