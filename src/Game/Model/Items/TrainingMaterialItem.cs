/*
 * Turns a training material row into an item with a thumbnail.
 */
namespace Quorvin.Model;

public class TrainingMaterialItem(Master.ItemTrainingMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(ItemThumbnail t) => t.SetItem(item);
}
