/*
 * Groups a partner's training story sections under her character profile id.
 */
namespace Quorvin.Model.StoryListSuccess;

public class PartnerCharacter
{
    public int characterProfileId;
    public List<Section> sections = [];
}
