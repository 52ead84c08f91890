using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Helper;

/// A team that is good enough for the first time unlocks circles of friends and crests.
public static class ReleaseRequestHelper
{
    public static List<ApiTask> GetReleaseTasks(List<TeamCharacter> order)
    {
        var tasks = new List<ApiTask>();
        int rank = TeamSkillOracle.GetAffectTeamSkillInformation(order).Rank;
        if (!Player.User.IsBuddyAchievementReleased && rank >= SharedConstants.I.buddyAchievement.teamSkillRankLimit)
            tasks.Add(new BuddyAchievementReleaseTask());
        if (!Player.User.IsEmblemReleased && rank < SharedConstants.I.emblem.teamSkillRankLimit) return tasks;
        if (!Player.User.IsEmblemReleased) tasks.Add(new EmblemReleaseTask());
        // If the game was closed in between, the first crest is still missing.
        var free = Manager.Master.Emblem.NoConditionEmblemIds.FindAll(id => !Player.Emblem.HasEmblem(Manager.Master.Emblem.Get(id)!));
        if (free.Count > 0) tasks.Add(new EmblemReceiveTask(free, []));
        return tasks;
    }
}
