namespace Quorvin.Match.Data;

/// What there is to say of an order after a play.
/// <param name="IsGood">The order has helped.</param>
public sealed record OrderNews(Model.Master.Tactic Order, string Words, bool IsGood)
{
    /// A rally is everybody's: it hasn't flied out. Nor does a walk on purpose strike out the next batter.
    public string Line => Localize.I.Format(Order.groupId is TacticGroup.Huddle or TacticGroup.IntentionalWalk ? "MatchFieldOrderThen"
        : IsGood ? "MatchFieldOrderHelped" : "MatchFieldOrder", Order.title, Words);
}
