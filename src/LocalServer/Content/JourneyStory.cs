using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The characters in a story of a journey.
[ServerTable("server/journey-stories.csv")]
public sealed class JourneyStory : MasterRecord
{
    public string cast = "";

    public int[] Cast => field ??= NumberList.Read(cast);
}
