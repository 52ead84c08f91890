/*
 * Lists the extra voices of one girl that are open to the player: all of hers from trust rank 2
 * on, and below that only those whose ids are in the save.
 */
namespace Quorvin.LocalServer;

/// Voice lines that have to be unlocked, by trust or otherwise.
sealed class PortalVoices : Feature
{
    const int RankForDream = 2;

    public PortalVoices() => Get("/character_voices/profiles/{0}/extra_voices", c => new CharacterVoiceList { extraVoices = [.. Open(c.Save, c.Number(0))] });

    static IEnumerable<ExtraVoice> Open(Save save, int profileId)
    {
        // A missing list or profile gives no trust, because null is not equal to true.
        bool trusts = save.Profiles.characterProfiles?.Exists(profile => profile.characterProfileId == profileId && profile.trustRank >= RankForDream) == true;
        return Master.CharacterVoiceExtraVoice.Where(voice => voice.characterProfileId == profileId && (trusts || save.ExtraVoices.ids.Contains(voice.id)))
            .Select(voice => new ExtraVoice { id = voice.id, title = voice.title, cueId = voice.cueId });
    }
}
