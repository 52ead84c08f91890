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
        int runs = IsOwnSqueeze(play) ? 0 : play.Point();
        for (int i = calls.Count - 1; i >= 0 && (calls[i].Inning, calls[i].IsTop) == (play.InningNumber, play.TopFlag); i--)
        {
            if (calls[i].See(play, ref runs) is { } news && (News == null || News.IsPlain && !news.IsPlain)) News = news;
        }
    }

    /// Nobody had ordered it for her: that run is the batter's, whatever was called before.
    bool IsOwnSqueeze(IUsableAtBat play) => play is { IsPlayerTurn: true } && play.IsSacrificeBunt() && !calls.Exists(call => call.IsFor(play));

    /// Empty where none was given.
    public string Words
    {
        get
        {
            var worked = calls.FindAll(call => call.HasWorked == true);
            int runs = worked.Sum(call => call.Runs);
            return calls.Count == 0 ? "" : Localize.I.Format(worked.Count == 0 ? "MatchResultOrdersGiven" : runs == 0 ? "MatchResultOrders" : "MatchResultOrdersRuns",
                calls.Count, worked.Count, runs);
        }
    }
}
