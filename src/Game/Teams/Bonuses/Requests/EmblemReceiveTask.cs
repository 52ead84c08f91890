/*
 * Posts two lists of ids, emblems and user characters, and adds the emblems from the answer to
 * Player.Emblem; without an answer nothing changes.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class EmblemReceiveTask(IEnumerable<int> emblemIds, IEnumerable<int> userCharacterIds) : ApiTask<PlayerEmblem>(Post, "/emblems")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("emblemIds", emblemIds);
        AddRequestBody("userCharacterIds", userCharacterIds);
    }

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Emblem.Add(Answer.emblems);
    }
}
