namespace Quorvin.Match.Data;

/// The player's orders of a match and their results.
public sealed class OrderTally
{
    readonly List<OrderCall> calls = [];

    public IReadOnlyList<OrderCall> Calls => calls;

    /// The message about an order that the last play has decided.
    public OrderNews? News { get; private set; }

    public void Add(OrderCall call) => calls.Add(call);

    /// The last order given for this batter.
    public Model.Master.Tactic? SignFor(IUsableAtBat play) => calls.FindLast(call => call.IsFor(play))?.Order;

    /// <param name="repaid">Returns the energy given back for an order that wasn't needed, by its group.</param>
    public void See(IUsableAtBat play, Func<int, int>? repaid = null)
    {
        News = null;
        for (int i = calls.Count - 1; i >= 0 && (calls[i].Inning, calls[i].IsTop) == (play.InningNumber, play.TopFlag); i--)
        {
            var news = calls[i].See(play, repaid);
            News ??= news;
        }
    }

    /// What became of the chance on the card of the half's last order. Empty without an order.
    public string EchoAfter(Inning half) => calls.FindLast(call => (call.Inning, call.IsTop) == (half.number, half.IsTop))?.Echo ?? "";

    /// Whether the chance of this order came true when it was last given. Null while this is still open, and if the order never
    /// came into play.
    public bool? HasComeTrue(Model.Master.Tactic order) => calls.FindLast(call => call.Order == order) is { WasSpared: false } call ? call.HasComeTrue : null;

    /// The summary of the orders. Empty if none was given. A change of players only counts if it worked, failures aren't counted,
    /// and in a lost match no order is praised.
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
