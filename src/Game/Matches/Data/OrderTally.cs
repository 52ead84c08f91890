namespace Quorvin.Match.Data;

/// The skipper's orders of a match, and what has come of them.
public sealed class OrderTally
{
    // One of so many has to have paid off: nobody is proud of less.
    const int WorthPraise = 2;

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

    /// What has become of the chance that the last order of this half has promised. Empty where that has been seen, or without one.
    public string EchoAfter(Inning half) => calls.FindLast(call => (call.Inning, call.IsTop) == (half.number, half.IsTop))?.Echo ?? "";

    /// Whether the chance of an order has come true, when it was given last. Null as long as it still may.
    public bool? HasPaidOff(Model.Master.Tactic order) => calls.FindLast(call => call.Order == order)?.HasPaidOff;

    /// Empty where none was given; changes of players don't count, nor what wasn't needed. What mostly failed isn't counted out to her, and nobody praises her for a match that is lost.
    public string Words
    {
        get
        {
            var given = calls.FindAll(call => !call.IsChange);
            if (given.Count == 0) return "";
            int needed = given.Count(call => !call.WasSpared), paidOff = given.Count(call => call is { WasSpared: false, HasPaidOff: true });
            bool isPraised = paidOff > 0 && paidOff * WorthPraise >= needed && Context.GameData is not { IsLose: true };
            return isPraised ? Localize.I.Format("MatchResultOrders", needed, paidOff) : Localize.I.Format("MatchResultOrdersGiven", given.Count);
        }
    }
}
