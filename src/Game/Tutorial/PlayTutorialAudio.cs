namespace Quorvin.GUI;

/// Lets the animations of the tutorial speak.
public sealed class PlayTutorialAudio : PlayAudio
{
    public void PlayVoiceTutorial(string cueName) => AudioManager.I.PlayVoiceTutorial(cueName, false, GameDefine.TutorialVoiceFile);
    public void PlayVoiceTutorialMovie(string cueName) => AudioManager.I.PlayVoiceTutorialMovie(cueName, false);
}
