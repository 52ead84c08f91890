using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Helper;

/// The rewards for the strength of the saved line-up.
public static class TeamEvaluationRewardHelper
{
    const string LetterKey = "TeamLetterCelebrated";

    public static int GetTeamEvaluation() => TeamStrength.Of(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.GetCaptainSkills()).Score.TotalScore;

    public static bool HasReceivableReward() => TeamEvaluationMissionDialog.LocalTeamEvaluationMission() is { } mission
        && GetTeamEvaluation() is var evaluation && mission.GetMissionSteps().Exists(step => !step.RewardReceived && step.TargetValue <= evaluation);

    /// True once for each new letter of the team's rank. Smaller steps are only marked at the button.
    public static bool TakeNewLetter()
    {
        string letter = LetterOf(GetTeamEvaluation());
        if (!HasReceivableReward() || LetterOf(TeamEvaluationMissionDialog.LocalTeamEvaluationMission()!.intermediateRewardProgress) == letter
            || Preferences.GetString(LetterKey) == letter) return false;
        Preferences.SetString(LetterKey, letter);
        return true;
    }

    static string LetterOf(int strength) => $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(strength)}".TrimEnd([.. "0123456789"]);

    public static void ShowTeamEvaluationMission(Action? onClose) =>
        TeamEvaluationMissionDialog.UpdateMissionAndShowDialog(GetTeamEvaluation(), onClose);
}
