using System.Collections;
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Manager.Network;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scripts.GameScripts.Network.Task;

namespace Quorvin.Workbench.Baseball;

/// The whole game in a window, with a neighbour who always has time for a practice match.
static class PracticeGround
{
    public static void Open()
    {
        using var host = WebHost.Start(new(DataFolder.Of("server")));
        using var window = new GameWindow("Practice", new World());
        LocalGame.StartReady(host);
        World.Current.Sequences.Run(Invite());
        window.Run();
    }

    static IEnumerator Invite()
    {
        while (true)
        {
            while (SceneManager.I is not { Requesting: false, CurrentScene: MyPageScene } || DialogManager.FrontDialog != null || !ModalScreenManager.I.GetLoadingHandler().Hidden) yield return null;
            yield return Wait.Seconds(1);
            if (SceneManager.I.CurrentScene is not MyPageScene) continue;
            yield return NetworkManager.I.RequestSerialAsync(new(new FriendshipsTask()));
            if (Player.Friendship.Data?.friends.FirstOrDefault() is { } neighbour) PracticeMatchConfigDialog.Open(new() { Friend = neighbour });
            while (SceneManager.I.CurrentScene is MyPageScene) yield return null;
        }
    }
}
