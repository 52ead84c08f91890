namespace Quorvin.Model;

public class AdventureItemInfo
{
    public string resourceType = "";
    public int resourceId;
    public int amount;

    public MatchReward ToMatchReward() => new() { giftableType = resourceType, giftableId = resourceId, quantity = amount };
}
