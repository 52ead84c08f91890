using System.Numerics;

namespace Quorvin.Match;

/// The two layers of a match: the field, and the displays over it.
public sealed class Cameras : Component
{
    [Layout] readonly Camera gamePlayCamera = null!, gameUiCamera = null!;

    public Camera GamePlayCamera => gamePlayCamera;
    public Camera GameUiCamera => gameUiCamera;

    /// Off while something covers the whole field.
    public bool ShowsField { get => gamePlayCamera.Object.Active; set => gamePlayCamera.Object.Active = value; }

    protected override void OnCreated() => Context.Cameras = this;

    protected override void OnDestroyed()
    {
        if (Context.Cameras == this) Context.Cameras = null;
    }

    /// <param name="zoom">How much larger the field is drawn.</param>
    /// <param name="place">Distance from the middle of the field.</param>
    public void Look(float zoom, Vector2 place)
    {
        if (!gamePlayCamera.Alive()) return;
        gamePlayCamera.Zoom = zoom;
        gamePlayCamera.Rect.Position = place;
    }
}
