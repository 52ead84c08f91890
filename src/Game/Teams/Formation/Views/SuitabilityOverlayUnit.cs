using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.UI;

/// The mark over one position.
public sealed class SuitabilityOverlayUnit : Component
{
    [Layout] readonly Position.Index positionIndex;
    [Layout] readonly SuitabilityMark suitabilityMark = null!;

    public void Show(TeamCharacter? cell)
    {
        suitabilityMark.Object.Active = cell?.Character != null;
        if (cell != null) suitabilityMark.Suitability = SuitabilityHelper.GetSuitabilityForTargetPosition(cell, positionIndex);
    }
}
