using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// The endings that there are, and those reached.
public class AdventureEndingsTask() : ApiTask<AdventureEndingsTask.ResponseData>(Get, "/adventures/endings")
{
    public sealed class ResponseData
    {
        public List<int> allAdventureEndingIds = [];
        public List<AdventureEndingInfo> endings = [];
    }

    public ResponseData? Response => Answer;
}
