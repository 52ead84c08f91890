using Quorvin.Model;

namespace Quorvin.Network;

/// Puts a card onto a node as its supporter; null leaves the node empty.
public class TrustNodeAttachTask(int nodeId, ulong? userCharacterId) : TrustNodeTask($"/trust_nodes/{nodeId}/attach")
{
    protected override void PrepareRequest() => AddRequestBody("userCharacterId", userCharacterId);

    public static void RequestAttach(int nodeId, ICharacter? character, Action? callback = null) =>
        Request(new TrustNodeAttachTask(nodeId, character?.Id), callback);
}
