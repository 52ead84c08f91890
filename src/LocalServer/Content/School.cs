using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A school that the player meets. The line-up names position, card and level in batting order, the bench card, level and role.
[ServerTable("server/schools.csv")]
public sealed class School : MasterRecord
{
    public string name = "";
    public int suffix;
    public int localId;
    public string colour1 = "";
    public string colour2 = "";
    public int captain;
    public string lineup = "";
    public string bench = "";

    /// Its team's points, once somebody has asked for them.
    internal int? Strength { get; set; }
}
