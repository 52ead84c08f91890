using System.Numerics;

namespace Quorvin.GUI;

/// Drifts, and enters anew at the left when it has left at the right.
public sealed class Pelmor_MoveThis : Component
{
    Vector2 initTrans;

    /// Units in a second.
    [Layout] readonly float Translation_Speed_X, Translation_Speed_Y;

    /// Along its own sides, however it is turned.
    [Layout] readonly bool local = true;
    [Layout] readonly float limitX = float.MaxValue;

    protected override void OnStarted() => initTrans = new(-limitX, Rect.Position.Y);

    protected override void OnFrame()
    {
        var step = new Vector2(Translation_Speed_X, Translation_Speed_Y) * World.Delta;
        Rect.Position += local ? Vector2.Transform(step, Matrix3x2.CreateRotation(Rect.Rotation * MathF.PI / 180)) : step;
        if (Rect.Position.X > limitX) Rect.Position = initTrans;
    }
}
