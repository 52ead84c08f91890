using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("team_grade_score_potential_conversions")]
public class MasterTeamGradeScorePotentialConversionController
    : SOTableController<TeamGradeScorePotentialConversion, TeamGradeScorePotentialConversionContainer>
{
    RowIndex<(bool, int), TeamGradeScorePotentialConversion> Ranks => field ??= new(this, row => (row.isPitcher, row.rank));

    /// What each kind of potential is worth at a rank.
    public TeamGradeScorePotentialConversion? Get(bool isPitcher, int rank) => Ranks.First((isPitcher, rank));
}
