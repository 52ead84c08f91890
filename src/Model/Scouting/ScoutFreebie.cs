namespace Quorvin.Model;

/// A present that comes with a draw.
public class ScoutFreebie
{
    public int giftableId;
    public string giftableType = "";
    public int amount;
}
