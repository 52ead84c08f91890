namespace Quorvin.Model;

public class AdventureItemInfo
{
    public const string ToolType = "Item::AdventureSupport";

    public string resourceType = "";
    public int resourceId;
    public int amount;

    /// The tool, or null for other items. Gems and tickets may have the same id as a tool.
    public Master.ItemAdventureSupport? Tool => resourceType == ToolType ? Manager.Master.ItemAdventureSupport.Get(resourceId) : null;

    public MatchReward ToMatchReward() => new(resourceType, resourceId, amount);
}
