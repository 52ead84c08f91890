/*
 * Posts the slip's content id with the chosen girl's id, and gets the new line-up and the resource
 * back.
 */
using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// Takes somebody into the team on the way, or nobody.
public class AdventureSquareScoutTask(AdventureScoutInfo scout) : ApiTask<AdventureSquareScoutTask.ResponseData>(Post, "/adventures/squares/scout")
{
    public sealed class ResponseData
    {
        public List<AdventureCharacterInfo> orderCharacters = [];
        public AdventureInfo? resource;
    }

    public ResponseData? Response => Answer;

    protected override void PrepareRequest()
    {
        // Content id 0 stands for nobody, so neither field goes into the body.
        if (scout.adventureSquareContentId == 0) return;
        AddRequestBody("adventureSquareContentId", scout.adventureSquareContentId);
        AddRequestBody("userCharacterId", scout.userCharacterId);
    }
}
