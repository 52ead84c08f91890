namespace Quorvin.Scene;

/// The points of both sides, and how much of them is red.
public sealed class TeamContestProgressBar : Component
{
    [Layout] readonly Gauge _progressBar = null!;
    [Layout] readonly Text _redTeamPoint = null!, _whiteTeamPoint = null!;
    [Layout] readonly SceneObject? _redLeads, _whiteLeads;

    public void Show(IEnumerable<TeamContestTotalPoint> points) => Show(points.Select(team => (team.teamId, team.point)));

    public void Show(IEnumerable<TeamContestBattleProgress> progresses) => Show(progresses.Select(team => (team.teamId, team.progress)));

    void Show(IEnumerable<(int Team, ulong Points)> teams)
    {
        ulong red = 0, white = 0;
        foreach (var (team, points) in teams)
            if (Model.Master.TeamContestTeam.IsRed(team)) red = points;
            else white = points;
        _progressBar.Value = red + white == 0 ? 0.5f : (float)red / (red + white);
        (_redTeamPoint.Value, _whiteTeamPoint.Value) = ($"{red:N0}", $"{white:N0}");
        _redLeads?.Active = red > white;
        _whiteLeads?.Active = white > red;
    }
}
