using System.Numerics;
using SkiaSharp;

namespace Quorvin.Scene;

/// Twenty bars and their reflections. The baseline is at two thirds of the height.
public sealed class MusicSpectrum : Visual
{
    const int Divides = 20, CutoutIndex = 40, SamplePoint = 3;
    const float Foot = 0.69f, Gap = 4, Between = 4, Reflected = 0.34f, Corner = 2.5f, Visible = 0.005f;

    readonly float[] shown = new float[Divides];
    readonly Fill bars = Fill.Parse("#FFE07A,#FFB01F,#F0672E"), reflections = Fill.Parse("#2E9BEA/65,#2E9BEA/5");
    readonly SKPaint paint = new() { IsAntialias = true };

    /// The volume of each band, from low to high. The lowest ones hardly ever change.
    public void SetLevel(float[] values)
    {
        for (int i = 0; i < Divides; i++)
        {
            float value = values[CutoutIndex + SamplePoint * i];
            if (Math.Abs(value - shown[i]) < Visible) continue;
            shown[i] = value;
            Changed();
        }
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        float foot = size.Y * Foot, width = (size.X + Gap) / Divides - Gap;
        bars.Prepare(paint, new(0, 0, size.X, foot), alpha);
        for (int i = 0; i < Divides; i++) canvas.DrawRoundRect(i * (width + Gap), foot * (1 - shown[i]), width, foot * shown[i], Corner, Corner, paint);
        reflections.Prepare(paint, new(0, foot, size.X, size.Y), alpha);
        for (int i = 0; i < Divides; i++) canvas.DrawRoundRect(i * (width + Gap), foot + Between, width, foot * shown[i] * Reflected, Corner, Corner, paint);
    }
}
