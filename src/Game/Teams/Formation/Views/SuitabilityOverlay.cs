namespace Quorvin.Scene.OrderFormation.UI;

/// Shows on the field how much the team would gain with the dragged or selected girl, for each position.
public sealed class SuitabilityOverlay : Component
{
    (TeamCharacter? Cell, ulong Id) shown;

    PlacesView Field => field ??= Object.InParents<PlacesView>()!;

    [Layout] readonly List<SuitabilityOverlayUnit> suitabilityUnits = [];

    protected override void OnFrame()
    {
        var cell = Field.Moving;
        if (shown == (cell, cell?.id ?? 0)) return;
        shown = (cell, cell?.id ?? 0);
        foreach (var unit in suitabilityUnits) unit.Show(cell);
    }
}
