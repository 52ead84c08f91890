using Quorvin.Scene.TacticsTree;

namespace Quorvin.Match.VictoryCondition;

/// Names the order that works better against a school, according to the opponent notes.
public sealed class ScoutedOrder : Component
{
    [Layout] readonly Image icon = null!;
    [Layout] readonly Text caption = null!, title = null!;

    /// <param name="group">0 for none.</param>
    public void Show(int group)
    {
        var levels = Master.Tactic.Where(order => order.groupId == group).ToList();
        Object.Active = levels.Count > 0;
        if (levels.Count == 0) return;
        (icon.Picture, title.Value) = (IconAtlasManager.I.GetTacticsIcon(group), levels[0].title);
        // If the tactics haven't been loaded yet, the player only knows the initial ones.
        bool isKnown = TacticsCommon.UnlockedNodeIds is not { Count: > 0 } nodes
            || nodes.Exists(node => levels.Exists(order => order.id == Master.TacticNode.GetByNodeId(node)?.tacticId));
        caption.Key = isKnown ? "MatchReportOrder" : "MatchReportOrderUnknown";
    }
}
