namespace Quorvin.GUI;

/// Lets the player drag a wide picture sideways. It slows to a stop within its edges.
public sealed class HorizontalDragMove : Component
{
    [Layout] readonly HorizontalDragEventHandler dragEventHandler = null!;
    [Layout] readonly float factor = 1, frictionForce = 0.001f, speedThreshold = 0.1f;

    Coasting coasting = null!;

    protected override void OnCreated()
    {
        coasting = new(frictionForce, speedThreshold);
        dragEventHandler.DragingSpeed += speed => coasting.Speed = speed;
        Watch(() => World.View.Width, _ => Move(0));        // in a wider window it can move less far
    }

    protected override void OnFrame()
    {
        if (coasting.Speed == 0) return;
        Move(coasting.Speed * factor);
        Deceleration();
    }

    public void Move(float way)
    {
        float limit = Math.Max(0, (Rect.Width - World.View.Width) / 2);
        Rect.Position = Rect.Position with { X = Math.Clamp(Rect.Position.X + way, -limit, limit) };
    }

    public void Deceleration() => coasting.Decelerate();
}
