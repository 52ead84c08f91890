/*
 * Picks who speaks and plays the line through AudioManager, stopping the current voice first and
 * leaving the music unducked. The drawn speaker stays in RandomOnce, so several lines can share it
 * until ResetRandomOnceVoiceId draws again.
 */
using SystemVoiceId = Quorvin.Manager.AudioManager.SystemVoiceId;

namespace Quorvin.PlayProfileVoice;

/// Chooses a random speaker.
public static class VoiceRandom
{
    const int FirstCharacter = 1;

    static readonly PerWorld<int> RandomOnce = new(() => FirstCharacter);

    /// The girl who speaks at the company's logo also says the title.
    public static int CharacterVoiceIdAtRandomOnce => RandomOnce.Value;

    /// <summary>
    /// Before the tutorial is finished, the result is always profile 1. Afterwards only the listed
    /// profiles that pass CanPlayVoiceSystem take part, and if none does, DefaultIfEmpty leaves 1
    /// as the only choice.
    /// </summary>
    public static int PickRandom() => TutorialData.GetTutorialFinished()
        ? CharacterSystemVoice.ProfileIds.Where(AudioManager.I.CanPlayVoiceSystem).DefaultIfEmpty(FirstCharacter).Sample()
        : FirstCharacter;

    public static int ResetRandomOnceVoiceId() => RandomOnce.Value = PickRandom();

    public static void PlaySystemVoice(int characterProfileId, SystemVoiceId systemVoiceId)
    {
        AudioManager.I.StopVoice();
        AudioManager.I.PlayVoiceSystem(characterProfileId, systemVoiceId, withDucking: false);
    }

    public static void PlayRandomOnceSystemVoice(SystemVoiceId systemVoiceId) => PlaySystemVoice(CharacterVoiceIdAtRandomOnce, systemVoiceId);

    /// Returns the speaker, so that a screen can show her.
    public static (int Profile, string Voice) PlayProfileVoice(IReadOnlyList<string> systemVoiceIds, int profile)
    {
        var spoken = (Profile: profile, Voice: systemVoiceIds.Sample()!);
        AudioManager.I.StopVoice();
        AudioManager.I.PlayVoiceProfile(spoken.Profile, spoken.Voice, withDucking: false);
        return spoken;
    }
}
