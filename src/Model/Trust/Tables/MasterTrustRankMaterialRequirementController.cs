using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTrustRankMaterialRequirementController : Table<TrustRankMaterialRequirement>
{
    RowIndex<int, TrustRankMaterialRequirement> Ranks => field ??= new(this, row => row.rank);

    public IReadOnlyList<TrustRankMaterialRequirement> GetByRank(int rank) => Ranks.All(rank);

    /// The player has all that this rank costs.
    public bool IsValid(int rank) => GetByRank(rank).All(cost => ValidateTrustRankMaterial(cost.GiftableType, cost.itemTrustRankMaterialId, cost.amount));

    public static bool ValidateTrustRankMaterial(string giftableType, int giftableId, int requiredAmount) =>
        GiftableTypeHelper.GetAmount(giftableType, giftableId) >= requiredAmount;
}
