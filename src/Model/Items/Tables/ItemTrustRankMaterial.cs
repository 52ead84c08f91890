namespace Quorvin.Model.Master;

public class ItemTrustRankMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}

public class ItemTrustRankMaterialContainer : ArrayContainer<ItemTrustRankMaterial>;
