/*
 * Maps a row that links a game stage to a team grade score by id.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_stairs_game_stage_team_grade_score_recommendations")]
public class OrivelleStairsGameStageTeamGradeScoreRecommendation : MasterRecord
{
    public int gameStageId;
    public int teamGradeScoreId;
}
