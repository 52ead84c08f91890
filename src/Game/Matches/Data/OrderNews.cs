namespace Quorvin.Match.Data;

/// What there is to say of an order after a play.
/// <param name="IsPlain">Only what the play has been called already.</param>
public sealed record OrderNews(Model.Master.Tactic Order, string Words, bool IsGood, bool IsPlain = false)
{
    public string Line => Localize.I.Format("MatchFieldOrder", Order.title, Words);
}
