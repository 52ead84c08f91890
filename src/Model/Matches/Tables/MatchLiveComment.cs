namespace Quorvin.Model.Master;

[MasterTable("match_live_comments")]
public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";

    /// Restricts the line to certain balls: on the "ground", or "thrown" to first; through the "air",
    /// "high" or "far"; "easy" means without a special play. Empty matches all.
    public string ball = "";

    public string comment = "";
}

/// The announcer's lines. Each situation has several.
public class MasterMatchLiveCommentController : Table<MatchLiveComment>
{
    public const string ConditionTypeStart = "1", ConditionTypeEnd = "2", ConditionTypeAtbat = "3", ConditionTypeAtbatResult = "4",
        ConditionTypeOrderResult = "5", ConditionTypeScoringOut = "6", ConditionTypeScoringWalk = "7", ConditionTypeScoringHit = "8",
        ConditionTypeWalkOff = "9", ConditionTypeIntentionalWalk = "10", ConditionTypeSqueeze = "11", ConditionTypeHeld = "12";

    RowIndex<(string, int), MatchLiveComment> Situations => field ??= new(this, row => (row.conditionType, row.conditionId));

    /// <param name="ball">All words that apply to the ball.</param>
    public List<MatchLiveComment> SelectCommentList(string conditionType, int conditionId, params string[] ball) =>
        [.. Situations.All((conditionType, conditionId)).Where(row => row.ball == "" || ball.Contains(row.ball))];
}
