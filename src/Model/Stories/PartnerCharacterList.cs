/*
 * Wraps the partner characters and their sections, starting as an empty list.
 */
namespace Quorvin.Model.StoryListSuccess;

public class PartnerCharacterList
{
    public List<PartnerCharacter> partnerCharacters = [];
}
