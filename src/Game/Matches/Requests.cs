using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Network;

/// Reports how a match went.
public class GameSetTask() : ApiTask<MatchGameSetContent>(Post, "/match/gameset")
{
    public MatchGameSetContent? GameSetContent => Answer;

    /// The match was not watched.
    public bool IsSkip { get; private set; }
    public bool RequestLog { get; set; }

    public void SetSkip() => IsSkip = true;

    /// The server checks the match by these values. Only some modes have a grade.
    public void AddValidationInfoToRequestBody(int playerScore, int rivalScore, string seed, string logicVersion, int? matchGradeTotal = null)
    {
        AddRequestBody("playerScore", playerScore);
        AddRequestBody("rivalScore", rivalScore);
        AddRequestBody("seed", seed);
        AddRequestBody("logicVersion", logicVersion);
        if (matchGradeTotal != null) AddRequestBody("matchGradeTotal", matchGradeTotal);
    }

    public void AddHistoryToRequestBody(string operationHistory) => AddRequestBody("operationHistory", operationHistory);

    protected override void PrepareRequest()
    {
        AddRequestBody("requestLive", RequestLog);
        AddRequestBody("isSkip", IsSkip);
    }

    // The match could be resumed until now; its backup is no longer needed.
    protected override void UpdateModel() => MatchRestoreManager.DeletedAllBackup();
}

/// Asks who the opponent is in the match that was broken off.
public class MatchRivalTask() : ApiTask<MatchRival>(Get, "/match/rival")
{
    protected override void UpdateModel() => MatchRestoreManager.CallOpponent(Answer?.schoolName);
}

/// Settles matches of a stage without playing them.
/// <param name="drinkCount">Drinks used to refill the stamina in between.</param>
public class MatchSkipTask(uint stageId, int skipCount, int drinkCount) : ApiTask<MatchSkipResult>(Post, $"/orivelle_stairs/game_stages/{stageId}/skip")
{
    public const int DrinkItemId = 901;

    public MatchSkipResult? Result => Answer;

    protected override void PrepareRequest()
    {
        AddRequestBody("skipCount", skipCount);
        if (drinkCount > 0) AddRequestBody("recoverItemId", DrinkItemId);
    }
}
