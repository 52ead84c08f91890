namespace Quorvin.GUI;

/// Plays voices for the animations of the tutorial.
public sealed class PlayTutorialAudio : PlayAudio
{
    public void PlayVoiceTutorialMovie(string cueName) => AudioManager.I.PlayVoiceTutorialMovie(cueName, withDucking: false);
}
