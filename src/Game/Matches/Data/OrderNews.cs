namespace Quorvin.Match.Data;

/// The message about an order after a play.
/// <param name="IsGood">Whether the order has helped.</param>
public sealed record OrderNews(Model.Master.Tactic Order, string Words, bool IsGood)
{
    /// A team huddle or an intentional walk only comes before the play, so the text doesn't join it with the result: the huddle
    /// didn't fly out.
    public string Line => Localize.I.Format(Order.groupId is TacticGroup.Huddle or TacticGroup.IntentionalWalk ? "MatchFieldOrderThen"
        : IsGood ? "MatchFieldOrderHelped" : "MatchFieldOrder", Order.title, Words);
}
