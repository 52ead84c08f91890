namespace Quorvin.Dirarorev;

/// A high point of a story as one picture. It is composed once, so that the camera can move without drawing everybody anew.
public sealed class HighPoint : Component
{
    const float Sharpest = 1.5f;        // nobody waits for more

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
