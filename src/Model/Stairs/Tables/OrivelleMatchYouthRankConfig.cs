/*
 * Maps a row of orivelle_match_youth_rank_configs: the act, evaluation group, conversion rates and
 * stadium for a youthRank.
 */
namespace Quorvin.Model.Master;

[MasterTable("orivelle_match_youth_rank_configs")]
public class OrivelleMatchYouthRankConfig : MasterRecord
{
    public int youthRank;
    public int requireAct;
    public int matchGradeEvaluateGroupId;
    public int matchGradeExpConversionRate;
    public int matchGradeClubBudgetConversionRate;
    public int stadiumId;
}
