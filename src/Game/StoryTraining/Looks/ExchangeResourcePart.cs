using SkiaSharp;

namespace Quorvin.Success;

/// The six kinds of points that a run brings and that skills cost.
public sealed class ExchangeResourcePart : Component
{
    const string EmptyText = "-";

    [Layout] readonly Text powerPoint = null!, speedPoint = null!, techniquePoint = null!;
    [Layout] readonly Text powerBondsPoint = null!, speedBondsPoint = null!, techniqueBondsPoint = null!;

    SKColor? own;

    // The values may be set before the object is first shown.
    SKColor Ink => own ??= powerPoint.Color;

    Text[] Texts => [powerPoint, speedPoint, techniquePoint, powerBondsPoint, speedBondsPoint, techniqueBondsPoint];

    /// <param name="purse">The available points: values that exceed them turn red.</param>
    public void SetResource(ExchangeResource resource, ExchangeResource? purse = null)
    {
        var ink = Ink;
        int[] values = ValuesOf(resource), have = ValuesOf(purse ?? resource);
        foreach (var (i, text) in Texts.Index())
        {
            text.Value = $"{values[i]}";
            text.Color = values[i] > have[i] ? Theme.Color("danger.text") : values[i] == 0 ? ink.WithAlpha(110) : ink;
        }
    }

    public void SetEmpty()
    {
        var ink = Ink;
        foreach (var text in Texts) (text.Value, text.Color) = (EmptyText, ink.WithAlpha(110));
    }

    static int[] ValuesOf(ExchangeResource resource)
    {
        var (points, evidence) = resource;
        return [points.Power, points.Speed, points.Technique, evidence.Power, evidence.Speed, evidence.Technique];
    }
}
