using System.Collections;
using Quorvin.LocalServer;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// The fourth match of a set in the league.
static class LeagueSet
{
    public static IEnumerator Enter(int set)
    {
        while (SceneManager.I.History.Count == 0) yield return null;
        Endings.Begin();
        var row = Manager.Master.LeagueMatchSet.Get(set)!;
        var schools = new GameContent(GameServer.FindAssets(), "ja").OtherSchools;
        var rivals = schools.All.Where(school => school.Captain == null).OrderBy(school => Math.Abs(school.Strength - row.EnemyRange!.minTeamGradeScore)).Take(row.LevelMaster!.matchCount);
        Player.LeagueMatchStatusController.Set(new() { leagueMatchLevelId = row.leagueMatchLevelId, set = new() { leagueMatchSetId = set, matchCount = 3, winCount = 2, drawCount = 1 }, vipRate = row.LevelMaster.requireVipRate });
        Player.LeagueMatchOpponentListController.Set(new()
        {
            opponents = [.. rivals.Select(school => new LeagueMatchPvpMatchInformation
            {
                schoolName = school.Name, schoolSuffix = school.Suffix, teamGradeScore = school.Strength, epithetId = 9, captainMasterId = schools.TeamOf(school, school.Strength).GetCaptain()!.characterId,
            })],
            results = [new() { friendlyScore = 3, opponentScore = 1 }, new() { friendlyScore = 0, opponentScore = 2 }, new() { friendlyScore = 5, opponentScore = 4 }],
        });
        LeagueMatchScene.ChangeScene();
    }
}
