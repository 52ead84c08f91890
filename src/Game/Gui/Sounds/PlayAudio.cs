/*
 * Forwards each call to the shared AudioManager, so layouts can trigger sounds without a reference
 * to it; subclasses reach the same manager through Audio.
 */
namespace Quorvin.GUI;

/// Sounds that layouts and animations can play.
public class PlayAudio : Component
{
    protected static AudioManager Audio => AudioManager.I;

    public void PlaySE(Sound sound) => Audio.PlaySe(sound);
    public void StopSE() => Audio.StopSe();
    public void PlayVoiceProfile(int profileId, string cueName) => Audio.PlayVoiceProfile(profileId, cueName, withDucking: false);
    public void PlayVoiceCard(int soundId, string cueName) => Audio.PlayVoiceCard(soundId, cueName);
}
