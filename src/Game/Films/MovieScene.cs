namespace Quorvin.Scene;

/// Plays one film over the screen that asked for it.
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

    /// Only the button ends it.
    public override void SceneBackKeyDelegate() { }
}
