namespace Quorvin.Model;

/// The state after drinks were added to a field.
public class DrillFieldBoost
{
    public int remainBoostCount;
    public Item? boostItem;
}
