using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_memorial_links")]
public class MasterCharacterMemorialLinkController : SOTableController<CharacterMemorialLink, CharacterMemorialLinkContainer>
{
    RowIndex<int, CharacterMemorialLink> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterMemorialLink> GetByCharacterId(int characterId) => Cards.All(characterId);
}
