/*
 * Sends the id of the used tool in the body, not in the path; the square and the resource in the
 * answer can each be null.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Uses something from the pack.
public class AdventureSquareItemUseTask(int itemId) : ApiTask<AdventureSquareItemUseTask.ResponseData>(Post, "/adventures/squares/use_support_item")
{
    public sealed class ResponseData
    {
        public AdventureSquaresInfo? square;
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest() => AddRequestBody("itemAdventureSupportId", itemId);
}
