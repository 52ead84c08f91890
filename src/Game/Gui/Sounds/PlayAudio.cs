using System.Globalization;

namespace Quorvin.GUI;

/// Sounds that layouts and animations call by themselves.
public class PlayAudio : Component
{
    protected static AudioManager Audio => AudioManager.I;

    public void PlaySE(Sound sound) => Audio.PlaySe(sound);
    public void StopSE() => Audio.StopSe();

    /// The music steps back for it.
    public void PlaySeWithDucking(Sound sound)
    {
        Audio.PlaySe(sound);
        Audio.ExecuteSeDucking();
    }

    public void PlayBGM(string id) => Audio.PlayBgm(id, isLoop: true, fade: false);
    public void PlayVoiceSystem(int profileId, int voiceId) => Audio.PlayVoiceSystem(profileId, (AudioManager.SystemVoiceId)voiceId, false);
    public void PlayVoiceSystemWithoutFormat(string voiceName) => Audio.PlayVoiceSystemWithoutFormat(voiceName, false);
    public void PlayVoiceProfile(int profileId, string cueName) => Audio.PlayVoiceProfile(profileId, cueName, false);
    public void PlayVoiceCard(int soundId, string cueName) => Audio.PlayVoiceCard(soundId, cueName, false);

    /// One of several names, separated by commas.
    public void PlayVoiceSystemRandom(string voiceNamesWithSeparator)
    {
        if (!string.IsNullOrEmpty(voiceNamesWithSeparator)) PlayVoiceSystemWithoutFormat(Any(voiceNamesWithSeparator));
    }

    /// One of several like "12:voice", separated by commas.
    public void PlayVoiceProfileRandom(string profileVoiceNamesWithSeparator)
    {
        if (string.IsNullOrEmpty(profileVoiceNamesWithSeparator) || Any(profileVoiceNamesWithSeparator).Split(':') is not [var profile, var voice]) return;
        if (int.TryParse(profile, CultureInfo.InvariantCulture, out int id)) PlayVoiceProfile(id, voice);
        else Log.ErrorOnce($"{Object.Path}: '{profile}' is no profile with a voice");
    }

    static string Any(string names) => names.Split(',').Sample()!;
}
