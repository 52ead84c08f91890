using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// An errand in town.
[ServerTable("server/quests.csv")]
public sealed class Quest : MasterRecord
{
    public string title = "";
    public int scheduleId;
    public int repeatDays; // days until it can be done again; 0 for never
}
