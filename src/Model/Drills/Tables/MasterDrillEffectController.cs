using Quorvin.Model.Master;

namespace Quorvin.Model;

[MasterTable("drill_effects")]
public class MasterDrillEffectController : SOTableController<DrillEffect, DrillEffectContainer>
{
    RowIndex<int, DrillEffect> Drills => field ??= new(this, row => row.drillId);

    public IReadOnlyList<DrillEffect> GetEffectsFromId(int drillId) => Drills.All(drillId);
}
