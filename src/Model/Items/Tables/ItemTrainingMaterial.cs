namespace Quorvin.Model.Master;

public class ItemTrainingMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}

public class ItemTrainingMaterialContainer : ArrayContainer<ItemTrainingMaterial>;
