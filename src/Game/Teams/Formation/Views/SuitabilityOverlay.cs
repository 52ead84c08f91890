using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;

namespace Quorvin.Scene.OrderFormation.UI;

/// Tells over the field how well the girl who is being moved or chosen would play each position.
public sealed class SuitabilityOverlay : Component
{
    (TeamCharacter? Cell, ulong Id) shown;

    [Layout] readonly List<SuitabilityOverlayUnit> suitabilityUnits = [];

    static TeamCharacter? Moving => DragDropUnit.UnitInDrag is { } unit ? unit.CharacterInformation
        : Context.ReplaceBefore == null ? Context.ReplaceAfter : null;

    protected override void OnFrame()
    {
        var cell = Moving;
        if (shown == (cell, cell?.id ?? 0)) return;
        shown = (cell, cell?.id ?? 0);
        foreach (var unit in suitabilityUnits) unit.Show(cell);
    }
}
