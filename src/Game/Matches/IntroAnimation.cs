using Quorvin.Match.Animation.NeoStage;

namespace Quorvin.Match;

/// Leads the eye over the field as its animation says. A tap ends it.
public sealed class IntroAnimation : StageSetAnimationController
{
    /// How much larger the field is seen, and how far above its middle.
    [Layout] public float Zoom { get; set; } = 1;
    [Layout] public float Up { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Context.Cameras?.GameUiCamera.Object.Active = false;
    }

    protected override void OnLateFrame() => Look(Zoom, Up);

    protected override void OnDestroyed()
    {
        Look(1, 0);
        Context.Cameras?.GameUiCamera.Object.Active = true;
    }

    static void Look(float zoom, float up)
    {
        if (Context.Cameras?.GamePlayCamera is not { } eye || !eye.Alive()) return;
        eye.Zoom = zoom;
        eye.Rect.Position = new(0, up);
    }
}
