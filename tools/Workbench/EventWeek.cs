using System.Collections;
using System.Globalization;
using System.Text.Json;
using Quorvin.Engine;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Network;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// Home at some hour of an event's week. From the second day on the school has taken part.
static class EventWeek
{
    const int Round = 42, Day = 24, Hour = 3600;

    static readonly object School = new { youthRank = 20, act = 500, clubBudget = 200_000 };

    /// What the school has done there by now.
    static object BookOf(WeeklyEvent what) => what switch
    {
        WeeklyEvent.Ranking => new { ranking = new { round = Round, points = 14_300, best = new[] { 5200, 4800, 4300 } } },
        WeeklyEvent.Scarecrow => new { scarecrow = new { round = Round, matches = 4, best = new[] { 2900 }, bestFeather = new[] { 1900, 1640, 900 } } },
        WeeklyEvent.Collecting => new { collecting = new { round = Round, amount = 420 } },
        _ => new { contest = new { round = Round, teamId = 2 * Round, youthRank = 20 } },
    };

    /// <param name="week">"Ranking 30"; the result is there from 169 on. With "Page" behind it, the event's own page opens.</param>
    public static IEnumerator Enter(string week)
    {
        string[] words = week.Split(' ');
        var (round, hour) = (new EventRound(Enum.Parse<WeeklyEvent>(words[0]), Round), int.Parse(words[1], CultureInfo.InvariantCulture));
        var (folder, clock) = (DataFolder.Of("server"), World.Current.Clock);
        using (var founding = WebHost.Start(new(folder) { Clock = clock }))
        {
            LocalGame.StartReady(founding, whole: false);
            yield return WholeGame.ComeHome();
        }
        SchoolFile.Change(folder, "user", JsonSerializer.Serialize(School));
        if (hour >= Day) SchoolFile.Change(folder, "events", JsonSerializer.Serialize(BookOf(round.Event)));
        clock.Start += DateTimeOffset.FromUnixTimeSeconds(round.StartAt + hour * Hour) - clock.GetUtcNow();
        Announcement.UpdateDisplaySkip();     // the news would come first
        using var server = WebHost.Start(new(folder) { Clock = clock });
        EnvironmentSetting.UseLocalServer(server.Address);
        yield return NetworkManager.I.RequestSerialAsync(new(new LoginTask(), new UserTask()));
        MyPageScene.ChangeScene();
        yield return Wait.Seconds(5);
        yield return WholeGame.ComeHome();
        if (words.Length > 2) OpenPage(round);
        while (true) yield return null;
    }

    static void OpenPage(EventRound round)
    {
        if (round.Event == WeeklyEvent.Ranking) RankingTopScene.ChangeScene((uint)round.Number);
        else if (round.Event == WeeklyEvent.Scarecrow) ScarecrowTopScene.ChangeScene(Player.Scarecrow.Current!.id);
        else if (round.Event == WeeklyEvent.Contest) TeamContestScene.ChangeScene();
    }
}
