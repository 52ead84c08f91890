using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterDrillController : Table<Master.Drill>
{
    /// What a field of this level can offer.
    public List<Master.Drill> FindAllDrills(int drillFieldId, int level) => ObjectList.FindAll(
        drill => drill.drillFieldId == drillFieldId && drill.weight > 0 && drill.drillFieldLevelMin <= level && level <= drill.drillFieldLevelMax);
}
