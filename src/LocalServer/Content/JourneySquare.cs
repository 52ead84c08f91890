using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// What may wait on a square of the journey.
[ServerTable("server/journey-squares.csv")]
public sealed class JourneySquare : MasterRecord
{
    public string category = "";
    public string contents = "";

    public int[] Contents => field ??= NumberList.Read(contents);
}
