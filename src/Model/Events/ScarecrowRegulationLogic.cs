using Quorvin.Model.Constants;

namespace Quorvin.Model;

/// Decides in which of its two rankings a team plays against the scarecrow: strong ones have to stay in the open one.
public sealed class ScarecrowRegulationLogic
{
    /// <param name="Bench">How many sit there.</param>
    /// <param name="OpenBench">How many could.</param>
    /// <param name="Evaluations">Of all members.</param>
    public sealed record Team(int Bench, int OpenBench, IReadOnlyCollection<int> Evaluations, int TeamGradeScore);

    static readonly Dictionary<string, Func<Team, int[], bool>> Regulations = new()
    {
        ["BenchFull"] = (team, _) => team.Bench == team.OpenBench,
        ["EvaluationScoreCharacterNum"] = (team, limits) =>
            team.Evaluations.Count(score => score >= limits.ElementAtOrDefault(0)) <= limits.ElementAtOrDefault(1),
        ["EvaluationScoreDifference"] = (team, limits) => team.Evaluations.DefaultIfEmpty().Max() - team.Evaluations.DefaultIfEmpty()
            .Min() <= limits.ElementAtOrDefault(0),
        ["TeamGradeScore"] = (team, limits) => team.TeamGradeScore <= limits.ElementAtOrDefault(0),
    };

    static Scarecrow Rules => SharedConstants.I.scarecrow;

    /// The type of the ranking. A regulation without numbers is as hard as it can be.
    public int GetCurrentRegulation(Team team) =>
        Regulations.All(regulation => regulation.Value(team, Rules.regulations.LastOrDefault(row => row.type == regulation.Key)?.parameters ?? []))
            ? Rules.rankingType.feather : Rules.rankingType.all;
}
