/*
 * Answers from the master tables and the unlocked nodes what a node offers and whether it can be
 * opened. The static queries need no board, while GetNodeStatus also reads the database that Build
 * stores, and without it judges a node apart from its twins.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.TacticsTree;

// The player's actions on a node.
public sealed partial class TacticsTreeView
{
    public static TacticsCommon.TacticInformation GetInformationByNodeId(int nodeId)
    {
        var node = Master.TacticNode.GetByNodeId(nodeId);
        var information = new TacticsCommon.TacticInformation
        {
            NodeId = nodeId,
            ParentNodeIds = [.. Master.TacticNodeRelation.GetRecordsByNodeId(nodeId).Select(relation => relation.parentNodeId)],
        };
        // An unknown id still yields a result with the id and its parents. 0 means no selection
        // and isn't logged.
        if (node == null || Master.Tactic.Get(node.tacticId) is not { } tactic)
        {
            if (nodeId != 0) Log.Error("No table knows this node of the orders");
            return information;
        }
        (information.TacticId, information.Title, information.Level) = (tactic.id, tactic.title, tactic.level);
        (information.RequiredYouthRank, information.RequiredWisdom) = (node.youthRank, node.pieceAmount);
        information.IsUnlocked = TacticsCommon.IsUnlocked(nodeId);
        return information;
    }

    /// A tactic at several places of the board can be unlocked at each of them, and then counts as unlocked everywhere.
    public (bool Unlocked, bool Locked) GetNodeStatus(int nodeId, TacticNode? row)
    {
        bool unlocked = TacticsCommon.IsUnlocked(nodeId);
        if (row == null) return (unlocked, false);
        bool parentLocked = IsAnyParentLocked(nodeId);
        if (database?.identicalLinkTacticIds.Contains(row.tacticId) == true)
            foreach (var twin in Master.TacticNode.GetByTacticId(row.tacticId))
            {
                unlocked |= TacticsCommon.IsUnlocked(twin.id);
                // One twin with open parents frees the whole group: true for one and false for the
                // other gives false.
                parentLocked &= IsAnyParentLocked(twin.id);
            }
        // Without a user the rank comparison is false, and only the parents decide.
        return (unlocked, Player.User.User?.youthRank < row.youthRank || parentLocked);
    }

    /// <summary>
    /// A node without parents has no locked one, so it counts as open.
    /// </summary>
    public static bool IsAnyParentLocked(int nodeId) =>
        Master.TacticNodeRelation.GetRecordsByNodeId(nodeId).Any(relation => !TacticsCommon.IsUnlocked(relation.parentNodeId));
}
