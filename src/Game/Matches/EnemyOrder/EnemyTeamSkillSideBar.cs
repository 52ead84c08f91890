using Quorvin.Scene.OrderFormation.UI;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.Scene.EnemyOrder;

/// What another player's team has earned together.
public sealed class EnemyTeamSkillSideBar : Component
{
    [Layout] readonly TeamSkillPreview _teamSkillPreview = null!;
    [Layout] readonly SceneObject _noTeamSkillMask = null!;
    [Layout] readonly CaptainSkillPreview _captainSkillPreview = null!, _buddyAchievementThumbnails = null!;
    [Layout] readonly List<Image> _emblemThumbnails = [];
    [Layout] readonly SceneObject noEmblems = null!;
    [Layout] readonly Text captainName = null!;

    public void Show(MatchDetailOrder order)
    {
        bool hasTeamSkill = order.teamSkill is { teamSkillRankId: not 0 };
        (_teamSkillPreview.Object.Active, _noTeamSkillMask.Active) = (hasTeamSkill, !hasTeamSkill);
        if (hasTeamSkill && order.teamSkill!.ToTeamSkill() is { } teamSkill) _teamSkillPreview.Show(teamSkill, teamSkill);
        captainName.Value = order.GetCaptain()?.Character.ProfileMaster?.CardName ?? "";
        _captainSkillPreview.Show([.. order.captainSkills.Select(id => new Skill { skillId = id })]);
        _buddyAchievementThumbnails.Show([.. order.buddyAchievements.Select(achievement => new Skill { skillId = achievement.Skill?.id ?? 0 })]);
        noEmblems.Active = order.emblems.Count == 0;
        _emblemThumbnails.Fill(order.emblems, (thumbnail, emblem) => thumbnail.Picture = Crests.OfEmblem(emblem.groupId));
    }
}
