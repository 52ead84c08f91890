using System.Numerics;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.UI;

/// How strong the team would be, beside the stored one.
public sealed class TeamEvaluationSideBar : Component, IOrderFormationView
{
    /// They need no more than the points of the whole team.
    static readonly ViewType[] SimpleModeView = [ViewType.TeamSkillDetail, ViewType.EmblemDetail, ViewType.BuddyAchievementDetail, ViewType.CaptainSetting];

    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly ScoreWithArrow teamScore = null!;
    [Layout] readonly ScoreWithArrow? captainScore;
    [Layout] readonly SceneObject details = null!, plate = null!, words = null!;

    /// Where the plate stands while a view needs the room below the header.
    [Layout] readonly SceneObject corner = null!;
    [Layout] readonly PlayerTeamRank playerTeamRank = null!;
    [Layout] readonly Text formText = null!, parts = null!;

    (Vector2, Vector2, Vector2)? widePlace;

    protected override void OnCreated() => playerTeamRank.OnRankupRewardButtonClick = () => TeamEvaluationRewardHelper.ShowTeamEvaluationMission(null);

    public void Enter()
    {
        var scene = this.LineUpScreen;
        details.Active = scene == null || !SimpleModeView.Any(scene.CheckViewActive);
        var wide = widePlace ??= PlaceOf(plate);
        words.Active = scene?.CheckViewActive(ViewType.EmblemDetail) != true;
        (plate.Rect.Position, plate.Rect.Size, plate.Rect.Scale) = words.Active ? wide : PlaceOf(corner);
        Get<ViewMovingController>()!.Enter();
    }

    static (Vector2, Vector2, Vector2) PlaceOf(SceneObject thing) => (thing.Rect.Position, thing.Rect.Size, thing.Rect.Scale);

    public void Exit() => Get<ViewMovingController>()!.Exit();

    public void Reload()
    {
        var (origin, editing) = (this.Draft.SavedStrength.Score, this.Draft.EditingStrength.Score);
        teamEvaluation.SetImage(editing.TotalScore);
        if (editing.TotalScore != origin.TotalScore && editing.TotalScore > teamScore.CurrentScoreOnDisplay) AudioManager.I.PlaySe(Sound.TeamScore);
        // Whoever has lined up by form sees what it is good for, and isn't blamed for strength that only counts on other days.
        int gain = this.Draft.GainWithForm;
        bool byForm = gain > 0 && editing.TotalScore < origin.TotalScore;
        formText.Value = byForm ? Localize.I.Format("LineUpGainWithForm", gain) : "";
        var before = byForm ? editing : origin;
        teamScore.Set(before, editing, score => score.TotalScore);
        parts.Value = Localize.I.Format("LineUpParts", editing.NineScore, editing.TotalScore - editing.NineScore);      // the bench counts for a part of what stands on it
        captainScore?.Set(origin.CaptainSkillScore, editing.CaptainSkillScore);
        playerTeamRank.SetButtonActive(this.Draft.EqualOrders);
    }
}
