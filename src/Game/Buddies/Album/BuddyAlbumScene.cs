using Quorvin.Scene.BuddyAlbum;

namespace Quorvin.Scene;

/// The album of all pairs. Choosing two girls opens their page.
[TipsTag("common")]
[SceneManifest("BuddyAlbum", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class BuddyAlbumScene : SceneBase<BuddyAlbumScene, BuddyAlbumController.Argument>
{
    [Layout] readonly BuddyAlbumController controller = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    protected override void SceneStart(BuddyAlbumController.Argument? argument)
    {
        commonHeader.BuddyColumnChangeButton.OnOneClick(controller.ChangeColumns);
        if (Player.Buddies.IsValid()) controller.Init(argument);
        else NetworkManager.I.Connect(new(new BuddiesTask()) { OnSuccess = () => controller.Init(argument) });
    }

    // Blocked during an animation, or two screens would open at once.
    public override void SceneBackKeyDelegate()
    {
        if (!controller.IsPlaying) base.SceneBackKeyDelegate();
    }

    public override void Unmask()
    {
        base.Unmask();
        controller.OnBackFromDetail();
    }
}
