/*
 * Describes an awakening material, whose element is stored as a number.
 */
using Quorvin.Model.Enum;

namespace Quorvin.Model.Master;

[MasterTable("item_awakening_materials")]
public class ItemAwakeningMaterial : MasterRecord
{
    public string title = "";
    public string description = "";
    public int element;
    public string overrideImagePath = "";

    /// <summary>
    /// A plain cast: a number without a name in the enum passes through unchanged.
    /// </summary>
    public Element Element => (Element)element;
}
