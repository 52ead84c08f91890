using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// The most that the cards have promised in a match, for each kind of order.
public sealed class OrderPromises
{
    readonly Dictionary<int, OrderPromise> best = [];

    public bool Any => best.Count > 0;

    /// <param name="order">In any of its levels.</param>
    /// <param name="chance">Of what the score has asked for.</param>
    public void Note(int order, int inning, AimChance chance)
    {
        if (Master.Tactic.Get(order)?.groupId is { } group && !(best.GetValueOrDefault(group)?.Chance.Gain >= chance.Gain)) best[group] = new(group, inning, chance);
    }

    public OrderPromise? Of(int group) => best.GetValueOrDefault(group);

    /// Of those that were never called.
    /// <param name="answered">Innings in which another order did what was wanted.</param>
    public OrderPromise? BestBut(IEnumerable<int> called, IReadOnlyCollection<int> answered)
    {
        var groups = called.Select(order => Master.Tactic.Get(order)?.groupId).ToHashSet();
        return best.Values.Where(promise => !groups.Contains(promise.Group) && !answered.Contains(promise.Inning)).MaxBy(promise => promise.Chance.Gain);
    }
}
