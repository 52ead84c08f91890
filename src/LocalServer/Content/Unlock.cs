using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The condition that unlocks a chapter, stage or story: a cleared stage and a rank; 0 means
/// none. In festivals a strong school doesn't need to clear the easy stages.
[ServerTable("server/unlocks.csv")]
public sealed class Unlock : MasterRecord
{
    public string kind = "";
    public int afterStage;
    public int youthRank;
}
