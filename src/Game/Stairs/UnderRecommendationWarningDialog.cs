namespace Quorvin.Dialog;

/// The team is weaker than a stage asks for. The answer is true when the player wants to play all the same.
public sealed class UnderRecommendationWarningDialog : DialogBase<UnderRecommendationWarningDialog, UnderRecommendationWarningDialog.Argument, bool>
{
    /// <param name="useSimpleResult">Only the result of the match will be shown.</param>
    public sealed record Argument(TeamEvaluateEnum recommendedTeamGrade, bool useSimpleResult);

    const string CancelSoundKey = "se_004";

    [Layout] readonly Button closeButton = null!, matchButton = null!, matchButtonForSimpleResult = null!;
    [Layout] readonly TeamEvaluation recommendedTeamEvaluation = null!, playerTeamEvaluation = null!;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(false));
        matchButton.OnOneClick(() => Close(true));
        matchButtonForSimpleResult.OnOneClick(() => Close(true));
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument argument)
    {
        MaskObject?.SetButtonSound(CancelSoundKey);
        recommendedTeamEvaluation.SetImage(argument.recommendedTeamGrade);
        playerTeamEvaluation.Reload();
        matchButton.Object.Active = !argument.useSimpleResult;
        matchButtonForSimpleResult.Object.Active = argument.useSimpleResult;
    }
}
