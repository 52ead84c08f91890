using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A code that gives rewards once. Times are Unix seconds.
[ServerTable("server/serials.csv")]
public sealed class Serial : MasterRecord
{
    public string code = "";
    public long from;
    public long until;
    public string rewards = "";
}
