using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("competition_point_adjustment_characters")]
public class MasterCompetitionPointAdjustmentCharacterController
    : SOTableController<CompetitionPointAdjustmentCharacter, CompetitionPointAdjustmentCharacterContainer>
{
    RowIndex<int, CompetitionPointAdjustmentCharacter> Competitions => field ??= new(this, row => row.competitionId);

    public IReadOnlyList<CompetitionPointAdjustmentCharacter> GetPointAdjustById(int competitionId) => Competitions.All(competitionId);
}
