/*
 * Describes an awakening material and its element, with room for an image path that overrides
 * another.
 */
namespace Quorvin.Model.Master;

public class ItemAwakeningMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public int element;
    public string overrideImagePath = "";
}

public class ItemAwakeningMaterialContainer : ArrayContainer<ItemAwakeningMaterial>;
