/*
 * Posts the chosen first companions in the body under "scouts" and offers the answer through
 * Response, which can be null; the answer brings state, squares, line-up and resource.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Chooses the team that sets out.
public class AdventureFirstScoutTask(List<AdventureScoutInfo> scouts) : ApiTask<AdventureFirstScoutTask.ResponseData>(Post, "/adventures/scouts")
{
    public sealed class ResponseData
    {
        public string state = "";
        public List<AdventureSquaresInfo> squares = [];
        public List<AdventureCharacterInfo> orderCharacters = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("scouts", scouts);
}
