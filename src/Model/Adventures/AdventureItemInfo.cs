namespace Quorvin.Model;

public class AdventureItemInfo
{
    public const string ToolType = "Item::AdventureSupport";

    public string resourceType = "";
    public int resourceId;
    public int amount;

    /// Gems and tickets that were found on the way can have the number of a tool.
    public Master.ItemAdventureSupport? Tool => resourceType == ToolType ? Manager.Master.ItemAdventureSupport.Get(resourceId) : null;

    public MatchReward ToMatchReward() => new(resourceType, resourceId, amount);
}
