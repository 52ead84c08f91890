/*
 * Fills the bar from one order in a single call to Show. Each section copes with missing data in
 * its own way: a mask replaces the team skill, a notice stands in for the emblems, and the
 * captain's name becomes empty.
 */
using Quorvin.Scene.OrderFormation.UI;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.Scene.EnemyOrder;

/// The team skills of another player's team.
public sealed class EnemyTeamSkillSideBar : Component
{
    [Layout] readonly TeamSkillPreview teamSkillPreview = null!;
    [Layout] readonly SceneObject noTeamSkillMask = null!;
    [Layout] readonly CaptainSkillPreview captainSkillPreview = null!, buddyAchievementThumbnails = null!;
    [Layout] readonly List<Image> emblemThumbnails = [];
    [Layout] readonly SceneObject noEmblems = null!;
    [Layout] readonly Text captainName = null!;

    public void Show(MatchDetailOrder order)
    {
        // False both when there is no team skill and when its rank id is 0.
        bool hasTeamSkill = order.teamSkill is { teamSkillRankId: not 0 };
        (teamSkillPreview.Object.Active, noTeamSkillMask.Active) = (hasTeamSkill, !hasTeamSkill);
        if (hasTeamSkill && order.teamSkill!.ToTeamSkill() is { } teamSkill) teamSkillPreview.Show(teamSkill, teamSkill);
        captainName.Value = order.GetCaptain()?.Character.ProfileMaster?.CardName ?? "";
        captainSkillPreview.Show([.. order.captainSkills.Select(id => new Skill { skillId = id })]);
        // An achievement without a skill is passed on with id 0, so the list keeps one entry for
        // each achievement.
        buddyAchievementThumbnails.Show([.. order.buddyAchievements.Select(achievement => new Skill { skillId = achievement.Skill?.id ?? 0 })]);
        noEmblems.Active = order.emblems.Count == 0;
        emblemThumbnails.Fill(order.emblems, (thumbnail, emblem) => thumbnail.Picture = Crests.OfEmblem(emblem.groupId));
    }
}
