/*
 * Finds the places on a girl's trust board through an index on characterProfileId, created on
 * first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTrustNodeController : Table<TrustNode>
{
    RowIndex<int, TrustNode> Profiles => field ??= new(this, row => row.characterProfileId);

    public IReadOnlyList<TrustNode> GetByCharacterProfileId(int characterProfileId) => Profiles.All(characterProfileId);
}
