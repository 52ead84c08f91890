using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// What the cards have promised in a match to a skipper who then called none of them.
public sealed class OrderPromises
{
    readonly List<OrderPromise> all = [];

    public bool Any => all.Count > 0;

    /// <param name="order">In any of its levels.</param>
    /// <param name="chance">Of what the score has asked for.</param>
    public void Note(int order, int inning, AimChance chance)
    {
        if (Master.Tactic.Get(order)?.groupId is { } group) all.Add(new(group, inning, chance));
    }

    public bool HasAny(int group) => all.Exists(promise => promise.Group == group);

    /// She was asked in that half, and let them play.
    public bool HasAnyIn(int inning, bool isOwn) => all.Exists(promise => IsIn(promise, inning, isOwn));

    /// Of those in that half that she could pay, and has never called.
    public OrderPromise? BestIn(int inning, bool isOwn, IEnumerable<int> called)
    {
        var groups = called.Select(order => Master.Tactic.Get(order)?.groupId).ToHashSet();
        return all.Where(promise => !groups.Contains(promise.Group) && IsIn(promise, inning, isOwn)).MaxBy(promise => promise.Chance.Gain);
    }

    static bool IsIn(OrderPromise promise, int inning, bool isOwn) => promise.Inning == inning && promise.Chance.Aim.IsKeptAway != isOwn;
}
