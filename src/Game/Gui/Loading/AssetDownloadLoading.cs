/*
 * Starts with the film whenever it is enabled, and goes over to the pictures once FinishVideo runs
 * or if the film can't be prepared. ShowFilm shows either the film or the two buttons, and the
 * state of movieRoot then decides what Flip and Speak do. A flip changes the picture and the tip
 * together, while a click plays a voice that suits the film or the current picture.
 */
using Quorvin.PlayProfileVoice;
using R3;

namespace Quorvin.GUI;

/// Entertainment during a long download: a short film, and the girls of the club with a tip for each.
public sealed class AssetDownloadLoading : Component
{
    const string LoadingVideoPath = "Videos/Loading";
    const double ShortestLine = 1.5;

    [Layout] readonly AssetDownloadProgressBar progressBar = null!;
    [Layout] readonly CrossFadeImageController fadeController = null!;
    [Layout] readonly TipsSetter tips = null!;
    [Layout] readonly SceneObject movieRoot = null!;
    [Layout] readonly VideoPlayerWrapper videoPlayer = null!;
    [Layout] readonly Button pictureArea = null!, rightButton = null!, leftButton = null!;

    bool isDrag;

    protected override void OnCreated()
    {
        AssetDownloadingVoice.Reset();
        rightButton.OnOneClick(ShowNext);
        leftButton.OnOneClick(ShowPrevious);
        pictureArea.OnDrag(ShowNext, ShowPrevious);
        var drags = pictureArea.Object.GetOrAdd<DragStreams>();
        Own(drags.Started.Subscribe(_ => isDrag = true));
        Own(drags.Ended.Subscribe(_ => isDrag = false));
        // Clicks during a drag are ignored. After an accepted click, further ones are dropped for
        // 1.5 seconds, so lines aren't restarted by rapid tapping.
        Own(pictureArea.Clicks.Where(_ => !isDrag).ThrottleFirst(TimeSpan.FromSeconds(ShortestLine)).Subscribe(_ => Speak()));
    }

    void ShowNext() => Flip(fadeController.FadeRight);
    void ShowPrevious() => Flip(fadeController.FadeLeft);

    void Flip(Action fade)
    {
        // Hiding the buttons isn't enough, because drags on pictureArea also lead here during the
        // film.
        if (movieRoot.Active) return;
        fade();
        tips.Pick();
    }

    void Speak()
    {
        if (movieRoot.ActiveInTree) AssetDownloadingVoice.PlayAtMoviePlaying();
        else AssetDownloadingVoice.PlayAtCharacterIntroduction(fadeController.CurrentCharacterProfileId);
    }

    protected override void OnEnabled()
    {
        progressBar.Follow(AssetBundleManager.Foreground);
        // A drag cut short by hiding the screen must not leave clicks ignored.
        isDrag = false;
        ShowFilm(true);
        // Without a film, the girls are shown from the beginning.
        if (videoPlayer.Prepare(LoadingVideoPath, FinishVideo)) videoPlayer.PlayAfterWaitingPrepare();
        else ShowFilm(false);
    }

    protected override void OnDisabled() => FinishVideo();

    void FinishVideo()
    {
        ShowFilm(false);
        videoPlayer.Stop();
    }

    void ShowFilm(bool shown)
    {
        movieRoot.Active = shown;
        rightButton.Object.Active = leftButton.Object.Active = !shown;
    }
}
