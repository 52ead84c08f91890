/*
 * Joins a character to a memorial link and to the CharacterMemorialLinkCondition row that governs
 * it.
 */
namespace Quorvin.Model.Master;

public class CharacterMemorialLink : MasterRecord
{
    public int characterId;
    public int memorialLinkId;
    public int characterMemorialLinkConditionId;
}

public class CharacterMemorialLinkContainer : ArrayContainer<CharacterMemorialLink>;
