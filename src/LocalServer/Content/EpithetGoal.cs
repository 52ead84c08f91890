using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What has to be reached for a title. Those without a row come as rewards only.
[ServerTable("server/epithets.csv")]
public sealed class EpithetGoal : MasterRecord
{
    public string counter = ""; // a MissionType
    public int target;
    public int number;

    public MissionType Counter => EnumNames.Read<MissionType>(counter);
}
