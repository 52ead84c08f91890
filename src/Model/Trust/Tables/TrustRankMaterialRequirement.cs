namespace Quorvin.Model.Master;

/// Something that a rank of trust costs.
public class TrustRankMaterialRequirement : MasterRecord
{
    public int rank;
    public int itemTrustRankMaterialId;
    public int amount;

    public string GiftableType => "Item::TrustRankMaterial";
}

public class TrustRankMaterialRequirementContainer : ArrayContainer<TrustRankMaterialRequirement>;
