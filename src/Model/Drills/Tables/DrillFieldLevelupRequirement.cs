/*
 * Holds the prices for raising fields, where one level can cost several resources with a row for
 * each. The table indexes the rows by field, then narrows them to a level or takes the highest
 * one.
 */
namespace Quorvin.Model.Master;

/// A part of the price for raising a field to a level.
[MasterTable("drill_field_levelup_requirements")]
public class DrillFieldLevelupRequirement : MasterRecord
{
    public int drillFieldId;
    /// <summary>
    /// The level reached by paying, not the current one: DrillField asks for level + 1.
    /// </summary>
    public int level;
    public string resourceType = "";
    public int resourceId;
    public int amount;

    PointResourceType PointResourceType => PointResource.GetPointResourceType(resourceType, resourceId);

    public bool IsClubBudget() => PointResourceType == PointResourceType.ClubBudget;

    public bool IsSoulStone() => Model.PointResource.IsSoulStone(PointResourceType);

    public Item ToItem() => new() { ItemType = Item.GetItemType(resourceType), ItemId = resourceId, Amount = amount };

    /// The player has enough of it.
    public bool Fully => GiftableTypeHelper.IsEnough(resourceType, resourceId, amount);
}

public class MasterDrillFieldLevelupRequirementController : Table<DrillFieldLevelupRequirement>
{
    RowIndex<int, DrillFieldLevelupRequirement> Fields => field ??= new(this, row => row.drillFieldId);

    /// <summary>
    /// Empty if no row matches, which DrillField.IsAffordable treats as not affordable.
    /// </summary>
    public List<DrillFieldLevelupRequirement> Get(int drillFieldId, int level) => [.. Fields.All(drillFieldId).Where(cost => cost.level == level)];

    /// <summary>
    /// Rows for levels 2, 3 and 4 give 4. Without rows, DefaultIfEmpty makes the result 0, where
    /// Max alone would throw.
    /// </summary>
    public int GetMaxLevel(int drillFieldId) => Fields.All(drillFieldId).Select(cost => cost.level).DefaultIfEmpty().Max();
}
