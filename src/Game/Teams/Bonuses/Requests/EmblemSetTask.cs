/*
 * Sends emblems with their positions and takes the new local order from the server's answer, not
 * from what was sent; without an answer the old order stays.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Puts emblems onto the board.
public class EmblemSetTask(IEnumerable<EmblemSetTask.Emblem> emblems) : ApiTask<PlayerEmblem>(Put, "/emblems/set")
{
    public sealed class Emblem
    {
        public int emblem_id;
        public string position = "";
    }

    protected override void PrepareRequest() => AddRequestBody("emblems", emblems);

    protected override void UpdateModel()
    {
        if (Answer != null) Player.Emblem.SetEmblemOrder(Answer.emblems);
    }
}
