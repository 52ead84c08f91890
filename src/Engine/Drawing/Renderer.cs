using System.Numerics;
using SkiaSharp;

namespace Quorvin.Engine;

/// Draws the frame's list into the window.
/// <param name="software">The processor draws the surfaces, and the window's surface still contains the last frame.</param>
public sealed class Renderer(Func<SKSizeI, SKSurface> newSurface, bool software = false) : IDisposable
{
    readonly SKRegion region = new();
    SheetStack? sheets;
    BoxSet changed = new(default);
    (SKSizeI Size, SKMatrix Unit) made;
    DrawList.Edition still;     // the last list without any changes

    /// <param name="unit">From the reference screen to the pixels of the canvas.</param>
    /// <param name="always">Draws even if nothing has changed.</param>
    /// <returns>False if nothing has changed and nothing was drawn.</returns>
    public bool Draw(SKCanvas canvas, SKSizeI size, in SKMatrix unit, World world, bool always = false)
    {
        if (sheets == null || made != (size, unit))
        {
            sheets?.Dispose();
            (sheets, changed, made, still) = (new(newSurface, software, size, unit), new(size), (size, unit), default);
        }
        changed.Boxes.Clear();
        if (world.DrawList.Current == still) sheets.Rest();
        else sheets.Update(world.DrawList.Items, changed);
        if (always) changed.Add(SKRectI.Create(size));
        still = changed.Boxes.Count == 0 ? world.DrawList.Current : default;
        if (changed.Boxes.Count == 0) return false;
        canvas.Save();
        if (software) ClipToChanges(canvas);
        sheets.Draw(canvas, changed.Boxes);
        sheets.Tidy();
        canvas.Restore();
        return true;
    }

    /// The areas that the last call has redrawn.
    public List<SKRectI> Changed => changed.Boxes;

    /// The last frame as a separate picture. Null before the first one.
    public SKImage? LastFrame()
    {
        if (sheets == null) return null;
        var surface = newSurface(made.Size);
        sheets.Draw(surface.Canvas, [SKRectI.Create(made.Size)]);
        using var pixels = surface.PeekPixels();
        if (pixels != null) return SKImage.FromPixels(pixels, (_, _) => surface.Dispose());     // a snapshot would copy all pixels
        using (surface)
        using (var frame = surface.Snapshot()) return frame.ToRasterImage(true);        // so that any thread may release it
    }

    void ClipToChanges(SKCanvas canvas)
    {
        region.SetEmpty();
        foreach (var place in changed.Boxes) region.Op(place, SKRegionOperation.Union);
        canvas.ClipRegion(region);
    }

    public void Dispose() => sheets?.Dispose();

    /// The current screen as a separate picture.
    public static SKImage Snapshot(World world, float scale = 1) => Snapshot(world, world.DrawList, world.View, scale);

    /// A part of the tree as a separate picture: to show it in an <see cref="Image"/>, read it back or encode it.
    /// <param name="margin">Includes this much around it, for what it draws beyond its box.</param>
    public static SKImage Snapshot(SceneObject part, float scale = 1, float margin = 0)
    {
        var list = new DrawList();
        World.Current.Arranger.Run();
        list.Collect(part);
        var size = part.Rect.Size;
        return Snapshot(World.Current, list, new(-margin, -margin, size.X + margin, size.Y + margin), scale);
    }

    /// The same as a picture that is redrawn for each size, and costs almost nothing until it is shown.
    public static Picture Record(SceneObject part, float margin = 0)
    {
        var list = new DrawList();
        World.Current.Arranger.Run();
        list.Collect(part);
        var size = part.Rect.Size + new Vector2(2 * margin);
        return Picture.Of(part.Name, size, () =>
        {
            using var recorder = new SKPictureRecorder();
            new ItemPainter(Pixels.Paint).Draw(recorder.BeginRecording(SKRect.Create(size.X, size.Y)), SKMatrix.CreateTranslation(margin, margin), list.Items);
            return recorder.EndRecording();
        });
    }

    static SKImage Snapshot(World world, DrawList list, SKRect seen, float scale)
    {
        float before = world.PixelScale;
        (world.PixelScale, Picture.WaitForAll) = (scale, true);
        try
        {
            foreach (var item in list.Items) item.Prepare();
            var painter = new ItemPainter(Pixels.Paint);
            return Pixels.Paint((int)MathF.Ceiling(seen.Width * scale), (int)MathF.Ceiling(seen.Height * scale), canvas =>
                painter.Draw(canvas, SKMatrix.CreateScaleTranslation(scale, scale, -seen.Left * scale, -seen.Top * scale), list.Items));
        }
        finally { (world.PixelScale, Picture.WaitForAll) = (before, false); }
    }
}
