/*
 * Connects the pages of the transfer to the header and sends the back key to the title.
 */
namespace Quorvin.Scene;

/// Takes a school over from another device.
[TipsTag("common")]
[SceneManifest("ModelChangeInput", ClearHistory = true, LeftInTutorial = true, LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ModelChangeInputScene : SceneBase<ModelChangeInputScene>
{
    [Layout] readonly ModelChangeInputView view = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    /// <summary>
    /// The view first raises this from its OnStarted, so the handler has to be in place by then.
    /// </summary>
    protected override void OnCreated() => view.OnTitleChange += title => commonHeader.SetTitle(title);

    public override void SceneBackKeyDelegate() => TitleScene.ChangeScene();
}
