using Quorvin.Model;

namespace Quorvin.Network;

/// The opponent of a stage.
public class StairGameStageTask(uint stageId) : ApiTask<MatchDetail>(Get, $"/orivelle_stairs/game_stages/{stageId}")
{
    public MatchDetail? StairGameStage => Answer;
}
