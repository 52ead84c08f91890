using Quorvin.Match.Animation.NeoStage;

namespace Quorvin.Match;

/// Moves the view over the field as its animation says. A tap ends it.
public sealed class IntroAnimation : StageSetAnimationController
{
    /// How much larger the field is drawn, and how far above its middle the view is.
    [Layout] public float Zoom { get; set; } = 1;
    [Layout] public float Up { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Context.Cameras?.GameUiCamera.Object.Active = false;
    }

    protected override void OnLateFrame() => Context.Cameras?.Look(Zoom, new(0, Up));

    protected override void OnDestroyed()
    {
        Context.Cameras?.Look(1, default);
        Context.Cameras?.GameUiCamera.Object.Active = true;
    }
}
