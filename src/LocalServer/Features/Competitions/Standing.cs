using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Another school in the tournament at a certain hour.
sealed record Standing(OtherSchool School, int Strength, int Points)
{
    /// The first schools of each region reach the national classes, and some of each area.
    public static bool HasPlace(int points, IEnumerable<int> inRegion, IEnumerable<int> inArea, CompetitionArea area) =>
        inRegion.All(other => other <= points) || inArea.Count(other => other > points) < area.nationalRankingUserNum;
}
