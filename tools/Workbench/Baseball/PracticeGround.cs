using System.Collections;
using Quorvin.Dialog;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scripts.GameScripts.Network.Task;

namespace Quorvin.Workbench.Baseball;

/// A neighbour who always has time for a practice match.
static class PracticeGround
{
    public static void Open() => WholeGame.Play("Practice", Invite(), () => false);

    static IEnumerator Invite()
    {
        while (true)
        {
            yield return WholeGame.ComeHome();
            yield return NetworkManager.I.RequestSerialAsync(new(new FriendshipsTask()));
            PracticeMatchConfigDialog.Open(new() { Friend = Player.Friendship.Data!.friends[0] });
            while (SceneManager.I.CurrentScene is MyPageScene) yield return null;
        }
    }
}
