using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// The chances that the cards showed when the player was asked and gave none of these orders.
public sealed class OrderPromises
{
    readonly List<OrderPromise> all = [];

    public bool Any => all.Count > 0;

    /// <param name="order">The order at any of its levels.</param>
    /// <param name="chance">The chance of what the score asks for.</param>
    public void Note(int order, int inning, AimChance chance)
    {
        if (Master.Tactic.Get(order)?.groupId is { } group) all.Add(new(group, inning, chance));
    }

    public bool HasAny(int group) => all.Exists(promise => promise.Group == group);

    /// The player was asked in that half and gave no order.
    public bool HasAnyIn(int inning, bool isOwn) => all.Exists(promise => IsIn(promise, inning, isOwn));

    /// The best order of that half that the player could have paid for, and didn't give in the whole match.
    public OrderPromise? BestIn(int inning, bool isOwn, IEnumerable<int> called)
    {
        var groups = called.Select(order => Master.Tactic.Get(order)?.groupId).ToHashSet();
        return all.Where(promise => !groups.Contains(promise.Group) && IsIn(promise, inning, isOwn)).MaxBy(promise => promise.Chance.Gain);
    }

    static bool IsIn(OrderPromise promise, int inning, bool isOwn) => promise.Inning == inning && promise.Chance.Aim.IsKeptAway != isOwn;
}
