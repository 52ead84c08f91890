using System.Collections;
using System.Text.Json;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Network;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A school with a server of its own that has come as far as its records say.
static class AdvancedSchool
{
    /// <param name="records">Members that take the place of those that a new school has. Asked for when the tables are there.</param>
    /// <param name="go">To where it is to be seen.</param>
    public static IEnumerator Enter(Func<Dictionary<string, object>> records, Action go)
    {
        var server = WholeGame.Serve();
        LocalGame.StartReady(server);
        yield return WholeGame.ComeHome();
        server.Dispose();
        var today = TimeManager.ToGameDate(TimeManager.Now);
        foreach (var (record, members) in records()) SchoolFile.Change(DataFolder.Of("server"), record, JsonSerializer.Serialize(members));
        using var again = WholeGame.Serve();
        EnvironmentSetting.UseLocalServer(again.Address);
        yield return NetworkManager.I.RequestSerialAsync(new(new LoginTask(), new ConstantsTask(), new UserTask()));
        if (TimeManager.ToGameDate(TimeManager.Now) > today)
        {
            // Home begins the new day by itself. Its banners come last.
            Player.MypageBanner.Clear();
            yield return WholeGame.ComeHome();
        }
        go();
        while (true) yield return null;
    }
}
