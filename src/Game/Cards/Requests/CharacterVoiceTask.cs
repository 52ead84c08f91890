using Quorvin.Model;

namespace Quorvin.Network;

/// The lines of a girl that the player has opened.
public class CharacterVoiceTask(int profileId) : ApiTask<CharacterVoiceList>(Get, $"/character_voices/profiles/{profileId}/extra_voices")
{
    public int ProfileId => profileId;

    protected override void UpdateModel()
    {
        if (Answer != null) Player.CharacterVoice.Update(profileId, Answer);
    }
}
