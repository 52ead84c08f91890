/*
 * Gives characters a point value within a tournament. The controller finds the rows of a
 * tournament through an index by competition id that is built on first use.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_point_adjustment_characters")]
public class CompetitionPointAdjustmentCharacter : MasterRecord
{
    public int competitionId;
    public int characterId;
    public int point;
}

public class MasterCompetitionPointAdjustmentCharacterController : Table<CompetitionPointAdjustmentCharacter>
{
    RowIndex<int, CompetitionPointAdjustmentCharacter> Competitions => field ??= new(this, row => row.competitionId);

    public IReadOnlyList<CompetitionPointAdjustmentCharacter> GetPointAdjustById(int competitionId) => Competitions.All(competitionId);
}
