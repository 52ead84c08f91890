/*
 * Names the trust rank material and the amount that go with a trust rank.
 */
namespace Quorvin.Model.Master;

public class TrustRankMaterialRequirement : MasterRecord
{
    public int rank;
    public int itemTrustRankMaterialId;
    public int amount;
}

public class TrustRankMaterialRequirementContainer : ArrayContainer<TrustRankMaterialRequirement>;
