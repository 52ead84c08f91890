/*
 * Plays a film over the whole screen and then runs the caller's continuation. Play stores the
 * continuation and shows the root. End hides the film again and runs what was stored, whether it
 * is reached by the skip button, by the video player's callback or because the film couldn't be
 * prepared.
 */
namespace Quorvin.Scene;

/// A full-screen film with a button to skip it.
public sealed class TutorialMovie : Component
{
    const string MoviePathOpening = "Videos/TutorialOpening", MoviePathMatchPartA = "Videos/TutorialAfterMatch";

    [Layout] readonly SceneObject movieRoot = null!;
    [Layout] readonly Button skipButton = null!;
    [Layout] readonly VideoPlayerWrapper videoPlayer = null!;

    Action? onCompleted;

    /// The film was requested, but isn't visible yet.
    public bool IsComing => movieRoot.Active && !videoPlayer.IsPlaying;

    protected override void OnCreated() => skipButton.OnOneClick(End);

    public void PlayMovieOpening(Action continuation, bool skipEnable) => Play(MoviePathOpening, continuation, skipEnable);
    public void PlayMovieMatchPartA(Action continuation) => Play(MoviePathMatchPartA, continuation, skipEnable: true);

    public void SetSkipButtonActive(bool active) => skipButton.Object.Active = active;

    public void Play(string path, Action continuation, bool skipEnable)
    {
        onCompleted = continuation;
        SetSkipButtonActive(skipEnable);
        AudioManager.I.StopBgm();
        movieRoot.Active = true;
        Log.Info("At film");
        // A missing film must not block the game.
        if (videoPlayer.Prepare(path, End)) videoPlayer.PlayAfterWaitingPrepare();
        else End();
    }

    void End()
    {
        SetSkipButtonActive(false);
        movieRoot.Active = false;
        videoPlayer.Stop();
        // The field is emptied before the call, so a second End runs nothing, and a continuation
        // that plays another film keeps the follow-up it has just stored.
        var next = onCompleted;
        onCompleted = null;
        next?.Invoke();
    }
}
