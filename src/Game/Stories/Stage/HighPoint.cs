namespace Quorvin.Dirarorev;

/// A highlight of a story as a single picture. It is drawn once, so that the camera can move without redrawing everybody.
public sealed class HighPoint : Component
{
    const float Sharpest = 1.5f;        // a higher resolution would take too long

    [Layout] readonly SceneObject content = null!;
    [Layout] readonly Image picture = null!;

    protected override void OnStarted()
    {
        var (size, view) = (content.Rect.Size, World.View);
        float margin = Math.Max(0, Math.Max(view.Width - size.X, view.Height - size.Y) / 2);
        picture.Picture = new(nameof(HighPoint), Renderer.Snapshot(content, Math.Min(World.PixelScale, Sharpest), margin));
        picture.Rect.Size = size + new System.Numerics.Vector2(2 * margin);
        content.Active = false;
    }
}
