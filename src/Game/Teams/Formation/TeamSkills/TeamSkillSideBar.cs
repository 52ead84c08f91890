/*
 * Compares what the bonuses of the edited line-up are worth with the saved one, and leads to a
 * detail view for each kind. Reload reads everything from the draft and passes the scores before
 * and after the edit to the value displays. The buttons describe their target view and go through
 * Open, which deals with the notes first. Enter picks the fitting help and starts the movement.
 * The two counting methods supply the balloons for crests and circles that wait to be used.
 */
using Quorvin.Scene.OrderFormation.Logic.Emblem;
using Quorvin.Scene.OrderFormation.UI.Emblem;

namespace Quorvin.Scene.OrderFormation.UI;

/// The strength of the team's bonuses, each with a button to its details.
public sealed class TeamSkillSideBar : Component, IOrderFormationView
{
    [Layout] readonly ScoreWithArrow evaluationTotalValue = null!, teamSkillValue = null!, captainSkillValue = null!, buddyAchievementValue = null!,
        emblemValue = null!;
    [Layout] readonly TeamSkillPreview teamSkillPreview = null!;
    [Layout] readonly CaptainSkillPreview captainSkillPreview = null!;
    [Layout] readonly BuddyAchievementSkillPreview buddyAchievementPreview = null!;
    [Layout] readonly EmblemSkillPreview emblemPreview = null!;
    [Layout] readonly Text captainName = null!, noCaptainSkills = null!, bench = null!;
    [Layout] readonly CountPopupBalloon waitingCrests = null!, waitingCircles = null!;
    [Layout] readonly SceneObject total = null!, lineUpHelp = null!, notesHelp = null!;
    [Layout] readonly Button teamSkillDetailButton = null!, captainSettingButton = null!, buddyAchievementDetailButton = null!, emblemDetailButton = null!;

    protected override void OnCreated()
    {
        teamSkillDetailButton.OnOneClick(() => Open(new(ViewType.TeamSkillDetail, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationTeamSkillDetailTitle",
        }));
        // Modified holds only if a captain id was cached and differs from the edited one; without
        // a cached id it is false.
        captainSettingButton.OnOneClick(() => Open(new(ViewType.CaptainSetting, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationCaptainSettingTitle",
            Modified = () => this.Draft.CachedCaptainId is { } cached && cached != this.Draft.EditingCaptainId,
        }));
        // The description is built inside the handler, so the draft is read at the tap and not
        // when the bar is created.
        buddyAchievementDetailButton.OnOneClick(() => Open(new(ViewType.BuddyAchievementDetail, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationBuddyAchievementDetailTitle",
            Modified = this.Draft.BuddyAchievementOrder.Modified,
        }));
        emblemDetailButton.OnOneClick(() => Open(new(ViewType.EmblemDetail, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationEmblemDetailTitle", Modified = this.Draft.EmblemOrder.Modified,
        }));
    }

    // The notes may have unsaved changes.
    void Open(ViewInformation details)
    {
        // The view changes in the callback, thus not before LeaveNotes runs it. Without a line-up
        // screen the tap does nothing.
        if (this.LineUpScreen is { } scene) scene.LeaveNotes(() => scene.ChangeView(details, true));
    }

    public void Enter()
    {
        // Without a screen the comparison with true gives false, so the help for the line-up is
        // shown.
        notesHelp.Active = this.LineUpScreen?.CheckViewActive(ViewType.PolicyNote) == true;
        lineUpHelp.Active = !notesHelp.Active;
        Get<ViewMovingController>()!.Enter();
    }

    public void Exit() => Get<ViewMovingController>()!.Exit();

    public void Reload()
    {
        var editing = this.Draft.EditingStrength;
        var origin = this.Draft.IsForToday ? editing : this.Draft.SavedStrength;        // in that case the bonuses alone don't tell whether it is better
        // Everything that separates the strength of the nine from that of the team. Girls on the bench count only in part.
        evaluationTotalValue.Set(origin.Score, editing.Score, score => score.TotalScore - score.NineScore);
        bench.Value = editing.Score.BenchScore > 0 ? Localize.I.Format("LineUpBonusOfBench", editing.Score.BenchScore) : "";
        // With a total of 12,000, 10,000 for the nine and 2,000 from team skills, both differences
        // are 2,000 and the total is hidden. Another 300 from the captain would make it 2,300 and
        // show it.
        total.Active = editing.Score.TotalScore - editing.Score.NineScore != editing.Score.TeamSkillScore;      // otherwise the same number would appear twice
        teamSkillValue.Set(origin.Score.TeamSkillScore, editing.Score.TeamSkillScore);
        teamSkillPreview.Show(origin.Skill, editing.Skill);
        captainSkillValue.Set(origin.Score.CaptainSkillScore, editing.Score.CaptainSkillScore);
        // Stays null if no cell has the captain's id; the name is then empty.
        var captain = this.Draft.EditingOrder.Find(cell => cell.id == this.Draft.EditingCaptainId)?.Character;
        captainName.Value = captain?.ProfileMaster?.FullName ?? "";
        var captainSkills = this.Draft.GetEditingOrderCaptainSkills();
        captainSkillPreview.Show(captainSkills);
        if (captainSkills.Count == 0) noCaptainSkills.Value = CaptainSkillView.WordsWithoutSkills(captain);
        buddyAchievementValue.Set(origin.Score.BuddyAchievementSkillScore, editing.Score.BuddyAchievementSkillScore);
        // Has to come before both Show calls: they decide by this rank whether the button is
        // visible and which words the lock carries.
        buddyAchievementPreview.TeamRank = emblemPreview.TeamRank = editing.Skill.Rank;
        buddyAchievementPreview.Show(this.Draft.BuddyAchievementOrder.BuddyAchievements);
        emblemValue.Set(origin.Score.EmblemSkillScore, editing.Score.EmblemSkillScore);
        emblemPreview.Show(this.Draft.EmblemOrder.Emblems);
        waitingCrests.Count = Player.User.IsEmblemReleased ? CountWaitingCrests() : 0;
        waitingCircles.Count = Player.User.IsBuddyAchievementReleased ? CountWaitingCircles() : 0;
    }

    /// New crests, and those that still fit on the ring.
    int CountWaitingCrests()
    {
        var placed = this.Draft.EmblemOrder.Emblems;
        // Subtracting the placed crests leaves the additional ones of the recommendation. With 2
        // receivable, 5 recommended and 3 placed, the balloon shows 4.
        return EmblemAcquisitionView.ReceivableEmblemsIncludeNotVisible.Count + EmblemOrderRecommendLogic.RecommendEmblems(placed).Count - placed.Count;
    }

    /// Circles that could help the team in a free place.
    int CountWaitingCircles()
    {
        var chosen = this.Draft.BuddyAchievementOrder.BuddyAchievements;
        // OfType drops the nulls of empty places.
        List<int> girls = [.. this.Draft.EditingOrder.Select(cell => cell.Character?.CharacterProfileId).OfType<int>()];
        // Each circle is rated alone against the girls of the line-up, and counts if it isn't
        // chosen yet and scores above 0.
        int waiting = Player.BuddyAchievement.BuddyAchievements.Count(circle => !chosen.Exists(other => other.buddyAchievementId == circle.buddyAchievementId)
            && new[] { circle }.GetSkillEvaluation(girls) > 0);
        // No more than the free places: 5 helpful circles with 3 slots and 2 chosen give 1, and
        // with all slots taken 0.
        return Math.Min(waiting, SharedConstants.I.buddyAchievement.slot - chosen.Count);
    }
}
