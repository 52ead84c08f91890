/*
 * Describes a recovery item; its effect is a raw type and value.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_recover_items")]
public class ItemRecoverItem : MasterRecord
{
    public string title = "";
    public string description = "";
    public int effectType;
    public int effectValue;
    public string overrideImagePath = "";
}
