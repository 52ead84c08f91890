/*
 * Opens the tournament's top scene in an advanced school, with the clock at noon on a chosen March
 * day. Enter moves the clock first, then hands over a factory for the school's data and the scene
 * to start. Entry builds the one competition entry, and null points leave the list empty.
 */
using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Scene.Competition;

namespace Quorvin.Workbench;

/// The tournament on a day in March, at noon.
static class TournamentMonth
{
    const int Year = 2027, March = 3, Region = 1, Budget = 50_000, Stamina = 120;

    /// <param name="points">The points of the school. Null when it hasn't entered yet.</param>
    public static IEnumerator Enter(int day, int? points)
    {
        var clock = World.Current.Clock;
        clock.Start = new(Year, March, day, 12, 0, 0, clock.Start.Offset);
        TutorialData.CompetitionTirednessRead = true;
        return AdvancedSchool.Enter(() => new()
        {
            ["user"] = new { youthRank = SharedConstants.I.competition.youthRankLimit, clubBudget = Budget, act = Stamina, actMax = Stamina },
            ["competitions"] = new { entries = points is { } won ? new[] { Entry(won) } : [] },
        }, CompetitionTopScene.SceneStartWithForceUpdateCompetition);
    }

    /// <summary>
    /// The month is a running count with January as 0, so March 2027 gives 2027 * 12 + 3 - 1 =
    /// 24326. The class is the one with the highest border not above the points, so the points must
    /// reach at least the lowest border.
    /// </summary>
    static object Entry(int points) => new
    {
        month = Year * 12 + March - 1, region = Region, points, bestClass = Master.CompetitionClass.Where(row => row.borderPoint <= points)
            .MaxBy(row => row.borderPoint)!.id,
        played = 9, won = 6, lost = 2, counted = 9,
        enteredAt = new DateTimeOffset(Year, March, 1, 12, 0, 0, World.Current.Clock.Start.Offset).ToUnixTimeSeconds(),
    };
}
