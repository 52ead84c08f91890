using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Manager.Network;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Scene;
using Quorvin.Scene.MyPage;

namespace Quorvin;

/// Turns the game of this process to a server on this machine.
public static class LocalGame
{
    public const string FirstScreen = "Title";

    /// Begins at the title, or says at once why nobody can play.
    public static void Start(WebHost host)
    {
        EnvironmentSetting.UseLocalServer(host.Address);
        Deliver(host.Server, World.Current);
        if (host.Server.Fault != "") (MaintenanceContents.Message, MaintenanceContents.RetryTimer) = (host.Server.Fault, host.Server.RetryAfter);
        World.Current.Start(host.Server.Fault == "" ? FirstScreen : "Maintenance");
    }

    /// Begins at home, with a new school whose tutorial is over.
    /// <param name="whole">With everything that is fetched on the way from the title. Matches need it.</param>
    public static void StartReady(WebHost host, bool whole = true)
    {
        Start(host);
        AuthUtil.SetIdentifier(host.Server.FoundReadySchool());
        ComeHome(whole);
    }

    /// Begins at home, with the school that this device has the key of.
    public static void ComeHome(bool whole)
    {
        TutorialData.SetFirstMyPageVisitedAfterTutorialCompletedGuideShown();
        ClubRoomGuide.Know();
        NetworkManager.I.Connect(new TaskListInfo(new UserTask(), new GetTutorialProgressTask())
        {
            OnSuccess = () => AssetBundleManager.DownloadManifest(() => AssetBundleManager.DownloadMasterData(() =>
            {
                if (whole) AssetBundleManager.BulkDownloadAssets(() => MyPageScene.ChangeScene());
                else MyPageScene.ChangeScene();
            }), null),
        });
    }

    // There is no post on this machine: the log is the mailbox, and the screen shows what arrives.
    static void Deliver(GameServer server, World world) => server.Mailed += mail =>
    {
        Log.Info($"[Mail] {mail.Text}");
        world.Post(() => MailNotice.Show(mail.Address, mail.Text, mail.Code));
    };
}
