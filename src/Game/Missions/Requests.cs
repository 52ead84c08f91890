/*
 * Defines the server calls for mission sheets, rewards and trophies. Each class gives ApiTask a
 * method and path, and PrepareRequest adds body values where there are any. UpdateModel then
 * carries the answer into the player's data, except in TrophiesTask, which only hands it out.
 */
namespace Quorvin.Network;

/// Loads or reports the best grade that the team has reached.
public class BestTeamGradeScoreTask(ApiTask.RequestMethod method, int? teamGradePoint = null)
    : ApiTask<PlayerMissionSheet>(method, "/mission_sheets/best_team_grade_score")
{
    protected override void PrepareRequest()
    {
        // Without a grade no body value is sent, which suits a mere read.
        if (teamGradePoint != null) AddRequestBody("team_grade_score", teamGradePoint);
    }

    protected override void UpdateModel() => Player.Mission.Set(Answer);
}

/// Loads the missions of one category.
public class MissionSheetTask(MissionSheet.Category categoryId) : ApiTask<PlayerMissionSheet>(Get, $"/mission_sheets/?category={(int)categoryId}")
{
    protected override void UpdateModel()
    {
        // An empty or missing answer clears the category, so that no outdated sheets remain.
        if (Answer?.missionSheets is { Count: > 0 }) Player.Mission.Set(Answer);
        else Player.Mission.RemoveAllSheetByCategory((int)categoryId);
    }
}

public class ReceiveAllMissionRewardsTask(IEnumerable<int> missionIds) : ApiTask<MissionRewardResponse>(Post, "/missions/receive_list")
{
    protected override void PrepareRequest() => AddRequestBody("missionIds", missionIds);

    protected override void UpdateModel() => Answer?.Receive();
}

public class ReceiveMissionRewardTask(int missionId) : ApiTask<MissionRewardResponse>(Post, $"/missions/{missionId}/receive_reward")
{
    protected override void UpdateModel() => Answer?.Receive();
}

/// Claims the reward for all missions of a sheet.
public class ReceiveMissionSheetRewardTask(int missionSheetId) : ApiTask<MissionRewardResponse>(Post, $"/mission_sheets/{missionSheetId}/receive_reward")
{
    protected override void UpdateModel()
    {
        // Runs even without an answer, while the gifts need one.
        Player.Mission.ReceiveMissionSheetReward(missionSheetId);
        Answer?.Receive();
    }
}

public class TrophiesTask() : ApiTask<Trophies>(Get, "/trophies")
{
    public Trophies? Trophies => Answer;
}
