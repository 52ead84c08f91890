/*
 * Finds the links of a card through an index that is built on first use and then kept.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterMemorialLinkController : Table<CharacterMemorialLink>
{
    RowIndex<int, CharacterMemorialLink> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterMemorialLink> GetByCharacterId(int characterId) => Cards.All(characterId);
}
