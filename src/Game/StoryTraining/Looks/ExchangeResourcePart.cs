using SkiaSharp;

namespace Quorvin.Success;

/// The six values that a run earns and that skills cost.
public sealed class ExchangeResourcePart : Component
{
    const string EmptyText = "-";

    [Layout] readonly Text powerPoint = null!, speedPoint = null!, techniquePoint = null!;
    [Layout] readonly Text powerBondsPoint = null!, speedBondsPoint = null!, techniqueBondsPoint = null!;

    SKColor? own;

    // Values may come before it is seen for the first time.
    SKColor Ink => own ??= powerPoint.Colour;

    Text[] Texts => [powerPoint, speedPoint, techniquePoint, powerBondsPoint, speedBondsPoint, techniqueBondsPoint];

    /// <param name="purse">What there is to pay it with: what is missing turns red.</param>
    public void SetResource(ExchangeResource resource, ExchangeResource? purse = null)
    {
        var ink = Ink;
        int[] values = ValuesOf(resource), have = ValuesOf(purse ?? resource);
        foreach (var (i, text) in Texts.Index())
        {
            text.Value = $"{values[i]}";
            text.Colour = values[i] > have[i] ? Theme.Colour("danger.text") : values[i] == 0 ? ink.WithAlpha(110) : ink;
        }
    }

    public void SetEmpty()
    {
        var ink = Ink;
        foreach (var text in Texts) (text.Value, text.Colour) = (EmptyText, ink.WithAlpha(110));
    }

    static int[] ValuesOf(ExchangeResource resource)
    {
        var (points, evidence) = resource;
        return [points.Power, points.Speed, points.Technique, evidence.Power, evidence.Speed, evidence.Technique];
    }
}
