/*
 * Finds what a trust rank costs through an index on the rank, which can have several rows.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTrustRankMaterialRequirementController : Table<TrustRankMaterialRequirement>
{
    RowIndex<int, TrustRankMaterialRequirement> Ranks => field ??= new(this, row => row.rank);

    public IReadOnlyList<TrustRankMaterialRequirement> GetByRank(int rank) => Ranks.All(rank);
}
