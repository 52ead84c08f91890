namespace Quorvin.Match.Data;

/// What there is to say of an order after a play.
/// <param name="IsGood">The order has helped.</param>
public sealed record OrderNews(Model.Master.Tactic Order, string Words, bool IsGood)
{
    public string Line => Localize.I.Format("MatchFieldOrder", Order.title, Words);
}
