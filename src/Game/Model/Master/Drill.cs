/*
 * Describes a drill, the range of field levels it belongs to, its weight and its character limit;
 * DrillEffect rows refer to it.
 */
namespace Quorvin.Model.Master;

public class Drill : MasterRecord
{
    public string title = "";
    public string description = "";
    public int drillFieldId;
    public int drillFieldLevelMin;
    public int drillFieldLevelMax;
    public int weight;
    public int characterCountLimit;
    public int buddyPoint;
    public int animationId;
    public int rarity;
}

public class DrillContainer : ArrayContainer<Drill>;
