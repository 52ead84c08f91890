namespace Quorvin.Scene;

/// Shows a title animation of another season once more, above the film room.
[SceneManifest("TitleAnimation", LoadingScreenType = LoadingScreen.ScreenType.Opaque)]
public sealed class TitleAnimationScene : SceneBase<TitleAnimationScene, TitleAnimationScene.Argument>
{
    /// <param name="callback">When the animation has been closed.</param>
    public sealed record Argument(Action? callback, LimitedTitleAnimation.TitleAnimationDetail titleAnimationData);

    const string TitleAnimationStandbyTrigger = "Standby";

    [Layout] readonly Button skipButton = null!;
    [Layout] readonly SceneObject animationRoot = null!;
    [Layout] readonly CameraController mainCameraController = null!;

    SceneObject? titleTemplate;
    CameraController.ClearMode defaultClearFlag;
    Argument? argument;

    protected override void OnCreated()
    {
        skipButton.Object.Active = false;
        skipButton.OnOneClick(() =>
        {
            if (!SceneManager.I.Requesting) Close();
        });
    }

    // Only the button leads out.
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
        if (!this.Alive()) return;
        // Nobody could ever leave an animation that isn't there.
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
