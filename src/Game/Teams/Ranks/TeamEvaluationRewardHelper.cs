using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Helper;

/// What the stored line-up has earned by its strength.
public static class TeamEvaluationRewardHelper
{
    public static int GetTeamEvaluation() => TeamStrength.Of(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.GetCaptainSkills()).Score.TotalScore;

    public static bool HasReceivableReward() => TeamEvaluationMissionDialog.LocalTeamEvaluationMission() is { } mission
        && GetTeamEvaluation() is var evaluation && mission.GetMissionSteps().Exists(step => !step.RewardReceived && step.TargetValue <= evaluation);

    public static void ShowTeamEvaluationMission(Action? onClose) =>
        TeamEvaluationMissionDialog.UpdateMissionAndShowDialog(GetTeamEvaluation(), onClose);
}
