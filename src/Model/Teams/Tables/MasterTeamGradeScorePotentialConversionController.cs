using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterTeamGradeScorePotentialConversionController : Table<TeamGradeScorePotentialConversion>
{
    RowIndex<(bool, int), TeamGradeScorePotentialConversion> Ranks => field ??= new(this, row => (row.isPitcher, row.rank));

    /// What each kind of potential is worth at a rank.
    public TeamGradeScorePotentialConversion? Get(bool isPitcher, int rank) => Ranks.First((isPitcher, rank));
}
