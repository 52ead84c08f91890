/*
 * Opens the league match scene in an AdvancedSchool whose league record is made up here. StateOf
 * builds that record from the set and the number of matches: the results, the levels reached and
 * the drawn opponents. Null and 0 matches both give no results, but 0 counts as one draw and
 * brings opponents, unless it is the boss set.
 */
using System.Collections;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// A league set: before its draw, in the middle, or the boss at the end.
static class LeagueSet
{
    const int StadiumId = 2, Weather = 1;

    /// <param name="matches">The number of matches played: every second was lost. Null when the opponents still have to be drawn.</param>
    public static IEnumerator Enter(int set, int? matches) => AdvancedSchool.Enter(() => new()
    {
        ["user"] = new { youthRank = SharedConstants.I.leagueMatch.youthRankLimit },
        ["league"] = StateOf(Master.LeagueMatchSet.Get(set)!, matches),
    }, () => LeagueMatchScene.Enter());

    static object StateOf(Model.Master.LeagueMatchSet set, int? matches)
    {
        var level = set.LevelMaster!;
        // Even places win 4 to 2 and odd ones lose 0 to 1, so five matches give three wins.
        var results = Enumerable.Range(0, matches ?? 0)
            .Select(match => match % 2 == 0 ? new { friendlyScore = 4, opponentScore = 2 } : new { friendlyScore = 0, opponentScore = 1 }).ToList();
        int[] reached = [.. Master.LeagueMatchLevel.Where(row => row.level <= level.level).Select(row => row.id)];
        // Enumerated only when opponents are needed. Those nearest in strength to the set's
        // minimum are then taken, as many as the level has matches.
        var schools = new GameContent(GameServer.FindAssets(), "ja").OtherSchools.All.Where(school => !school.HasStory);
        return new
        {
            set = new { leagueMatchSetId = set.id, matchCount = results.Count, winCount = results.Count(match => match.friendlyScore > match.opponentScore),
                drawCount = matches == null ? 0 : 1 },
            setNumber = 1, results, levels = reached, celebrated = reached, platinum = new { month = int.MaxValue, rate = level.requireVipRate, streak = 2 },
            rivals = matches == null || set.IsBossSet ? []
                : schools.OrderBy(school => Math.Abs(school.Strength - set.EnemyRange!.minTeamGradeScore)).Take(level.matchCount)
                .Select(school => (object)new { school = school.Id, strength = school.Strength, stadiumId = StadiumId, weather = Weather }).ToArray(),
        };
    }
}
