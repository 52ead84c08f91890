namespace Quorvin.Model;

public class MatchReward
{
    public string giftableType = "";
    public int giftableId;
    public int quantity;

    public bool IsCharacter => GiftableTypeHelper.IsCharacter(giftableType);
}
