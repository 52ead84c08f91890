/*
 * Loads the best players of one battle, nested as a Response with a Score for each team and a
 * Ranking for each player. The caller reads them through Scores; nothing is stored in Player.
 */
namespace Quorvin.Network;

/// The best players of a battle, team by team.
public class TeamContestBattleRankingTask(int contestId, int battleId)
    : ApiTask<TeamContestBattleRankingTask.Response>(Get, $"/team_contests/{contestId}/battles/{battleId}/rankings")
{
    public sealed class Response
    {
        public List<Score> scores = [];
    }

    public sealed class Score
    {
        public int teamId;
        public int borderProgress;
        public List<Ranking> rankings = [];
    }

    /// <summary>
    /// The properties pass the loaded fields on to IWithSchoolName, so that SchoolNameCompletion
    /// can build the full name.
    /// </summary>
    public sealed class Ranking : PlayerExtension.IWithSchoolName
    {
        public int rank;
        public int progress;
        public string schoolName = "";
        public int schoolSuffix;
        public string userName = "";
        public int captainCharacterId;

        public string SchoolName => schoolName;
        public int SchoolSuffix => schoolSuffix;
        public string FullSchoolName => this.SchoolNameCompletion();
    }

    /// <summary>
    /// Null without an answer, unlike the empty list of an answer with no scores.
    /// </summary>
    public List<Score>? Scores => Answer?.scores;
}
