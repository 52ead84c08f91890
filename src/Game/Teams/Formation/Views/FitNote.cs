namespace Quorvin.Scene.OrderFormation.UI;

/// Says what one mark of fit means.
public sealed class FitNote : Component
{
    [Layout] readonly SuitabilityMark mark = null!;
    [Layout] readonly Text words = null!;

    public void Show(PositionSuitabilityEnum fit)
    {
        mark.Suitability = fit;
        words.Value = SuitabilityMark.Explain(fit);
    }
}
