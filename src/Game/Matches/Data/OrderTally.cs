namespace Quorvin.Match.Data;

/// Counts how often the skipper's orders have worked.
public sealed class OrderTally
{
    public int Worked { get; private set; }

    /// Those that came in on them.
    public int Runs { get; private set; }

    /// <param name="orders">Given for this batter.</param>
    public void Add(IUsableAtBat atBat, IEnumerable<Model.Master.Tactic> orders)
    {
        int worked = orders.Count(order => atBat.HasHelped(order) == true);
        Worked += worked;
        if (worked > 0 && atBat.IsPlayerTurn) Runs += atBat.Point();
    }

    /// Empty where none has.
    public string Words => Worked == 0 ? "" : Localize.I.Format(Runs == 0 ? "MatchResultOrders" : "MatchResultOrdersRuns", Worked, Runs);
}
