namespace Quorvin.Model.Master;

/// In line-ups for this story, a card of this girl has to have this place in the batting order.
[MasterTable("success_order_conditions")]
public class SuccessOrderCondition : MasterRecord
{
    public int storyId;
    public int profileId;
    public int battingOrder;
}

public class MasterSuccessOrderConditionController : Table<SuccessOrderCondition>
{
    public SuccessOrderCondition? GetByStoryIdAndBattingOrder(int storyId, int battingOrder) =>
        this.FirstOrDefault(row => row.storyId == storyId && row.battingOrder == battingOrder);

    /// <param name="profileAt">The girl in that place, if any.</param>
    public bool CheckCondition(int storyId, Func<int, int?> profileAt) =>
        this.Where(row => row.storyId == storyId).All(row => profileAt(row.battingOrder) == row.profileId);
}
