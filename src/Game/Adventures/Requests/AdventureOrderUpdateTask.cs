/*
 * Posts the line-up in the body under "orderCharacters" and gets a line-up of the same element
 * type back, empty if the answer leaves it out.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Changes the line-up on the way.
public class AdventureOrderUpdateTask(List<AdventureCharacterInfo> orderCharacters) : ApiTask<AdventureOrderUpdateTask.ResponseData>(Post, "/adventures/order")
{
    public sealed class ResponseData
    {
        public List<AdventureCharacterInfo> orderCharacters = [];
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("orderCharacters", orderCharacters);
}
