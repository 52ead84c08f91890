/*
 * Displays a team's rank and points, and holds the static conversions between the two that the
 * gauge, the reward strip and the mission dialog share. Both SetImage overloads end in Show: from
 * points, the rank is looked up; from a rank, its minimum points are shown. With
 * setPlayerTeamEvaluation, the display also reloads as the watched player data changes.
 */
namespace Quorvin.GUI;

/// A team's rank with its points.
public sealed class TeamEvaluation : Component
{
    const string TeamEvaluationUnIdentifiedTextKey = "TeamEvaluationUnIdentifiedText";

    [Layout] readonly RankMark? valueImage;
    [Layout] readonly Text? valueText;

    /// Follows the player's saved team.
    [Layout] readonly bool setPlayerTeamEvaluation;

    protected override void OnStarted()
    {
        // Crests and circles count, too, and may be loaded later.
        if (setPlayerTeamEvaluation) WatchNowAndThen(() => (Player.Team.Data?.order, Player.Emblem.Data, Player.BuddyAchievement.Data), _ => Reload());
    }

    public void Reload()
    {
        // Until the team is loaded there is nothing to calculate, and the display stays as it is.
        if (Player.Team.Data?.order is { } order) SetImage(order.CreateMyOrder().CalculateTeamGradePoint());
    }

    public void SetImage(int teamGradePoint) => Show(ConvertPointToTeamEvaluateEnum(teamGradePoint), teamGradePoint);
    public void SetImage(TeamEvaluateEnum teamEvaluation) => Show(teamEvaluation, ConvertTeamEvaluateEnumToPoint(teamEvaluation));

    public void SetUnIdentified()
    {
        // Mark and text are both optional in the layout, so each is only written where it exists.
        valueImage?.Rank = "?";
        valueText?.Value = Localize.I.Get(TeamEvaluationUnIdentifiedTextKey);
    }

    void Show(TeamEvaluateEnum rank, int points)
    {
        valueImage?.Rank = $"{rank}";
        valueText?.Value = $"{points:N0}";
    }

    public static TeamEvaluateEnum ConvertPointToTeamEvaluateEnum(int teamGradePoint) => Master.TeamGradeScore.GetTeamGrade(teamGradePoint);

    /// <summary>
    /// The rank none is answered with 0 directly, without a lookup in the score table.
    /// </summary>
    public static int ConvertTeamEvaluateEnumToPoint(TeamEvaluateEnum teamGrade) =>
        teamGrade == TeamEvaluateEnum.none ? 0 : Master.TeamGradeScore.GetMinimumGradeScore((int)teamGrade);

    /// The points that the player's team needs for a rank.
    public static int MissingTo(TeamEvaluateEnum rank) =>
        Player.Team.Data?.order is { } order ? Math.Max(0, ConvertTeamEvaluateEnumToPoint(rank) - order.CreateMyOrder().CalculateTeamGradePoint()) : 0;

    /// The rank of a team, and its progress within the letter.
    public static RankStep StepOf(int points)
    {
        var rank = ConvertPointToTeamEvaluateEnum(points);
        // Both ends start at the rank and move outwards while the letter stays the same. If the
        // ranks ran g1, g2, f1, then for g2 first would go back to g1 and next on to f1, so the
        // progress would span from the points of g1 to those of f1.
        var (first, next) = (rank, rank);
        while (first > TeamEvaluateEnum.g1 && LetterOf(first - 1) == LetterOf(rank)) first--;
        while (next <= MaxRank() && LetterOf(next) == LetterOf(rank)) next++;
        // Within the highest letter, next runs past the last rank. No points exist for that, so
        // the upper end is null.
        return new($"{rank}", ConvertTeamEvaluateEnumToPoint(first), next > MaxRank() ? null : ConvertTeamEvaluateEnumToPoint(next));
    }

    static string LetterOf(TeamEvaluateEnum rank) => $"{rank}".TrimEnd([.. "0123456789"]);

    public static TeamEvaluateEnum MaxRank() => Enum.GetValues<TeamEvaluateEnum>().Max();
}
