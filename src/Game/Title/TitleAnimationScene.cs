/*
 * Plays one title animation, handed in by the caller, with looping music until it is closed.
 * SceneStart silences the audio, notes the camera's clear flag and downloads the animation with
 * its sounds; Play then copies it into the scene and shows the button. A click, a missing argument
 * and a failed download or load all end in Close, which restores the camera, runs the callback and
 * returns to the previous scene.
 */
namespace Quorvin.Scene;

/// Replays a title animation of another season from the film room.
[SceneManifest("TitleAnimation", LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed class TitleAnimationScene : SceneBase<TitleAnimationScene, TitleAnimationScene.Argument>
{
    /// <param name="callback">Runs when the animation has been closed.</param>
    public sealed record Argument(Action? callback, LimitedTitleAnimation.TitleAnimationDetail titleAnimationData);

    const string TitleAnimationStandbyTrigger = "Standby";

    [Layout] readonly Button skipButton = null!;
    [Layout] readonly SceneObject animationRoot = null!;
    [Layout] readonly CameraController mainCameraController = null!;

    SceneObject? titleTemplate;
    /// <summary>
    /// SceneStart reads it before Play switches to DepthOnly, and Close sets it again.
    /// </summary>
    CameraController.ClearMode defaultClearFlag;
    Argument? argument;

    protected override void OnCreated()
    {
        skipButton.Object.Active = false;
        skipButton.OnOneClick(() =>
        {
            // Clicks are ignored while the scene manager is busy with a request, so that Close
            // doesn't ask for another change of scene.
            if (!SceneManager.I.Requesting) Close();
        });
    }

    // The back key does nothing; a button closes the animation.
    public override void SceneBackKeyDelegate() { }

    protected override void SceneStart(Argument? given)
    {
        argument = given;
        AudioManager.I.StopBgm();
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        defaultClearFlag = mainCameraController.ClearFlag;
        if (given == null)
        {
            Close();
            return;
        }
        var data = given.titleAnimationData;
        string path = LimitedTitleAnimation.PathOf(data);
        AssetBundleManager.DownloadAssetBundlesByResourcePaths([path, .. LimitedTitleAnimation.SoundsOf(data.bgmId)], () => Play(path, data.bgmId), e =>
        {
            Log.Error($"[TitleAnimationScene] {e.Message}");
            Close();
        }, LoadingScreen.ScreenType.Transparent);
    }

    void Play(string path, string bgm)
    {
        // The download ends later, when this scene may already be gone.
        if (!this.Alive()) return;
        // Without the animation there would be no button to close it.
        if (ResourceManager.I.LoadObject<SceneObject>(path) is not { } template)
        {
            Close();
            return;
        }
        titleTemplate = template.Copy(animationRoot);
        titleTemplate.InChildren<Animator>()?.SetBool(TitleAnimationStandbyTrigger, true);
        skipButton.Object.Active = true;
        AudioManager.I.PlayBgm(bgm, isLoop: true, fade: false);
        mainCameraController.SetClearFlag(CameraController.ClearMode.DepthOnly);
    }

    /// <summary>
    /// Works before Play has run, too: the template is null then, and the flag is the one just
    /// read.
    /// </summary>
    void Close()
    {
        titleTemplate?.Destroy();
        titleTemplate = null;
        skipButton.Object.Active = false;
        AudioManager.I.StopSe();
        AudioManager.I.StopVoice();
        mainCameraController.SetClearFlag(defaultClearFlag);
        argument?.callback?.Invoke();
        SceneManager.I.ChangePrevious();
    }
}
