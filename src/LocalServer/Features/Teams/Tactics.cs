using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The tactics for matches. Pages of the playbook unlock more of them on the board.
sealed class Tactics : Feature
{
    public Tactics()
    {
        Get("/tactics", c => new PlayerUnlockTactics { unlockTacticNodeIds = NodesOf(c) });
        Post("/tactics/{0}/unlock", c => Unlock(c, c.Number(0)));
    }

    /// The ids for matches. Several places on the board may have the same tactic.
    public static IEnumerable<int> Of(Call c) => NodesOf(c).Select(Master.TacticNode.Get).OfType<TacticNode>().Select(node => node.tacticId).Distinct();

    // A school that hasn't unlocked any has the default tactics.
    static List<int> NodesOf(Call c) => c.Save.Tactics.unlockTacticNodeIds is { Count: > 0 } nodes ? nodes
        : [.. c.Content.Record<NewPlayer>().tactics];

    // Unlocking a tactic twice costs nothing.
    static UnlockTacticResponse Unlock(Call c, int id)
    {
        var (user, nodes) = (c.Save.User, NodesOf(c));
        if (!nodes.Contains(id))
        {
            var node = Master.TacticNode.Get(id);
            Refusal.Unless(node != null && user.youthRank >= node.youthRank && node.AreParentsUnlocked(nodes), Reason.TacticClosed);
            Refusal.Unless(user.pieceOfWisdom >= node!.pieceAmount, Reason.NoPages);
            user.pieceOfWisdom -= node.pieceAmount;
            c.Save.Tactics.unlockTacticNodeIds = nodes = [.. nodes.Union(Master.TacticNode.GetByTacticId(node.tacticId).Select(twin => twin.id))];
            Missions.Count(c, MissionType.TacticUnlock);
        }
        return new() { pieceOfWisdom = user.pieceOfWisdom, unlockTacticNodeIds = nodes };
    }
}
