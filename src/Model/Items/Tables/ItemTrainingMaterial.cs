/*
 * Describes a training material by its texts and image override.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_training_materials")]
public class ItemTrainingMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
}
