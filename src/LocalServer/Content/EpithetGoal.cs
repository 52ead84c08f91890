using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The condition for a title. Titles without a row are only given as rewards.
[ServerTable("server/epithets.csv")]
public sealed class EpithetGoal : MasterRecord
{
    public string counter = ""; // a MissionType
    public int target;
    public int number;

    public MissionType Counter => EnumNames.Read<MissionType>(counter);
}
