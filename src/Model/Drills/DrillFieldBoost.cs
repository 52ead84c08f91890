namespace Quorvin.Model;

/// What there is after drinks were put out on a field.
public class DrillFieldBoost
{
    public int remainBoostCount;
    public Item? boostItem;
}
