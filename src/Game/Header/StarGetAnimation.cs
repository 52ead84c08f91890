using System.Numerics;

namespace Quorvin.GUI;

/// The flight of a reward into the header. The one in the header is the template of all others.
public sealed class StarGetAnimation : Component
{
    [Layout] readonly StarMoveToHeaderAnimation starHeaderAnim = null!;
    [Layout] readonly SceneObject starLight = null!, starCatch = null!, startPoint = null!;
    [Layout] readonly Button bgButton = null!;

    protected override void OnCreated() => bgButton.OnOneClick(() => Get<GiftGetStarAnimation>()!.SkipAnimation());

    /// Without a start it begins where the layout has it.
    public void Play(SceneObject parent, Action? callback, Vector2? start, Vector2 end, bool bgFlag)
    {
        var flight = Object.Copy<StarGetAnimation>(parent);
        flight.Get<GiftGetStarAnimation>()!.Init(callback, bgFlag);
        if (start is { } place) flight.startPoint.Rect.ScreenPosition = place;
        flight.starHeaderAnim.moveTo = flight.starLight.Rect.ScreenPosition = flight.starCatch.Rect.ScreenPosition = end;
    }
}
