namespace Quorvin.Match.Data;

/// The skipper's orders of a match, and what has come of them.
public sealed class OrderTally
{
    readonly List<OrderCall> calls = [];

    public IReadOnlyList<OrderCall> Calls => calls;

    /// What the last play has decided for one of them.
    public OrderNews? News { get; private set; }

    public void Add(OrderCall call) => calls.Add(call);

    /// The last one that was given for this batter.
    public Model.Master.Tactic? SignFor(IUsableAtBat play) => calls.FindLast(call => call.IsFor(play))?.Order;

    /// <param name="repaid">The energy that has come back for an order that wasn't needed, by its group.</param>
    public void See(IUsableAtBat play, Func<int, int>? repaid = null)
    {
        News = null;
        for (int i = calls.Count - 1; i >= 0 && (calls[i].Inning, calls[i].IsTop) == (play.InningNumber, play.TopFlag); i--)
        {
            var news = calls[i].See(play, repaid);
            News ??= news;
        }
    }

    /// What has become of the chance that the last order of this half has promised. Empty without one.
    public string EchoAfter(Inning half) => calls.FindLast(call => (call.Inning, call.IsTop) == (half.number, half.IsTop))?.Echo ?? "";

    /// Whether the chance of an order has come true, when it was given last. Null as long as it still may, and of one that never came up.
    public bool? HasComeTrue(Model.Master.Tactic order) => calls.FindLast(call => call.Order == order) is { WasSpared: false } call ? call.HasComeTrue : null;

    /// Empty where none was given; a change of players only counts if it has worked. Nobody counts out to her what failed, nor praises any
    /// in a match that is lost.
    public string Words
    {
        get
        {
            int worked = Context.GameData is { IsLose: true } ? 0 : calls.Count(call => call.HasWorked);
            if (worked > 0) return Localize.I.Format("MatchResultOrders", worked);
            return calls.TrueForAll(call => call.IsChange) ? "" : Localize.I.Get("MatchResultOrdersTitle");
        }
    }
}
