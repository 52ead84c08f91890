using Quorvin.Model;

namespace Quorvin.Network;

/// Reads or reports the best grade that the team has reached.
public class BestTeamGradeScoreTask(ApiTask.RequestMethod method, int? teamGradePoint = null)
    : ApiTask<PlayerMissionSheet>(method, "/mission_sheets/best_team_grade_score")
{
    protected override void PrepareRequest()
    {
        if (teamGradePoint != null) AddRequestBody("team_grade_score", teamGradePoint);
    }

    protected override void UpdateModel() => Player.Mission.Set(Answer);
}
