namespace Quorvin.Network;

/// Joins a team of a contest. The server may choose another.
public class TeamContestEntryTask(int teamContestId, int entryTeamId) : ApiTask<TeamContestEntryTask.ApiResponse>(Post, $"/team_contests/{teamContestId}/entry")
{
    public sealed class ApiResponse
    {
        public int teamId;
    }

    public ApiResponse? Response => Answer;
    public int EntryTeamId => Answer?.teamId ?? entryTeamId;

    protected override void PrepareRequest() => AddRequestBody("teamId", entryTeamId);

    protected override void UpdateModel() => Player.TeamContest.Entry(EntryTeamId);
}
