using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Who plays in a story of the journey.
[ServerTable("server/journey-stories.csv")]
public sealed class JourneyStory : MasterRecord
{
    public string cast = "";

    public int[] Cast => field ??= NumberList.Read(cast);
}
