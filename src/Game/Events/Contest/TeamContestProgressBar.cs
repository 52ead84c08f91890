/*
 * Turns the totals of a contest or the scores of a battle into the same pairs of team and points,
 * then draws them as a bar, two numbers and optional marks for the leader. A side missing from the
 * list counts as 0, and in a tie neither mark is shown.
 */
namespace Quorvin.Scene;

/// The points of both sides, and how much of them is red.
public sealed class TeamContestProgressBar : Component
{
    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly Text redTeamPoint = null!, whiteTeamPoint = null!;
    [Layout] readonly SceneObject? redLeads, whiteLeads;

    public void Show(IEnumerable<TeamContestTotalPoint> points) => Show(points.Select(team => (team.teamId, team.point)));

    public void Show(IEnumerable<TeamContestBattleProgress> progresses) => Show(progresses.Select(team => (team.teamId, team.progress)));

    void Show(IEnumerable<(int Team, ulong Points)> teams)
    {
        ulong red = 0, white = 0;
        foreach (var (team, points) in teams)
            if (Model.Master.TeamContestTeam.IsRed(team)) red = points;
            else white = points;
        // 300 red and 100 white give 0.75. Without points the bar stands in the middle, which also
        // avoids dividing by zero.
        progressBar.Value = red + white == 0 ? 0.5f : (float)red / (red + white);
        (redTeamPoint.Value, whiteTeamPoint.Value) = ($"{red:N0}", $"{white:N0}");
        redLeads?.Active = red > white;
        whiteLeads?.Active = white > red;
    }
}
