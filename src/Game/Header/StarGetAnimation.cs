using System.Numerics;

namespace Quorvin.GUI;

/// The flight of a reward into the header, which doesn't block the player. The one in the header is the template for all others.
public sealed class StarGetAnimation : Component
{
    Action arrived = null!;

    [Layout] readonly StarMoveToHeaderAnimation starHeaderAnim = null!;
    [Layout] readonly SceneObject starLight = null!;

    public void Play(SceneObject parent, Vector2 end, Action arrived)
    {
        var flight = Object.Copy<StarGetAnimation>(parent);
        flight.arrived = arrived;
        flight.starHeaderAnim.moveTo = flight.starLight.Rect.ScreenPosition = end;
    }

    protected override void OnFrame()
    {
        if (Get<Animator>()!.NormalizedTime < 1) return;
        Enabled = false;
        Object.Destroy();
        arrived();
    }
}
