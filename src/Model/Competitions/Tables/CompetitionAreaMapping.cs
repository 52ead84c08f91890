/*
 * Links a group id and a local id to an area. GetArea finds the link through an index built on
 * first use, and gives null when the pair has none.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_area_mappings")]
public class CompetitionAreaMapping : MasterRecord
{
    public int groupId;
    public int competitionAreaId;
    public int localId;
}

public class MasterCompetitionAreaMappingController : Table<CompetitionAreaMapping>
{
    RowIndex<(int, int), CompetitionAreaMapping> Locals => field ??= new(this, row => (row.groupId, row.localId));

    public CompetitionArea? GetArea(int groupId, int localId) =>
        Locals.First((groupId, localId)) is { } mapping ? Manager.Master.CompetitionArea.Get(mapping.competitionAreaId) : null;
}
