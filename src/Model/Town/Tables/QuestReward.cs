/*
 * Holds the rewards of errands as rows that share a groupId, which a QuestStep names in its
 * rewardGroupId. The controller finds a group's rows, and LoadStoryStageReward then replaces a row
 * that points to a story stage with what that stage gives.
 */
namespace Quorvin.Model.Master;

[MasterTable("quest_rewards")]
public class QuestReward : MasterRecord
{
    const string StoryStageType = "OrivelleStairs::StoryStage";

    public int groupId;
    public string giftableType = "";
    public int giftableId;
    public int quantity;
    public string description = "";

    /// An errand can have the same rewards as a story on the steps.
    public QuestReward LoadStoryStageReward()
    {
        // A stage that can't be found leaves the row as it is, still with the story type.
        if (giftableType != StoryStageType || Manager.Master.OrivelleStairsStoryStage.Get(giftableId) is not { } stage) return this;
        return new()
        {
            id = id, groupId = groupId, description = description, giftableType = stage.giftableType, giftableId = stage.giftableId, quantity = stage.quantity,
        };
    }
}

public class MasterQuestRewardController : Table<QuestReward>
{
    RowIndex<int, QuestReward> Groups => field ??= new(this, reward => reward.groupId);

    public IReadOnlyList<QuestReward> GetRewardsByGroup(int groupId) => Groups.All(groupId);
}
