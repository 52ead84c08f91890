using Quorvin.Model.Master;

namespace Quorvin.Scene.TacticsTree;

/// The tactics board, and what the player has unlocked on it.
public static class TacticsCommon
{
    public const string DataBasePath = "Tactics/SheetAsset/TacticsDataBase";

    /// The details of one node.
    public sealed class TacticInformation
    {
        public int NodeId, TacticId, Level, RequiredYouthRank, RequiredWisdom;
        public string Title = "";
        public List<int> ParentNodeIds = [];
        public bool IsUnlocked;

        /// The form that the tactic has with momentum.
        public TidalTactic? TidalTactic => field ??= Master.Tactic.Get(TacticId)?.TidalTactic;
    }

    /// Leaves out unknown nodes. Null when there is no board.
    public static TacticsDataBase? GetTacticsDataBase()
    {
        var database = ResourceManager.I.LoadObject<TacticsDataBase>(DataBasePath);
        database?.Keep(id =>
        {
            bool isKnown = Master.TacticNode.GetByNodeId(id) is { } node && Master.Tactic.Get(node.tacticId) != null;
            if (!isKnown) Log.WarningOnce($"[Tactics] no table knows the node {id}");
            return isKnown;
        });
        return database;
    }

    public static List<int> UnlockedNodeIds => Player.UnlockTactics.Data?.unlockTacticNodeIds ?? [];

    public static bool IsUnlocked(int nodeId) => UnlockedNodeIds.Contains(nodeId);
    public static bool AreParentsUnlocked(TacticInformation information) => information.ParentNodeIds.TrueForAll(IsUnlocked);
    public static bool IsEnoughYouthRank(TacticInformation information) => Player.User.User?.youthRank >= information.RequiredYouthRank;
    public static bool HasEnoughWisdom(TacticInformation information) => Player.User.User?.pieceOfWisdom >= information.RequiredWisdom;

    public static bool CanUnlock(TacticInformation information) => IsOpen(information) && HasEnoughWisdom(information);

    /// Only its price is missing.
    static bool IsOpen(TacticInformation information) =>
        !information.IsUnlocked && IsEnoughYouthRank(information) && AreParentsUnlocked(information);

    /// The player can unlock a tactic now.
    public static bool IsAnyUnlockable => Master.TacticNode.Any(CanUnlock);

    /// The suggested tactic: a new one before an improved one, according to the price; then one that was
    /// unlocked by the latest school rank, and then the one that helps the nine most.
    public static TacticNode? NextToLearn => BestOf(Master.TacticNode.Where(CanUnlock));

    /// Without enough pages for any tactic, the one to save for.
    public static TacticNode? NextGoal => NextToLearn ?? BestOf(Master.TacticNode.Where(node => IsOpen(TacticsTreeView.GetInformationByNodeId(node.id))));

    static TacticNode? BestOf(IEnumerable<TacticNode> nodes) => nodes
        .OrderBy(node => node.pieceAmount).ThenByDescending(node => node.youthRank)
        .ThenByDescending(node => TacticFit.Of(Master.Tactic.Get(node.tacticId)!)?.Value).ThenByDescending(node => node.priority).FirstOrDefault();

    static bool CanUnlock(TacticNode node) => CanUnlock(TacticsTreeView.GetInformationByNodeId(node.id));

    /// The picture for a kind of tactic. If there is none, the Skipper's cap.
    public static Picture? IconOf(TacticsDataBase database, TacticNode node)
    {
        const int Otherwise = 1000;
        string name = database.GetIconSpriteSetting().GetValueOrDefault(node.iconType, "");
        if (IconAtlasManager.I.GetTacticsIcon(name) is { } icon) return icon;
        Log.WarningOnce($"[Tactics] there is no icon of the type {node.iconType}");
        return IconAtlasManager.I.GetTacticsIcon(Otherwise);
    }
}
