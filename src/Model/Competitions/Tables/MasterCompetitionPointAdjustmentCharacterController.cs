/*
 * Finds the point adjustments for a tournament's characters through an index by competition id,
 * built on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionPointAdjustmentCharacterController : Table<CompetitionPointAdjustmentCharacter>
{
    RowIndex<int, CompetitionPointAdjustmentCharacter> Competitions => field ??= new(this, row => row.competitionId);

    public IReadOnlyList<CompetitionPointAdjustmentCharacter> GetPointAdjustById(int competitionId) => Competitions.All(competitionId);
}
