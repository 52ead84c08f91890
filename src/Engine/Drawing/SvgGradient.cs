using SkiaSharp;

namespace Quorvin.Engine;

/// Colors along a line, or with a radius, out from a point. Positions are shares of the painted outline's box, or in its own
/// units.
sealed class SvgGradient(SKPoint from, SKPoint to, float radius, bool inBox)
{
    readonly List<SKColor> colors = [];
    readonly List<float> offsets = [];

    public SKMatrix Transform { get; set; } = SKMatrix.Identity;

    public void Add(SKColor color, float offset)
    {
        colors.Add(color);
        offsets.Add(offset);
    }

    public SKShader In(SKRect box)
    {
        var place = inBox ? SKMatrix.CreateScaleTranslation(box.Width, box.Height, box.Left, box.Top).PreConcat(Transform) : Transform;
        return radius > 0
            ? SKShader.CreateRadialGradient(from, radius, [.. colors], [.. offsets], SKShaderTileMode.Clamp, place)
            : SKShader.CreateLinearGradient(from, to, [.. colors], [.. offsets], SKShaderTileMode.Clamp, place);
    }
}
