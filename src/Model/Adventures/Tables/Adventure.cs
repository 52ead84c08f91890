namespace Quorvin.Model.Master;

/// A journey, which consists of several maps.
[MasterTable("adventures")]
public class Adventure : MasterRecord
{
    public int scheduleId;
    public int enemyOrderId;
    public int initialPoint;
    public string title = "";
    public int prologueId; // the skit that is played at each departure

    public IReadOnlyList<AdventureMap> AdventureMaps => Manager.Master.AdventureMap.GetMapsByAdventureId(id);
}
