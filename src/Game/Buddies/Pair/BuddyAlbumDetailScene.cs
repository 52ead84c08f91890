using Quorvin.Scene.BuddyAlbum;

namespace Quorvin.Scene;

/// The page of two girls: how well they know each other, and a photo for each level.
[TipsTag("common")]
[SceneManifest("BuddyAlbumDetail", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class BuddyAlbumDetailScene : SceneBase<BuddyAlbumDetailScene, BuddyAlbumDetailScene.Argument>
{
    /// The girls in the order in which they were chosen.
    public sealed record Argument(int PrimaryProfileId, int SecondaryProfileId, PlayerBuddy BuddyStatus);

    [Layout] readonly BuddyPairNameLabel pairNameLabel = null!;
    [Layout] readonly BuddyLevelGauge levelGauge = null!;
    [Layout] readonly BuddyPairAlbumView albumView = null!;

    protected override void SceneStart(Argument? argument)
    {
        if (argument is not (var primary, var secondary, var status)) return;
        pairNameLabel.Init(primary, secondary);
        albumView.Init(status, primary, secondary);
        if (Master.BuddyLevel.GetByLevel(status.level) is { } level) levelGauge.Init(status.level, status.point, level.point);
        else Log.Error("No table knows the pair's level");
    }
}
