namespace Quorvin.GUI;

/// Lets the animations of the tutorial speak.
public sealed class PlayTutorialAudio : PlayAudio
{
    public void PlayVoiceTutorialMovie(string cueName) => AudioManager.I.PlayVoiceTutorialMovie(cueName, withDucking: false);
}
