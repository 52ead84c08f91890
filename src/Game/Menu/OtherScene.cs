namespace Quorvin.Scene;

/// Settings, help, codes, and everything about the account.
[TipsTag("common")]
[SceneManifest("Other", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OtherScene : SceneBase<OtherScene, OtherScene.Argument>
{
    public sealed record Argument
    {
        /// "help/" with the ids of a page, its category and its position there; empty for the menu.
        public string link = "";

        /// The screen was opened only for this page.
        public bool isBackNonHelpScene;
    }

    [Layout] readonly OtherView otherView = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    protected override void OnCreated() => otherView.OnTitleChange += title => commonHeader.SetTitle(title);

    protected override void SceneStart(Argument? argument)
    {
        DataHidingManager.CheckUpdateModel(() =>
        {
            if (this.Alive()) otherView.Open(argument?.link ?? "", argument?.isBackNonHelpScene == true);
        });
    }

    public override void SceneBackKeyDelegate() => otherView.Back();
}
