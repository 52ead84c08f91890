using SkiaSharp;

namespace Quorvin.Characters;

/// The colors of one person in the current light, and the badge of her team. The badge is null for the club's own, which the drawings include.
sealed record Pen(SKColor[] Colors, SKColor Light, Part? Badge) : IDisposable
{
    public SKPaint Paint { get; } = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public SKColor Of(Ink ink)
    {
        var color = ink.Name < 0 ? ink.Fixed : Colors[ink.Name];
        return new(Lit(color.Red, Light.Red), Lit(color.Green, Light.Green), Lit(color.Blue, Light.Blue), (byte)MathF.Round(color.Alpha * ink.Opacity));
    }

    static byte Lit(byte color, byte light) => (byte)(color * light / 255);

    public void Dispose() => Paint.Dispose();
}
