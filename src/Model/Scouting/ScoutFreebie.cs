namespace Quorvin.Model;

/// A present that is included in a draw.
public class ScoutFreebie
{
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
