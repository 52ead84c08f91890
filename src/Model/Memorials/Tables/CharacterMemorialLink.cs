/*
 * Joins a card to a kind of link and to the condition that unlocks it. A row stores only ids, and
 * its properties look up the other tables on each access, so a missing row gives null there. The
 * controller finds the rows of a card through an index that it builds on first use.
 */
namespace Quorvin.Model.Master;

/// A link that a card can have.
[MasterTable("character_memorial_links")]
public class CharacterMemorialLink : MasterRecord
{
    public int characterId;
    public int memorialLinkId;
    public int characterMemorialLinkConditionId;

    public MemorialLink? MemorialLinkMaster => Manager.Master.MemorialLink.Get(memorialLinkId);
    public CharacterMemorialLinkCondition? Condition => Manager.Master.CharacterMemorialLinkCondition.Get(characterMemorialLinkConditionId);
    public Character? CharacterMaster => Manager.Master.Character.Get(characterId);
    /// <summary>
    /// Searches with this row's own id, not with memorialLinkId.
    /// </summary>
    public IReadOnlyList<CharacterMemorialLinkEpisode> LinkEpisodes => Manager.Master.CharacterMemorialLinkEpisode.GetByLinkId(id);

    /// The link is meant for a different girl.
    public bool IsMemberLink => CharacterMaster?.characterProfileId != Condition?.characterProfileId;
}

public class MasterCharacterMemorialLinkController : Table<CharacterMemorialLink>
{
    RowIndex<int, CharacterMemorialLink> Cards => field ??= new(this, row => row.characterId);

    public IReadOnlyList<CharacterMemorialLink> GetByCharacterId(int characterId) => Cards.All(characterId);
}
