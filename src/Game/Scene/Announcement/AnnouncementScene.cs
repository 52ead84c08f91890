namespace Quorvin.Scene;

[SceneManifest("Announcement", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class AnnouncementScene : SceneBase<AnnouncementScene, AnnouncementScene.Argument>
{
    public sealed record Argument
    {
        /// The player is logged in: there may be notices for her alone.
        public bool showAfterAuthContent;
        public bool isNextSceneMyPage, isPreviousSceneMyPage;

        /// Opens this one at once.
        public int? annoucementId;
    }
}
