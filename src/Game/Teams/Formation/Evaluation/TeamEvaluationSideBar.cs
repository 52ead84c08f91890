/*
 * Compares the strength of the edited line-up with that of the saved one and shows the total, its
 * parts and the rank. Enter adapts the layout to the active view and starts the movement, and Exit
 * ends it. Reload fills in the numbers from the draft, in one of two ways: for today's line-up the
 * form is included, otherwise the plain total is shown.
 */
using System.Numerics;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.UI;

/// The strength of the edited team, compared with the saved one.
public sealed class TeamEvaluationSideBar : Component, IOrderFormationView
{
    /// Views that only need the strength of the whole team.
    static readonly ViewType[] SimpleModeView = [ViewType.TeamSkillDetail, ViewType.EmblemDetail, ViewType.BuddyAchievementDetail, ViewType.CaptainSetting];

    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly ScoreWithArrow teamScore = null!;
    [Layout] readonly ScoreWithArrow? captainScore;
    [Layout] readonly SceneObject details = null!, plate = null!, words = null!;

    /// The position of the plate when a view needs the space below the header.
    [Layout] readonly SceneObject corner = null!;
    [Layout] readonly PlayerTeamRank playerTeamRank = null!;
    [Layout] readonly Text heading = null!, parts = null!;

    /// Explains the parts of the numbers on it.
    [Layout] readonly Hint partsPlate = null!;

    (Vector2, Vector2, Vector2)? widePlace;

    protected override void OnCreated() => playerTeamRank.OnRankupRewardButtonClick = () => TeamEvaluationRewardHelper.ShowTeamEvaluationMission(null);

    public void Enter()
    {
        var scene = this.LineUpScreen;
        // Without a line-up screen the details are always visible.
        details.Active = scene == null || !SimpleModeView.Any(scene.CheckViewActive);
        // Remembered on the first Enter, before the plate is moved. Read again later, it could be
        // the place of the corner, and the plate would never return.
        var wide = widePlace ??= PlaceOf(plate);
        // The words are hidden just in the emblem view, where the plate takes the corner's place.
        // A missing screen compares as null and keeps the wide layout.
        words.Active = scene?.CheckViewActive(ViewType.EmblemDetail) != true;
        (plate.Rect.Position, plate.Rect.Size, plate.Rect.Scale) = words.Active ? wide : PlaceOf(corner);
        Get<ViewMovingController>()!.Enter();
    }

    /// <summary>
    /// The order of position, size and scale must match the assignment in Enter.
    /// </summary>
    static (Vector2, Vector2, Vector2) PlaceOf(SceneObject thing) => (thing.Rect.Position, thing.Rect.Size, thing.Rect.Scale);

    public void Exit() => Get<ViewMovingController>()!.Exit();

    public void Reload()
    {
        var (origin, editing) = (this.Draft.SavedStrength.Score, this.Draft.EditingStrength.Score);
        teamEvaluation.SetImage(editing.TotalScore);
        // Kept before Set overwrites it, for the comparison that decides about the sound.
        int shown = teamScore.CurrentScoreOnDisplay;
        heading.Key = this.Draft.IsForToday ? "LineUpStrengthToday" : "LineUpStrength";
        if (this.Draft.IsForToday)
        {
            // The total with the form added. If the total is 1000 and this is 1050, the parts show
            // 1000 and 50.
            int today = this.Draft.EditingStrength.WithFormOf(this.Draft.EditingOrder);
            // These are plain numbers, so the longer bench has to be passed here; the overload
            // with a selector, used below, works it out itself.
            teamScore.Set(this.Draft.SavedStrength.WithFormOf(this.Draft.OriginOrder), today, editing.HasLongerBench(origin));
            parts.Value = Localize.I.Format("LineUpPartsToday", editing.TotalScore, today - editing.TotalScore);
            // The line has room for one split. Today it is total and form, so the nine and the
            // rest move to the hint; otherwise they are in the line and the hint lists the
            // bonuses.
            partsPlate.Words = PartsOf(editing);
        }
        else
        {
            teamScore.Set(origin, editing, score => score.TotalScore);
            parts.Value = PartsOf(editing);
            partsPlate.Words = BonusesOf(editing);
        }
        // Compares with the number shown last, not with the saved one: after a fall from 1000 to
        // 900, a rise to 950 is heard too. An edit that brings the total back to the saved one
        // stays silent.
        if (editing.TotalScore != origin.TotalScore && teamScore.CurrentScoreOnDisplay > shown) AudioManager.I.PlaySe(Sound.TeamScore);
        captainScore?.Set(origin.CaptainSkillScore, editing.CaptainSkillScore);
        playerTeamRank.SetButtonActive(this.Draft.EqualOrders);
    }

    // Girls on the bench count only in part.
    static string PartsOf(TeamGradeScoreCalculator.Result score) =>
        Localize.I.Format("LineUpParts", score.NineScore, score.TotalScore - score.NineScore);

    /// <summary>
    /// Gives one line for each bonus that isn't 0, in the order of the array, and an empty text if
    /// there is none.
    /// </summary>
    static string BonusesOf(TeamGradeScoreCalculator.Result score)
    {
        (string Key, int Points)[] bonuses =
        [
            ("LineUpBench", score.BenchScore), ("OrderFormationTeamSkillDetailTitle", score.TeamSkillScore),
            ("OrderFormationCaptainSettingTitle", score.CaptainSkillScore), ("OrderFormationEmblemDetailTitle", score.EmblemSkillScore),
            ("OrderFormationBuddyAchievementDetailTitle", score.BuddyAchievementSkillScore),
        ];
        return string.Join('\n', bonuses.Where(bonus => bonus.Points != 0)
            .Select(bonus => Localize.I.Format("LineUpBonusPoints", Localize.I.Get(bonus.Key), bonus.Points)));
    }
}
