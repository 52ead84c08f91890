namespace Quorvin.Scene;

/// A film over the whole screen, with a way to skip it.
public sealed class TutorialMovie : Component
{
    const string MoviePathOpening = "Videos/TutorialOpening", MoviePathMatchPartA = "Videos/TutorialAfterMatch";

    [Layout] readonly SceneObject _movieRoot = null!;
    [Layout] readonly Button _skipButton = null!;
    [Layout] readonly VideoPlayerWrapper _videoPlayer = null!;

    Action? _onCompleted;

    protected override void OnCreated() => _skipButton.OnOneClick(End);

    public void PlayMovieOpening(Action continuation, bool skipEnable) => Play(MoviePathOpening, continuation, skipEnable);
    public void PlayMovieMatchPartA(Action continuation) => Play(MoviePathMatchPartA, continuation, true);

    public void SetSkipButtonActive(bool active) => _skipButton.Object.Active = active;

    public void Play(string path, Action continuation, bool skipEnable)
    {
        _onCompleted = continuation;
        SetSkipButtonActive(skipEnable);
        AudioManager.I.StopBgm();
        _movieRoot.Active = true;
        WakeLockUtil.Acquire();
        Log.Info("At film");
        // Nobody waits for a film that isn't there.
        if (_videoPlayer.Prepare(path, End)) _videoPlayer.PlayAfterWaitingPrepare();
        else End();
    }

    void End()
    {
        SetSkipButtonActive(false);
        _movieRoot.Active = false;
        _videoPlayer.Stop();
        WakeLockUtil.Release();
        var next = _onCompleted;
        _onCompleted = null;
        next?.Invoke();
    }
}
