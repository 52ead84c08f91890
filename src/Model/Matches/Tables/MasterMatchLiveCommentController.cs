using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterMatchLiveCommentController : Table<MatchLiveComment>
{
    public const string ConditionTypeStart = "1", ConditionTypeEnd = "2", ConditionTypeAtbat = "3", ConditionTypeAtbatResult = "4";

    public List<string> SelectCommentList(string conditionType, int conditionId) =>
        [.. this.Where(row => row.conditionType == conditionType && row.conditionId == conditionId).Select(row => row.comment)];

    /// Empty when there is none.
    public string SelectCommentRandom(string conditionType, int conditionId, Random random) =>
        SelectCommentList(conditionType, conditionId) is { Count: > 0 } comments ? comments[random.Next(comments.Count)] : "";
}
