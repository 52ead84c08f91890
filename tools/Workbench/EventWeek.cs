using System.Collections;
using System.Globalization;
using Quorvin.Engine;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// A certain hour of an event week. From the second day on, the school has taken part.
static class EventWeek
{
    const int Round = 42, Day = 24, Hour = 3600;
    const uint Scarecrow = 1;

    /// The school's progress in the event.
    static object BookOf(WeeklyEvent what) => what switch
    {
        WeeklyEvent.Ranking => new { ranking = new { round = Round, points = 14_300, best = new[] { 5200, 4800, 4300 } } },
        WeeklyEvent.Scarecrow => new { scarecrow = new { round = Round, matches = 4, best = new[] { 2900 }, bestFeather = new[] { 1900, 1640, 900 } } },
        WeeklyEvent.Collecting => new { collecting = new { round = Round, amount = 420 } },
        WeeklyEvent.Contest => new { contest = new { round = Round, teamId = 2 * Round, youthRank = 20 } },
    };

    /// <param name="week">"Ranking 30" opens the home screen at that hour; from 169 on there
    /// is a result. "Page" after it opens the event's own page.</param>
    public static IEnumerator Enter(string week)
    {
        string[] words = week.Split(' ');
        var (round, hour) = (new EventRound(Enum.Parse<WeeklyEvent>(words[0]), Round), int.Parse(words[1], CultureInfo.InvariantCulture));
        EventGuide.Know("rankingGuide", "scarecrowGuide", "contestGuide");
        var clock = World.Current.Clock;
        clock.Start += DateTimeOffset.FromUnixTimeSeconds(round.StartAt + hour * Hour) - clock.GetUtcNow();
        return AdvancedSchool.Enter(() => new()
        {
            ["user"] = new { youthRank = 20, act = 500, clubBudget = 200_000, starPiece = 4 },
            ["events"] = hour >= Day ? BookOf(round.Event) : new(),
        }, words.Length > 2 ? () => OpenPage(round.Event) : () => MyPageScene.ChangeScene());
    }

    static void OpenPage(WeeklyEvent what)
    {
        if (what == WeeklyEvent.Ranking) RankingTopScene.ChangeScene(Round);
        else if (what == WeeklyEvent.Scarecrow) ScarecrowTopScene.ChangeScene(Scarecrow);
        else TeamContestScene.ChangeScene();
    }
}
