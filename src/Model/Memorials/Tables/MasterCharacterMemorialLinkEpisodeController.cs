/*
 * Finds the episodes of a card's link, for all levels together, through an index built on first
 * use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterMemorialLinkEpisodeController : Table<CharacterMemorialLinkEpisode>
{
    RowIndex<int, CharacterMemorialLinkEpisode> Links => field ??= new(this, row => row.characterMemorialLinkId);

    public IReadOnlyList<CharacterMemorialLinkEpisode> GetByLinkId(int characterMemorialLinkId) => Links.All(characterMemorialLinkId);
}
