using SkiaSharp;

namespace Quorvin.Characters;

/// The colors of one person in the current light, and the badge of her team. The badge is null for the club's own, which the drawings include.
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
