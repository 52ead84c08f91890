namespace Quorvin.Model.Master;

public class EventMatchWinCondition : MasterRecord
{
    public int eventMatchId;
    public int matchWinConditionId;
    public int requireConditionClearStreak;
    public string winConditionHint = "";
    public string userHint = "";
    public string eventMatchMessage = "";
}

public class EventMatchWinConditionContainer : ArrayContainer<EventMatchWinCondition>;
