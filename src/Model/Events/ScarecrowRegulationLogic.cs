using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// Decides which of the two rankings a match against the scarecrow counts for: strong teams must play in the open one.
public sealed class ScarecrowRegulationLogic
{
    /// <param name="Bench">The number of girls on the bench.</param>
    /// <param name="OpenBench">The number of available seats.</param>
    /// <param name="Evaluations">For all members.</param>
    public sealed record Team(int Bench, int OpenBench, IReadOnlyCollection<int> Evaluations, int TeamGradeScore);

    /// For each rule, the team's value and the allowed maximum.
    static readonly Dictionary<string, Func<Team, int[], (int Has, int Most)>> Regulations = new()
    {
        ["BenchFull"] = (team, _) => (team.OpenBench - team.Bench, 0),
        ["EvaluationScoreCharacterNum"] = (team, limits) =>
            (team.Evaluations.Count(score => score >= limits.ElementAtOrDefault(0)), limits.ElementAtOrDefault(1)),
        ["EvaluationScoreDifference"] = (team, limits) =>
            (team.Evaluations.DefaultIfEmpty().Max() - team.Evaluations.DefaultIfEmpty().Min(), limits.ElementAtOrDefault(0)),
        ["TeamGradeScore"] = (team, limits) => (team.TeamGradeScore, limits.ElementAtOrDefault(0)),
    };

    static Scarecrow Rules => SharedConstants.I.scarecrow;

    /// The type of the ranking.
    public int GetCurrentRegulation(Team team) =>
        Regulations.Keys.All(type => Excess(type, team) == null) ? Rules.rankingType.feather : Rules.rankingType.all;

    /// The limit that the team exceeds for this ranking; null if it is allowed. Without settings, no team is.
    public static int? Excess(string type, Team team)
    {
        var (has, most) = Regulations[type](team, Rules.regulations.LastOrDefault(row => row.type == type)?.parameters ?? []);
        return has > most ? has : null;
    }
}
