/*
 * Ties episodes to the levels of a card's link. A row leads to its episode and, through the card's
 * link, to the kind of link; the controller indexes the rows by that same link id.
 */
namespace Quorvin.Model.Master;

[MasterTable("character_memorial_link_episodes")]
public class CharacterMemorialLinkEpisode : MasterRecord
{
    public int characterMemorialLinkId;
    public int level;
    public int episodeId;

    public Episode? Episode => Manager.Master.Episode.Get(episodeId);
    /// <summary>
    /// Takes two lookups, and is null when either row is missing.
    /// </summary>
    public MemorialLink? Bond => Manager.Master.CharacterMemorialLink.Get(characterMemorialLinkId)?.MemorialLinkMaster;
}

public class MasterCharacterMemorialLinkEpisodeController : Table<CharacterMemorialLinkEpisode>
{
    RowIndex<int, CharacterMemorialLinkEpisode> Links => field ??= new(this, row => row.characterMemorialLinkId);

    public IReadOnlyList<CharacterMemorialLinkEpisode> GetByLinkId(int characterMemorialLinkId) => Links.All(characterMemorialLinkId);
}
