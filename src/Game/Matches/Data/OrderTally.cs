namespace Quorvin.Match.Data;

/// The skipper's orders of a match, and what has come of them.
public sealed class OrderTally
{
    readonly List<OrderCall> calls = [];

    public IReadOnlyList<OrderCall> Calls => calls;

    /// What the last play has decided or done for one of them.
    public OrderNews? News { get; private set; }

    public void Add(OrderCall call) => calls.Add(call);

    /// The last one that was given for this batter.
    public Model.Master.Tactic? SignFor(IUsableAtBat play) => calls.FindLast(call => call.IsFor(play))?.Order;

    public void See(IUsableAtBat play)
    {
        News = null;
        bool hasScored = false;
        for (int i = calls.Count - 1; i >= 0 && (calls[i].Inning, calls[i].IsTop) == (play.InningNumber, play.TopFlag); i--)
        {
            var call = calls[i];
            bool isOpen = call.HasWorked == null;
            var news = call.See(play);
            if (isOpen && call is { IsOwnTurn: true, HasWorked: true })
            {
                if (hasScored) call.ShareRuns();
                hasScored = true;
            }
            News ??= news;
        }
    }

    /// As many as the orders have been praised for.
    public int Runs => calls.Where(call => call is { IsOwnTurn: true, HasWorked: true }).SelectMany(call => call.ScoringPlays).Distinct().Sum(play => play.Point());

    /// Empty where none was given.
    public string Words
    {
        get
        {
            int worked = calls.Count(call => call.HasWorked == true), runs = Runs;
            return calls.Count == 0 ? "" : Localize.I.Format(worked == 0 ? "MatchResultOrdersGiven" : runs == 0 ? "MatchResultOrders" : "MatchResultOrdersRuns", calls.Count, worked, runs);
        }
    }
}
