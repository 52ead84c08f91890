/*
 * Shows a skill book with the texts and thumbnail of its row.
 */
namespace Quorvin.Model;

public class SkillBookItem(Master.ItemSkillBook item) : MasterItem(item.title, item.description)
{
    public override void SetThumbNail(IItemThumbnail t) => t.SetItem(item);
}
