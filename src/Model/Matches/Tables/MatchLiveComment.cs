namespace Quorvin.Model.Master;

[MasterTable("match_live_comments")]
public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";

    /// For an out: whether the ball came along the "ground" or through the "air". Empty suits both.
    public string ball = "";

    public string comment = "";
}

/// What the announcer says. Each situation has several lines.
public class MasterMatchLiveCommentController : Table<MatchLiveComment>
{
    public const string ConditionTypeStart = "1", ConditionTypeEnd = "2", ConditionTypeAtbat = "3", ConditionTypeAtbatResult = "4",
        ConditionTypeOrderResult = "5", ConditionTypeScoringOut = "6", ConditionTypeScoringWalk = "7", ConditionTypeScoringHit = "8",
        ConditionTypeWalkOff = "9", ConditionTypeIntentionalWalk = "10", ConditionTypeSqueeze = "11";

    RowIndex<(string, int), MatchLiveComment> Situations => field ??= new(this, row => (row.conditionType, row.conditionId));

    public List<string> SelectCommentList(string conditionType, int conditionId, string ball = "") =>
        [.. Situations.All((conditionType, conditionId)).Where(row => row.ball == "" || row.ball == ball).Select(row => row.comment)];
}
