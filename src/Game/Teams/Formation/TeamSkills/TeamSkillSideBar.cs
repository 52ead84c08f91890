using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Data.BuddyAchievement;
using Quorvin.Scene.OrderFormation.Data.Emblem;

namespace Quorvin.Scene.OrderFormation.UI;

/// What the team's bonuses are worth, each with a way to its details.
public sealed class TeamSkillSideBar : Component, IOrderFormationView
{
    [Layout] readonly ScoreWithArrow evaluationTotalValue = null!, teamSkillValue = null!, captainSkillValue = null!, buddyAchievementValue = null!, emblemValue = null!;
    [Layout] readonly TeamSkillPreview teamSkillPreview = null!;
    [Layout] readonly CaptainSkillPreview captainSkillPreview = null!;
    [Layout] readonly BuddyAchievementSkillPreview buddyAchievementPreview = null!;
    [Layout] readonly EmblemSkillPreview emblemPreview = null!;
    [Layout] readonly Text captainName = null!;
    [Layout] readonly Button teamSkillDetailButton = null!, captainSettingButton = null!, buddyAchievementDetailButton = null!, emblemDetailButton = null!;

    protected override void OnCreated()
    {
        teamSkillDetailButton.OnOneClick(() => Open(new(ViewType.TeamSkillDetail, ViewType.TeamEvaluation) { HeaderTitleKey = "OrderFormationTeamSkillDetailTitle" }));
        captainSettingButton.OnOneClick(() => Open(new(ViewType.CaptainSetting, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationCaptainSettingTitle",
            Modified = () => Context.CachedCaptainId is { } cached && cached != Context.EditingCaptainId,
        }));
        buddyAchievementDetailButton.OnOneClick(() => Open(new(ViewType.BuddyAchievementDetail, ViewType.TeamEvaluation)
        {
            HeaderTitleKey = "OrderFormationBuddyAchievementDetailTitle",
            Modified = BuddyAchievementContext.Modified,
        }));
        emblemDetailButton.OnOneClick(() => Open(new(ViewType.EmblemDetail, ViewType.TeamEvaluation) { HeaderTitleKey = "OrderFormationEmblemDetailTitle", Modified = EmblemContext.Modified }));
    }

    // The notes may hold changes that would be lost.
    static void Open(ViewInformation details)
    {
        if (OrderFormationScene.CurrentInstance is { } scene) scene.LeaveNotes(() => scene.ChangeView(details, true));
    }

    public void Enter() => Get<ViewMovingController>()!.Enter();
    public void Exit() => Get<ViewMovingController>()!.Exit();

    public void Reload()
    {
        var (origin, editing) = (Context.OriginStrength, Context.EditingStrength);
        evaluationTotalValue.Set(origin.Score.TeamScore, editing.Score.TeamScore);
        teamSkillValue.Set(origin.Score.TeamSkillScore, editing.Score.TeamSkillScore);
        teamSkillPreview.Show(origin.Skill, editing.Skill);
        captainSkillValue.Set(origin.Score.CaptainSkillScore, editing.Score.CaptainSkillScore);
        captainName.Value = Context.EditingOrder.Find(cell => cell.id == Context.EditingCaptainId)?.Character?.ProfileMaster?.FullName ?? "";
        captainSkillPreview.Show(Context.GetEditingOrderCaptainSkills());
        buddyAchievementValue.Set(origin.Score.BuddyAchievementSkillScore, editing.Score.BuddyAchievementSkillScore);
        buddyAchievementPreview.Show(BuddyAchievementContext.EditingBuddyAchievementOrder);
        emblemValue.Set(origin.Score.EmblemSkillScore, editing.Score.EmblemSkillScore);
        emblemPreview.Show(EmblemContext.EditingEmblemOrder);
    }
}
