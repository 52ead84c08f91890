/*
 * Finds the effects of a drill through an index by drillId, created at the first lookup.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterDrillEffectController : Table<DrillEffect>
{
    RowIndex<int, DrillEffect> Drills => field ??= new(this, row => row.drillId);

    public IReadOnlyList<DrillEffect> GetEffectsFromId(int drillId) => Drills.All(drillId);
}
