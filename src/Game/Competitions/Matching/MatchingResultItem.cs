/*
 * Shows one opponent with class, points, strength and what a win or a defeat is worth. The
 * matching scene copies it and calls SetContent, again whenever the row is reused, so each value
 * has to be set anew. The button reports the stored match to the server and opens the confirmation
 * scene once the choice is accepted.
 */
using Quorvin.Characters;

namespace Quorvin.Scene.Competition;

/// An opponent to choose from.
public sealed class MatchingResultItem : Component
{
    /// Matches within this difference in strength count as even.
    const double Even = 0.05;

    static readonly List<Reason> HandlingErrorCodes = [Reason.NoOpponent, Reason.NoMatchToday, Reason.NoTournament];

    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text schoolName = null!, point = null!, winPoint = null!, losePoint = null!, className = null!, besideUs = null!;
    [Layout] readonly Shape besideUsPlate = null!;
    [Layout] readonly Portrait captainImage = null!;
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly EpithetDisplay epithetDisplay = null!;
    [Layout] readonly Button selectButton = null!;

    /// <summary>
    /// Null until the first SetContent, and Choose does nothing until then.
    /// </summary>
    public CompetitionMatch? Match { get; private set; }

    /// Not set while other opponents would bring more.
    public bool IsAdvised { set => selectButton.Get<ButtonFace>()!.Kind = value ? "primary" : "secondary"; }

    protected override void OnCreated() => selectButton.OnOneClick(Choose);

    public void SetContent(CompetitionMatch match)
    {
        Match = match;
        captainImage.Shot = captainImage.Shot with { Person = PersonIds.Of(match.CaptainId), Uniform = match.Order?.Uniform };
        classIcon.SetClass(match.CompetitionClassId);
        schoolName.Value = match.SchoolNameCompletion();
        point.Value = CompetitionMatch.FormatPoint(match.Point, withSign: false);
        int strength = match.Order?.TeamGradeScore ?? 0;
        teamEvaluation.SetImage(strength);
        // The ratio of their strength to the player's. Max keeps the divisor at 1 or more when the
        // player has no order: an opponent of 900 then gives 900, not a division by zero.
        ShowBesideUs(strength / (double)Math.Max(1, Player.Team.Data?.order?.CreateMyOrder().CalculateTeamGradePoint() ?? 0));
        epithetDisplay.Object.Active = match.EpithetId != 0;
        epithetDisplay.SetEpithet(match.EpithetId);
        // Zero or less means that a win adds no points, so words take the place of a number.
        winPoint.Value = match.PointsForVictory > 0 ? CompetitionMatch.FormatPoint(match.PointsForVictory, true) : Localize.I.Get("CompetitionAtLimit");
        losePoint.Value = CompetitionMatch.FormatPoint(match.LosePoint, withSign: true);
        className.Value = Master.CompetitionClass.Get(match.CompetitionClassId)?.title ?? "";
    }

    /// <summary>
    /// With an own strength of 1000, an opponent of 1040 gives 1.04 and counts as even, 1100 gives
    /// 1.1 and is stronger, 900 gives 0.9 and is weaker. The limits themselves count as even.
    /// </summary>
    void ShowBesideUs(double strength)
    {
        var (key, color) = strength switch
        {
            > 1 + Even => ("CompetitionStronger", "danger.fill"),
            < 1 - Even => ("CompetitionWeaker", "grass.700"),
            _ => ("CompetitionEven", "sky.700"),
        };
        (besideUs.Value, besideUsPlate.Fill) = (Localize.I.Get(key), Theme.Color(color));
    }

    void Choose()
    {
        // Copies the match into a local, so the callback below opens the opponent that was clicked
        // even if the row is filled again meanwhile.
        if (Player.Competition.CurrentCompetition is not { Status: { } status } current || Match is not { } match) return;
        NetworkManager.I.Connect(new(new CompetitionMatchFixTask(current.Id, match.UserId, status.CompetitionClassId,
            status.ChallengeMatch.isNationalChallenge))
        {
            OnSuccess = () => CompetitionConfirmationScene.ChangeScene(match),
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes, CompetitionTopScene.SceneStartWithForceUpdateCompetition),
        });
    }
}
