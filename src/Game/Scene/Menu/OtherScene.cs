namespace Quorvin.Scene;

[SceneManifest("Other", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class OtherScene : SceneBase<OtherScene, OtherScene.Argument>
{
    public sealed record Argument
    {
        /// "help/" with the ids of a page, its category and its place there; empty for the menu.
        public string link = "";

        /// Another screen only wants to show this page.
        public bool isBackNonHelpScene;
    }
}
