using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("trust_nodes")]
public class MasterTrustNodeController : SOTableController<TrustNode, TrustNodeContainer>
{
    RowIndex<int, TrustNode> Profiles => field ??= new(this, row => row.characterProfileId);

    public IReadOnlyList<TrustNode> GetByCharacterProfileId(int characterProfileId) => Profiles.All(characterProfileId);
}
