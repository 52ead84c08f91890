namespace Quorvin.Scene;

/// Plays one film on top of the screen that opened it.
[SceneManifest("Movie", LoadingScreenType = LoadingScreen.ScreenType.None, IgnoreHistory = true)]
public sealed class MovieScene : SceneBase<MovieScene, MovieScene.Argument>
{
    /// The callback runs when the film has ended or was skipped.
    public sealed record Argument(string path, Action? callback = null);

    [Layout] readonly TutorialMovie movie = null!;

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null)
        {
            SceneManager.I.ChangePrevious();
            return;
        }
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        movie.Play(argument.path, () =>
        {
            argument.callback?.Invoke();
            SceneManager.I.ChangePrevious();
        }, skipEnable: true);
    }

    /// The back key doesn't end a film; only the button does.
    public override void SceneBackKeyDelegate() { }
}
