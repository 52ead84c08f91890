/*
 * Describes a trust rank material by its texts and image override.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_trust_rank_materials")]
public class ItemTrustRankMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
