/*
 * Builds the list of a girl's general lines and hands it to SetVoices of the base class. Permanent
 * lines come by their order, without those that lack a category; extra lines follow, played as
 * profile voices.
 */
namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl's general lines. Those that the player has unlocked come last.
public sealed class PortalCharacterVoiceView : PortalVoiceList
{
    public override void Show(int profileId) => SetVoices(
    [
        .. from voice in Master.PermanentCharacterVoice.GetByProfileId(profileId).OrderBy(voice => voice.order)
            where voice.Category != null
            select new VoiceItem.Argument(voice.Category!.Value, voice.title, profileId, voice.voiceId),
        .. Player.CharacterVoice.GetByProfileId(profileId).extraVoices.Select(voice => new VoiceItem.Argument(VoiceCategory.Profile, voice.title, profileId,
            voice.cueId)),
    ]);
}
