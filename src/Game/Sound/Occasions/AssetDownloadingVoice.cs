namespace Quorvin.PlayProfileVoice;

public static class AssetDownloadingVoice
{
    static readonly DownloadLines linesAtMoviePlaying = new(), linesAtCharacterIntroduction = new();

    public static void PlayAtMoviePlaying() => linesAtMoviePlaying.PlayNext(HomeCharacterVoiceSettings.Get());
    public static void PlayAtCharacterIntroduction(int profileId) => linesAtCharacterIntroduction.PlayNext(profileId);

    public static void Reset()
    {
        linesAtMoviePlaying.Reset();
        linesAtCharacterIntroduction.Reset();
    }
}
