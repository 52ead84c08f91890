using SkiaSharp;

namespace Quorvin.Characters;

/// The colours of one person in the light that falls on her, and the badge of her team, null for the club's own that the
/// parts have on them.
sealed record Pen(SKColor[] Colours, SKColor Light, Part? Badge) : IDisposable
{
    public SKPaint Paint { get; } = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public SKColor Of(Ink ink)
    {
        var colour = ink.Name < 0 ? ink.Fixed : Colours[ink.Name];
        return new(Lit(colour.Red, Light.Red), Lit(colour.Green, Light.Green), Lit(colour.Blue, Light.Blue), (byte)MathF.Round(colour.Alpha * ink.Opacity));
    }

    static byte Lit(byte colour, byte light) => (byte)(colour * light / 255);

    public void Dispose() => Paint.Dispose();
}
