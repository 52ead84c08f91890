/*
 * Fills the report on a stage from its match data and a strength. The grade decides how that
 * strength appears: as an exact number when the grade is none, otherwise as a recommendation
 * worked out from the grade. The condition and the streak are filled the same way in both cases.
 */
namespace Quorvin.Match.VictoryCondition;

/// The opponent of a stage, the recommended strength, and the player's progress with the condition.
public sealed class VictoryConditionStateInReconnaissanceReport : Component
{
    const string TextTemplateKey = "TeamEvaluationRecommendationInReconnaissanceReport";

    [Layout] readonly Text conditionDescription = null!, teamName = null!, strengthCaption = null!, teamEvaluation = null!;
    [Layout] readonly StateContentWinningStreak streakContent = null!;
    [Layout] readonly TeamEvaluation recommendedTeamEvaluation = null!;
    [Layout] readonly SceneObject stateContentBackGround = null!;

    public void Show(Data data, int teamEvaluation, TeamEvaluateEnum recommendedTeamGrade)
    {
        // With no grade to recommend, the teamEvaluation number is what gets shown; with one, that
        // number is ignored.
        bool isKnown = recommendedTeamGrade == TeamEvaluateEnum.none;
        strengthCaption.Value = isKnown ? Localize.I.Format("MatchReportStrength", Player.Team.StrengthWith()) : Localize.I.Get("StageRecommended");
        if (isKnown)
        {
            recommendedTeamEvaluation.SetImage(teamEvaluation);
            this.teamEvaluation.Value = $"{teamEvaluation:N0}";
        }
        else
        {
            recommendedTeamEvaluation.SetImage(recommendedTeamGrade);
            this.teamEvaluation.Value = Localize.I.Format(TextTemplateKey, TeamEvaluation.ConvertTeamEvaluateEnumToPoint(recommendedTeamGrade));
        }
        conditionDescription.Value = data.description;
        teamName.Value = data.teamName;
        stateContentBackGround.Active = Common.IsShow(data.conditionType);
        // Reads data.conditionState even when the background is hidden, so it must not be null.
        streakContent.Show(data);
    }
}
