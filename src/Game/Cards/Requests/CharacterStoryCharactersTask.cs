/*
 * Requests the stories of one profile and stores them under its id; a null answer changes nothing.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The stories of a girl.
public class CharacterStoryCharactersTask(int profileId) : ApiTask<CharacterStoryList>(Get, $"/character_stories/profiles/{profileId}/characters")
{
    public int ProfileId => profileId;

    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterStory.Update(profileId, Answer);
    }
}
