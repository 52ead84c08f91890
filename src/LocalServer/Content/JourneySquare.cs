using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The possible contents of a square on a journey.
[ServerTable("server/journey-squares.csv")]
public sealed class JourneySquare : MasterRecord
{
    public string category = "";
    public string contents = "";

    public int[] Contents => field ??= NumberList.Read(contents);
}
