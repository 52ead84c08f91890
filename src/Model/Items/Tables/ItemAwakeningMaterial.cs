using Quorvin.Model.Enum;

namespace Quorvin.Model.Master;

public class ItemAwakeningMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public int element;
    public string overrideImagePath = "";

    public Element Element => (Element)element;
}

public class ItemAwakeningMaterialContainer : ArrayContainer<ItemAwakeningMaterial>;
