/*
 * Describes the drills that can come up on a field and finds the ones for a given field and level.
 * A drill's effects are not part of its row but are looked up by its id in the drill effect table.
 */
namespace Quorvin.Model.Master;

/// A drill for a field.
[MasterTable("drills")]
public class Drill : MasterRecord
{
    public enum RarityType { Normal, Special, MostSpecial }

    public string title = "";
    public string description = "";
    public int drillFieldId;
    public int drillFieldLevelMin;
    public int drillFieldLevelMax;
    /// <summary>
    /// Counts relative to the other drills in DrillField's average: 30 and 10 count three to one.
    /// FindAllDrills leaves out drills with 0.
    /// </summary>
    public int weight;
    public int characterCountLimit;
    public int buddyPoint;
    public int animationId;
    public int rarity;

    public RarityType Rarity => (RarityType)rarity;
    public string DescriptionText => description;
    /// <summary>
    /// Zero in the table means no limit, so 0 becomes int.MaxValue while 5 stays 5.
    /// </summary>
    public int CharacterCountLimit => characterCountLimit == 0 ? int.MaxValue : characterCountLimit;
    public IReadOnlyList<DrillEffect> DrillEffects => Manager.Master.DrillEffect.GetEffectsFromId(id);
}

public class MasterDrillController : Table<Drill>
{
    /// The drills that a field of this level can offer.
    public List<Drill> FindAllDrills(int drillFieldId, int level) => ObjectList.FindAll(
        drill => drill.drillFieldId == drillFieldId && drill.weight > 0 && drill.drillFieldLevelMin <= level && level <= drill.drillFieldLevelMax);
}
