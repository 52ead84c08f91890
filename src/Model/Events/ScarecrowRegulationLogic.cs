using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// Decides in which of its two rankings a team plays against the scarecrow: strong ones have to stay in the open one.
public sealed class ScarecrowRegulationLogic
{
    /// <param name="Bench">How many sit there.</param>
    /// <param name="OpenBench">How many could.</param>
    /// <param name="Evaluations">Of all members.</param>
    public sealed record Team(int Bench, int OpenBench, IReadOnlyCollection<int> Evaluations, int TeamGradeScore);

    /// What a team has of something that it may have too much of, and the most that is allowed.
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

    /// What the team has too much of for that regulation; null if it keeps it. One without numbers is as hard as it can be.
    public static int? Excess(string type, Team team)
    {
        var (has, most) = Regulations[type](team, Rules.regulations.LastOrDefault(row => row.type == type)?.parameters ?? []);
        return has > most ? has : null;
    }
}
