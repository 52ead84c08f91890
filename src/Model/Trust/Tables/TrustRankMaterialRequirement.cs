namespace Quorvin.Model.Master;

/// Something that a rank of trust costs.
[MasterTable("trust_rank_material_requirements")]
public class TrustRankMaterialRequirement : MasterRecord
{
    public int rank;
    public int itemTrustRankMaterialId;
    public int amount;

    public string GiftableType => "Item::TrustRankMaterial";
}
