/*
 * Holds the lowest and highest team grade score that sets refer to by enemyRangeId.
 */
namespace Quorvin.Model.Master;

[MasterTable("league_match_enemy_ranges")]
public class LeagueMatchEnemyRange : MasterRecord
{
    public int minTeamGradeScore;
    public int maxTeamGradeScore;
}
