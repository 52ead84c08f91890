/*
 * Presents the stage's condition with the scout's notes and the opposing captain, and returns the
 * player's choice as a Result. Load connects the buttons, and Show then fills the layout from its
 * Data, leaving the recommended order to scoutedOrder and the condition to state. Each challenge
 * button closes the dialog with its own Result, while going back gives Cancelled.
 */
using Quorvin.Characters;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Dialog;

/// What the scout has found out about the next opponent, and the stage's condition.
public sealed class MatchVictoryConditionDialog : DialogBase<MatchVictoryConditionDialog, MatchVictoryConditionDialog.Data, MatchVictoryConditionDialog.Result>
{
    public enum FunctionType { WithChallenge, OnlyDisplay }
    public enum Result { Cancelled, ChallengeAsUsual, ChallengeAsSimple }

    public sealed record Data(Match.VictoryCondition.Data? data, FunctionType functionType, TeamEvaluateEnum recommendedTeamGrade,
        int opponentTeamEvaluation, bool simplePresentationEnabled = false);

    [Layout] readonly Text reconnaissanceReport = null!, captainName = null!, captainLine = null!, missingStrength = null!;
    [Layout] readonly Button closeButton = null!, challenge = null!, challengeSimpleEnabled = null!;
    [Layout] readonly Portrait character = null!;
    [Layout] readonly MemberCard cardMaterial = null!;
    [Layout] readonly VictoryConditionStateInReconnaissanceReport state = null!;
    [Layout] readonly SceneObject underRecommendationMask = null!;
    [Layout] readonly ScoutedOrder scoutedOrder = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Back);
        challenge.OnClick(() => Close(Result.ChallengeAsUsual));
        challengeSimpleEnabled.OnSeenClick(() => Close(Result.ChallengeAsSimple));
    }

    protected override void OnBackEvent() => Close(Result.Cancelled);

    public override void Show(Data argument)
    {
        // Without data this returns before anything is filled in, so the layout keeps its previous
        // content.
        if (argument.data is not { } data)
        {
            Log.Error("There are no conditions to show");
            return;
        }
        reconnaissanceReport.Value = data.reconnaissanceReport;
        scoutedOrder.Show(data.tacticGroupId);
        bool challenges = argument.functionType == FunctionType.WithChallenge;
        challenge.Object.Active = challenges;
        // Needs both WithChallenge and the flag, which is false unless the caller sets it; with
        // OnlyDisplay, neither challenge button is active.
        challengeSimpleEnabled.Object.Active = challenges && argument.simplePresentationEnabled;
        ShowCaptain(data.captain);
        state.Show(data, argument.opponentTeamEvaluation, argument.recommendedTeamGrade);
        // With 300 missing, the mask is on and the text is formatted with 300; at 0 or below the
        // mask is off.
        int missing = TeamEvaluation.MissingTo(argument.recommendedTeamGrade);
        underRecommendationMask.Active = missing > 0;
        missingStrength.Value = Localize.I.Format("StageUnder", missing);
    }

    void ShowCaptain(Character? captain)
    {
        // A missing captain is logged, but the method goes on: name and line become empty, the
        // card is switched off and its rarity isn't touched.
        if (captain == null) Log.Error("There is no captain");
        character.Shot = character.Shot.Of(captain);
        (captainName.Value, captainLine.Value) = (captain?.ProfileMaster?.FullName ?? "", captain?.ProfileMaster?.description ?? "");
        cardMaterial.Object.Active = captain != null;
        if (captain != null) cardMaterial.Rarity = captain.Rarity;
    }
}
