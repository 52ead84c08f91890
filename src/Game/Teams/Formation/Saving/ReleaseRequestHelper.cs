using Quorvin.Model;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Helper;

/// A team that is good enough for the first time opens circles of friends and crests.
public static class ReleaseRequestHelper
{
    public static List<ApiTask> GetReleaseTasks(List<TeamCharacter> order)
    {
        var tasks = new List<ApiTask>();
        int rank = TeamSkillOracle.GetAffectTeamSkillInformation(order).Rank;
        if (!Player.User.IsBuddyAchievementReleased && rank >= SharedConstants.I.buddyAchievement.teamSkillRankLimit) tasks.Add(new BuddyAchievementReleaseTask());
        if (Player.User.IsEmblemReleased || rank < SharedConstants.I.emblem.teamSkillRankLimit) return tasks;
        return [.. tasks, new EmblemReleaseTask(), new EmblemReceiveTask(Manager.Master.Emblem.NoConditionEmblemIds, [])];
    }
}
