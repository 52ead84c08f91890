/*
 * Plays the next download line at each call. The movie and the character introduction keep
 * separate positions, so neither advances the other, and Reset restarts both.
 */
namespace Quorvin.PlayProfileVoice;

public static class AssetDownloadingVoice
{
    static readonly DownloadLines LinesAtMoviePlaying = new(), LinesAtCharacterIntroduction = new();

    public static void PlayAtMoviePlaying() => LinesAtMoviePlaying.PlayNext(HomeCharacterVoiceSettings.Get());
    public static void PlayAtCharacterIntroduction(int profileId) => LinesAtCharacterIntroduction.PlayNext(profileId);

    public static void Reset()
    {
        LinesAtMoviePlaying.Reset();
        LinesAtCharacterIntroduction.Reset();
    }
}
