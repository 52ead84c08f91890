/*
 * Wraps the profiles of girls with stories, starting as an empty list.
 */
namespace Quorvin.Model;

public class CharacterStoryProfileList
{
    public List<CharacterStoryProfile> profiles = [];
}
