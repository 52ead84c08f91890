/*
 * Shows a training material with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class TrainingMaterialItem(Master.ItemTrainingMaterial item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
