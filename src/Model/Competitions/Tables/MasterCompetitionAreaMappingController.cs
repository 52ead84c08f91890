/*
 * Finds the area for a pair of group id and local id, or null when no mapping has that pair.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCompetitionAreaMappingController : Table<CompetitionAreaMapping>
{
    RowIndex<(int, int), CompetitionAreaMapping> Locals => field ??= new(this, row => (row.groupId, row.localId));

    public CompetitionArea? GetArea(int groupId, int localId) =>
        Locals.First((groupId, localId)) is { } mapping ? Manager.Master.CompetitionArea.Get(mapping.competitionAreaId) : null;
}
