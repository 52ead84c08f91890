/*
 * Posts the ids of the chosen tools for the adventure named in the path; the answer brings the
 * state, the resource and the data of the first scouts.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Packs what helps on the way.
public class AdventureSupportItemCarryInTask(int adventureId, int[] itemIds)
    : ApiTask<AdventureSupportItemCarryInTask.ResponseData>(Post, $"/adventures/{adventureId}/support_items")
{
    public sealed class ResponseData
    {
        public string state = "";
        public FirstScoutInfo[] firstScouts = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportIds", itemIds);
}
