/*
 * Lists the price of each trust rank. A rank can have several rows, each with an amount of one
 * material, and GetByRank returns them together.
 */
namespace Quorvin.Model.Master;

/// A part of the price of a trust rank.
[MasterTable("trust_rank_material_requirements")]
public class TrustRankMaterialRequirement : MasterRecord
{
    public int rank;
    public int itemTrustRankMaterialId;
    public int amount;

    /// <summary>
    /// The same for each row, so only itemTrustRankMaterialId tells the materials apart.
    /// </summary>
    public string GiftableType => "Item::TrustRankMaterial";
}

public class MasterTrustRankMaterialRequirementController : Table<TrustRankMaterialRequirement>
{
    RowIndex<int, TrustRankMaterialRequirement> Ranks => field ??= new(this, row => row.rank);

    public IReadOnlyList<TrustRankMaterialRequirement> GetByRank(int rank) => Ranks.All(rank);
}
