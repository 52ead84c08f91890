namespace Quorvin.Tutorial;

/// Shows a copy of an object above a darkened screen, in the same position.
public sealed class LiftedPicture : Component
{
    const float Margin = 24;

    SceneObject? source;

    /// It keeps its position when the source is hidden or removed.
    public static LiftedPicture Of(SceneObject source, SceneObject parent)
    {
        var lifted = parent.AddChild(source.Name).Add<LiftedPicture>();
        lifted.source = source;
        lifted.Rect.Pivot = source.Rect.Pivot;
        lifted.Rect.Size = source.Rect.Size;
        var image = lifted.Object.AddChild("picture").Add<Image>();
        image.Rect.Fill();
        (image.Rect.OffsetMin, image.Rect.OffsetMax) = (new(-Margin), new(Margin));
        float scale = Math.Max(1, World.Current.PixelScale);
        image.Picture = new(source.Path, Renderer.Snapshot(source, scale, Margin));
        image.Target = false;
        lifted.Follow();
        return lifted;
    }

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        if (source.Alive() && source.ActiveInTree) Rect.ScreenPosition = source.Rect.ScreenPosition;
    }
}
