namespace Quorvin.Model.Master;

/// A journey: its maps follow one another.
[MasterTable("adventures")]
public class Adventure : MasterRecord
{
    public int scheduleId;
    public int enemyOrderId;
    public int initialPoint;
    public string title = "";
    public int prologueId; // the skit at each departure

    public IReadOnlyList<AdventureMap> AdventureMaps => Manager.Master.AdventureMap.GetMapsByAdventureId(id);
}
