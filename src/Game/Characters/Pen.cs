using SkiaSharp;

namespace Quorvin.Characters;

/// The colours of one person and the badge of her team, null for the club's own that the parts have on them.
sealed record Pen(SKColor[] Colours, Part? Badge) : IDisposable
{
    public SKPaint Paint { get; } = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public void Dispose() => Paint.Dispose();
}
