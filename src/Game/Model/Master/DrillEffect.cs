/*
 * Describes an effect of a drill, joined by drillId, with its kind kept as text.
 */
namespace Quorvin.Model.Master;

public class DrillEffect : MasterRecord
{
    public int drillId;
    public string type = "";
    public int percentage;
    public int changeValue;
    public int limit;
    public int value1;
}

public class DrillEffectContainer : ArrayContainer<DrillEffect>;
