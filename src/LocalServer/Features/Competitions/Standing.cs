using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Another school in the tournament, at one hour.
sealed record Standing(OtherSchool School, int Strength, int Points)
{
    /// The country takes the first of each region, and so many of each area.
    public static bool HasPlace(int points, IEnumerable<int> inRegion, IEnumerable<int> inArea, CompetitionArea area) =>
        inRegion.All(other => other <= points) || inArea.Count(other => other > points) < area.nationalRankingUserNum;
}
