namespace Quorvin.Model;

public class AdventureItemInfo
{
    public string resourceType = "";
    public int resourceId;
    public int amount;

    public MatchReward ToMatchReward() => new(resourceType, resourceId, amount);
}
