namespace Quorvin.Model.Master;

[MasterTable("match_live_comments")]
public class MatchLiveComment : MasterRecord
{
    public int conditionId;
    public string conditionType = "";

    /// Only for such a ball: along the "ground", of those one "thrown" to first; through the "air", "high" or "far"; an "easy" one owes nothing to a
    /// fine play. Empty suits all.
    public string ball = "";

    public string comment = "";
}

/// What the announcer says. Each situation has several lines.
public class MasterMatchLiveCommentController : Table<MatchLiveComment>
{
    public const string ConditionTypeStart = "1", ConditionTypeEnd = "2", ConditionTypeAtbat = "3", ConditionTypeAtbatResult = "4",
        ConditionTypeOrderResult = "5", ConditionTypeScoringOut = "6", ConditionTypeScoringWalk = "7", ConditionTypeScoringHit = "8",
        ConditionTypeWalkOff = "9", ConditionTypeIntentionalWalk = "10", ConditionTypeSqueeze = "11", ConditionTypeHeld = "12";

    RowIndex<(string, int), MatchLiveComment> Situations => field ??= new(this, row => (row.conditionType, row.conditionId));

    /// <param name="ball">All words that are true of it.</param>
    public List<MatchLiveComment> SelectCommentList(string conditionType, int conditionId, params string[] ball) =>
        [.. Situations.All((conditionType, conditionId)).Where(row => row.ball == "" || ball.Contains(row.ball))];
}
