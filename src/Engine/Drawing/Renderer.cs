using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Draws the frame's list.
public sealed class Renderer
{
    /// Onto a canvas whose units are those of the reference screen.
    public void Draw(SKCanvas canvas, World world) => Draw(canvas, world.DrawList.Items);

    /// What the player sees now, as a picture of its own.
    public static SKImage Snapshot(World world, float scale = 1) => Snapshot(world, world.DrawList, Screen.Size, scale);

    /// A part of the tree as a picture of its own: to show it in an <see cref="Image"/>, read it back or encode it.
    public static SKImage Snapshot(SceneObject part, float scale = 1)
    {
        var list = new DrawList();
        World.Current.Arranger.Run();
        list.Collect(part);
        return Snapshot(World.Current, list, part.Rect.Size, scale);
    }

    static SKImage Snapshot(World world, DrawList list, Vector2 size, float scale)
    {
        float before = world.PixelScale;
        (world.PixelScale, Picture.WaitForAll) = (scale, true);
        try
        {
            return Pixels.Paint((int)MathF.Ceiling(size.X * scale), (int)MathF.Ceiling(size.Y * scale), canvas =>
            {
                canvas.Scale(scale);
                new Renderer().Draw(canvas, list.Items);
            });
        }
        finally { (world.PixelScale, Picture.WaitForAll) = (before, false); }
    }

    void Draw(SKCanvas canvas, List<DrawItem> items)
    {
        foreach (var item in items) item.Visual.Prepare(item.Size);
        var unit = canvas.TotalMatrix;
        Cut? cut = null;
        int outside = canvas.Save();
        foreach (var item in items)
        {
            if (item.Cut != cut)
            {
                canvas.RestoreToCount(outside);
                canvas.Save();
                cut = item.Cut;
                cut?.Clip(canvas, unit);
            }
            canvas.SetMatrix(SKMatrix.Concat(unit, item.Matrix.ToSkia()));
            item.Visual.Draw(canvas, item.Size, item.Alpha);
        }
        canvas.RestoreToCount(outside);
    }
}
