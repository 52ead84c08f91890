/*
 * Describes an adventure support item and links it to its effect by id.
 */
namespace Quorvin.Model.Master;

[MasterTable("item_adventure_supports")]
public class ItemAdventureSupport : MasterRecord
{
    public string title = "";
    public string description = "";
    public string overrideImagePath = "";
    public int availableDays;
    public int expireScheduleId;
    public int adventureSupportEffectId;

    /// <summary>
    /// Looked up on each access; null when no row has the id.
    /// </summary>
    public AdventureSupportEffect? Effect => Manager.Master.AdventureSupportEffect.Get(adventureSupportEffectId);
}
