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
    public bool HasAnyIn(int inning, bool isOwn) => all.Exists(promise => promise.Inning == inning && promise.Chance.Aim.IsKeptAway != isOwn);

    /// Of those that were never called.
    /// <param name="wentWell">Halves in which nothing more was wanted, by their inning and whether the player's team was at bat.</param>
    public OrderPromise? BestBut(IEnumerable<int> called, IReadOnlyCollection<(int Inning, bool IsOwn)> wentWell)
    {
        var groups = called.Select(order => Master.Tactic.Get(order)?.groupId).ToHashSet();
        return all.Where(promise => !groups.Contains(promise.Group) && !wentWell.Contains((promise.Inning, !promise.Chance.Aim.IsKeptAway))).MaxBy(promise => promise.Chance.Gain);
    }
}
