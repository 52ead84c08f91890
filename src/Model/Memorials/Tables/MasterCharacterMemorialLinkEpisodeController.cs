using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("character_memorial_link_episodes")]
public class MasterCharacterMemorialLinkEpisodeController : SOTableController<CharacterMemorialLinkEpisode, CharacterMemorialLinkEpisodeContainer>
{
    RowIndex<int, CharacterMemorialLinkEpisode> Links => field ??= new(this, row => row.characterMemorialLinkId);

    public IReadOnlyList<CharacterMemorialLinkEpisode> GetByLinkId(int characterMemorialLinkId) => Links.All(characterMemorialLinkId);
}
