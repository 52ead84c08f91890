using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// Has matches of a stage settled without playing them.
/// <param name="drinkCount">Drinks that refill the stamina meanwhile.</param>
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
