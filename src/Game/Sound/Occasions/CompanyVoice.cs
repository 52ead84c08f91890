/*
 * Draws a new speaker before the company line, which TitleVoice then reuses.
 */
namespace Quorvin.PlayProfileVoice;

public static class CompanyVoice
{
    public static void Play()
    {
        VoiceRandom.ResetRandomOnceVoiceId();
        VoiceRandom.PlayRandomOnceSystemVoice(AudioManager.SystemVoiceId.Company);
    }
}
