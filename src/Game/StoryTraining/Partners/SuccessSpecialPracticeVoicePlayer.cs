/*
 * Chooses whose voice an animation plays: the profile set by OverrideProfileId, otherwise the
 * current special practice partner, otherwise the default profile.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Animations of a special practice use its partner's voice.
public sealed class SuccessSpecialPracticeVoicePlayer : PlayAudio
{
    const int DefaultProfileId = 1;

    /// <summary>
    /// Values below 1 mean no override, so setting 0 returns to the partner's voice.
    /// </summary>
    int overrideProfileId;

    public void OverrideProfileId(int profileId) => overrideProfileId = profileId;

    public void PlaySpecialPracticePartnerVoiceProfile(string voiceName) => PlayVoiceProfile(
        overrideProfileId >= 1 ? overrideProfileId
            : SuccessCardManager.I.SuccessSpecialPracticePartner?.Model.characterProfileId ?? DefaultProfileId, voiceName);
}
