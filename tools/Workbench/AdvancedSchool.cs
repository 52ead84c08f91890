using System.Collections;
using System.Text.Json;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Network;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A school with its own server, in a state that is described by records.
static class AdvancedSchool
{
    /// <param name="records">Members that replace those of a new school. Requested after the tables are loaded.</param>
    /// <param name="go">Opens the screen to look at.</param>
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
            // The home screen starts the new day by itself. Its banners are loaded last.
            Player.MypageBanner.Clear();
            yield return WholeGame.ComeHome();
        }
        go();
        while (true) yield return null;
    }
}
