/*
 * Maps a row of event_match_win_conditions, which ties an event match to a win condition, a streak
 * and texts.
 */
namespace Quorvin.Model.Master;

[MasterTable("event_match_win_conditions")]
public class EventMatchWinCondition : MasterRecord
{
    public int eventMatchId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
    public string eventMatchMessage = "";
}
