namespace Quorvin.Model.Master;

[MasterTable("match_live_comments")]
public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";
    public string comment = "";
}

/// What the announcer says. Each situation has several lines.
public class MasterMatchLiveCommentController : Table<MatchLiveComment>
{
    public const string ConditionTypeStart = "1", ConditionTypeEnd = "2", ConditionTypeAtbat = "3", ConditionTypeAtbatResult = "4",
        ConditionTypeOrderResult = "5", ConditionTypeScoringOut = "6", ConditionTypeScoringWalk = "7";

    RowIndex<(string, int), MatchLiveComment> Situations => field ??= new(this, row => (row.conditionType, row.conditionId));

    public List<string> SelectCommentList(string conditionType, int conditionId) =>
        [.. Situations.All((conditionType, conditionId)).Select(row => row.comment)];

    /// Empty when there is nothing to say.
    public string SelectCommentRandom(string conditionType, int conditionId) => SelectCommentList(conditionType, conditionId).Sample() ?? "";
}
