/*
 * Plays the title line with the speaker stored in VoiceRandom, without drawing again.
 */
namespace Quorvin.PlayProfileVoice;

public static class TitleVoice
{
    public static void Play() => VoiceRandom.PlayRandomOnceSystemVoice(AudioManager.SystemVoiceId.Title);
}
