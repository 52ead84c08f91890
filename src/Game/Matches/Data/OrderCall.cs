using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper, and the play that has decided about it. What later batters do is neither its merit nor its fault.
public sealed class OrderCall(Tactic order, IUsableAtBat now)
{
    readonly ulong batter = now.Batter.memberId;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;

    /// Null until one has decided.
    public IUsableAtBat? Play { get; private set; }

    public bool HasWorked => Play?.HasGoneWell(order) == true;

    public bool IsFor(IUsableAtBat play) => (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <returns>Null unless this play has decided it.</returns>
    public OrderNews? See(IUsableAtBat play)
    {
        if (Play != null || !play.Decides(order)) return null;
        Play = play;
        // A stolen base has its own scene and its own words.
        return order.groupId == TacticGroup.Steal && HasWorked ? null : new(order, Localize.I.Format(play.OutcomeOf(order), play.Point()), HasWorked);
    }
}
