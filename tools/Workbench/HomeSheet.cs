using System.Collections;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// Home with all that can be there on one day.
static class HomeSheet
{
    static readonly string[] Modes = ["ranking", "league", "competition", "drill", "success", "adventure", "townmap", "story", "broadcast", "memorialphoto"];

    /// <param name="rank">From which on all modes are open. The school is at rank 1.</param>
    public static IEnumerator Enter(int rank)
    {
        using var server = WebHost.Start(new(DataFolder.Of("server")) { Clock = World.Current.Clock });
        Announcement.UpdateDisplaySkip();
        LocalGame.StartReady(server, whole: false);
        yield return WholeGame.ComeHome();
        foreach (string mode in Modes.Where(mode => Places.Find(mode) == null)) Places.Add(new(mode, _ => { }) { Rank = () => rank });
        MyPageScene.ChangeScene();
        yield return WholeGame.ComeHome();
        while (true) yield return null;
    }
}
