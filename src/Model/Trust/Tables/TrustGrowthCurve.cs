namespace Quorvin.Model.Master;

/// One step of trust, with its price.
[MasterTable("trust_growth_curves")]
public class TrustGrowthCurve : MasterRecord
{
    public int trustGrowthGroup;
    public int rank;
    public int level;
    public int requirePoint;
}

/// The points for each step of a girl's trust.
public class MasterTrustGrowthCurveController : Table<TrustGrowthCurve>
{
    RowIndex<int, TrustGrowthCurve> Groups => field ??= new(this, row => row.trustGrowthGroup);

    /// A group's steps in order.
    public List<TrustGrowthCurve> GetByTrustGrowthGroup(int trustGrowthGroup) =>
        [.. Groups.All(trustGrowthGroup).OrderBy(step => step.rank).ThenBy(step => step.level)];

    /// The steps between two steps, including the second.
    public IEnumerable<TrustGrowthCurve> GetBetween(int profileId, (int Rank, int Level) from, (int Rank, int Level) to) =>
        Of(profileId).Where(step => (step.rank, step.level).CompareTo(from) > 0 && (step.rank, step.level).CompareTo(to) <= 0)
            .OrderBy(step => step.rank).ThenBy(step => step.level);

    public TrustGrowthCurve? GetTrustGrowthCurve(int profileId, int rank, int level) =>
        Of(profileId).FirstOrDefault(step => step.rank == rank && step.level == level);

    public int StepsIn(int profileId, int rank) => Of(profileId).Count(step => step.rank == rank);

    IReadOnlyList<TrustGrowthCurve> Of(int profileId) =>
        Manager.Master.CharacterProfile.Get(profileId) is { } profile ? Groups.All(profile.trustGrowthGroup) : [];
}
