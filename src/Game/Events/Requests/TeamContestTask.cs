/*
 * Fetches the current contest into Player.TeamContest.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The contest that is on.
public class TeamContestTask() : ApiTask<TeamContestTask.Response>(Get, "/team_contests")
{
    public sealed class Response
    {
        public TeamContest? contest;
    }

    public override bool Available => Player.User.CanPlayTeamContest;

    /// <summary>
    /// No answer and an answer without a contest both pass null on.
    /// </summary>
    protected override void UpdateModel() => Player.TeamContest.Set(Answer?.contest);
}
