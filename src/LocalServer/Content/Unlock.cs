using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// A chapter, stage or story opens after a stage is cleared and a rank is reached; 0 asks for nothing. In festivals a strong school needn't
/// clear the easy ones.
[ServerTable("server/unlocks.csv")]
public sealed class Unlock : MasterRecord
{
    public string kind = "";
    public int afterStage;
    public int youthRank;
}
