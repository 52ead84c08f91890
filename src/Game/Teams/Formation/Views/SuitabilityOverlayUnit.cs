using Quorvin.Model;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Helper;

namespace Quorvin.Scene.OrderFormation.UI;

/// The mark over one position, with a ring where she may go.
public sealed class SuitabilityOverlayUnit : Component
{
    [Layout] readonly Position.Index positionIndex;
    [Layout] readonly SuitabilityMark suitabilityMark = null!;
    [Layout] readonly SceneObject frame = null!;

    public void Show(TeamCharacter? cell)
    {
        suitabilityMark.Object.Active = frame.Active = cell?.Character != null;
        if (cell?.Character is not { } girl) return;
        suitabilityMark.Suitability = SuitabilityHelper.GetSuitabilityForTargetPosition(cell, positionIndex);
        frame.Active = Context.EditingOrder.Find(place => place.Position == positionIndex)?.IsOpenTo(girl) == true;
    }
}
